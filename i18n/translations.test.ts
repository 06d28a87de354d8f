/*
 * Tests how texts are filled in and how a language is chosen, and then holds the texts of the four
 * languages against each other. The checks of the texts compare each language with fixed counts,
 * with the English texts and with the button labels that a text quotes. Keys added later are left
 * out of the counts only; the other checks still cover them.
 */
import { describe, expect, it } from 'vitest';
import { formatTranslation } from '#i18n/format-translation.ts';
import { LANGUAGE_NAMES, normalizeLocale } from '#i18n/locale.ts';
import { createTranslator, type LabelKey, translations } from '#i18n/translations.ts';

describe('formatTranslation', () => {
  // The branch for many holds a placeholder of its own. With 0 in English that branch is picked
  // first and its {count} is filled in afterwards, which gives '0 connected'.
  const connected = '{count, plural, one {Connected} other {{count} connected}}';

  // Only numbers are formatted: 1234 becomes '1.234' in German, while the string '1234' stays as
  // it is. In the last case the value '{b}' is not filled in again although b is given, because
  // placeholders are replaced in one pass.
  it.each([
    { name: 'picks the branch for one', text: connected, locale: 'en', values: { count: 1 }, shown: 'Connected' },
    { name: 'picks the branch for many', text: connected, locale: 'en', values: { count: 0 }, shown: '0 connected' },
    { name: 'counts 0 as one in French', text: connected, locale: 'fr', values: { count: 0 }, shown: 'Connected' },
    { name: 'counts 1.5 as one in French', text: connected, locale: 'fr', values: { count: 1.5 }, shown: 'Connected' },
    {
      name: 'groups numbers as the locale does',
      text: '{count}',
      locale: 'de',
      values: { count: 1234 },
      shown: '1.234',
    },
    { name: 'leaves digits in a text alone', text: '{count}', locale: 'de', values: { count: '1234' }, shown: '1234' },
    { name: 'keeps braces of a value', text: 'By {a}', locale: 'en', values: { a: '{b}', b: '!' }, shown: 'By {b}' },
  ] as const)('$name', ({ text, locale, values, shown }) => {
    expect(formatTranslation(text, locale, values)).toBe(shown);
  });

  // In the first case both values are missing, and the plural is the one reported because plural
  // blocks are resolved before placeholders. 'toString' exists on every object, so it shows that
  // only a value's own names count.
  it.each([
    { text: `{name}: ${connected}`, values: {}, message: 'Translation plural requires a numeric value: count' },
    { text: connected, values: { count: '2' }, message: 'Translation plural requires a numeric value: count' },
    { text: connected, values: { count: Number.NaN }, message: 'Translation plural requires a numeric value: count' },
    { text: 'Hello {name}', values: {}, message: 'Missing translation value: name' },
    { text: 'Hello {toString}', values: {}, message: 'Missing translation value: toString' },
  ])('refuses "$text" with $values', ({ text, values, message }) => {
    expect(() => formatTranslation(text, 'en', values)).toThrow(message);
  });
});

it('lets only known keys with all their values compile', () => {
  const t = createTranslator('en');
  // A key of type LabelKey can be passed without values, even when it is looked up and not written
  // out.
  const labels: Record<string, LabelKey> = { writer: 'common.member' };

  expect(t(labels['writer'] ?? 'common.unknown')).toBe('Member');
  expect(t('common.selectedInvoices', { count: 2 })).toBe('2 invoices selected');
  // @ts-expect-error: a count is a number
  expect(() => t('common.selectedInvoices', { count: '2' })).toThrow('numeric');
  // @ts-expect-error: a value is missing
  expect(() => t('automation.cliPathHint', { directory: '/opt' })).toThrow('command');
  // @ts-expect-error: all values are missing
  expect(() => t('common.selectedInvoices')).toThrow('numeric');
  // @ts-expect-error: there is no such key
  expect(() => t('common.selected')).toThrow(Error);
});

// 'ES_mx' is put in lower case and cut at the underscore, which leaves 'es'. 'constructor' is a
// name that every object inherits and must not pass for a language.
it.each([
  ['de', 'de'],
  ['fr-CA', 'fr'],
  ['ES_mx', 'es'],
  ['nl-NL', 'en'],
  ['constructor', 'en'],
  ['', 'en'],
])('takes the language %j for %s', (tag, locale) => {
  expect(normalizeLocale(tag)).toBe(locale);
});

/** The counts are those of the texts that translators have approved together. These came later, as all of the shell. */
const laterKeys = new Set([
  'browser.formLeftHint',
  'browser.formLeftTitle',
  'app.diskFull',
  'app.fileEmpty',
  'app.fileGone',
  'app.fileNoPdf',
  'app.fileTooLarge',
  'app.fileUnreadable',
  'app.finishingChanges',
  'app.importSignIn',
  'app.notStoredYet',
  'app.organizationDeleted',
  'app.partsNotLoaded',
  'app.readOnlyHint',
  'app.removedFromOrg',
  'app.startsSlowly',
  'app.updateBroken',
  'app.updateReadOnly',
  'app.updateUnreachable',
  'app.updateUnusable',
  'browser.leavePage',
  'common.deleted',
  'common.dropFilesHint',
  'common.emptiedByItself',
  'common.quarter',
  'common.unknownVendor',
  'dialogs.noPdf',
  'dialogs.pdfDamaged',
  'dialogs.pdfOnItsWay',
  'dialogs.restartAnyway',
  'dialogs.restartStopsRuns',
  'export.apiKeyNamed',
  'export.completeVariables',
  'export.discard',
  'export.discardPattern',
  'export.hasArrived',
  'export.mayHaveArrived',
  'export.noWordOfOthers',
  'export.patternLeadsOut',
  'export.pdfsNotArrived',
  'export.printedInPart',
  'export.sendingCutOff',
  'export.sentByOthers',
  'export.unavailableMissing',
  'export.unreadableSettings',
  'export.unreadableSettingsHint',
  'export.withoutPdf',
  'integrations.countStopped',
  'integrations.credentialsAskedAgain',
  'integrations.credentialsAskedAgainHint',
  'integrations.credentialsLocked',
  'integrations.credentialsLockedHint',
  'integrations.credentialsNotSaved',
  'integrations.credentialsNotSavedHint',
  'integrations.discardScript',
  'integrations.documentsTriedLater',
  'integrations.harmfulChange',
  'integrations.harmfulPress',
  'integrations.harmfulVisit',
  'integrations.mailFolders',
  'integrations.mailFoldersHint',
  'integrations.mailPort',
  'integrations.mailRecipient',
  'integrations.mailRecipientHint',
  'integrations.mailServer',
  'integrations.mailShared',
  'integrations.mailSharedHint',
  'integrations.mailUsername',
  'integrations.pluginDirectoryIsSet',
  'integrations.pluginFileChanged',
  'integrations.scriptChangedInFile',
  'integrations.signInNotSetUp',
  'transactions.columnMissing',
  'transactions.columnNumber',
  'transactions.correctedTransactions',
  'transactions.emptyCsv',
  'transactions.importCutOff',
  'transactions.moneyIn',
  'transactions.moneyOut',
  'transactions.moreUnreadableRows',
  'transactions.noneFound',
  'transactions.notCsv',
  'transactions.nothingRead',
  'transactions.onlySuggestions',
  'transactions.otherRows',
  'transactions.unreadableRow',
  'transactions.unreadableRows',
  'transactions.whichAccount',
  'transactions.whichDay',
  'transactions.whichDirection',
]);
/**
 * Any other new key has to be entered in laterKeys, or the number of texts would no longer match
 * in all four languages.
 */
const isLater = (key: string) => key.startsWith('shell.') || laterKeys.has(key);

describe('the texts', () => {
  // Accepts count as the only name. A plural block with another name is not recognised, so its
  // braces remain and the text is reported as malformed.
  const pluralBlock = /\{count, plural, one \{((?:[^{}]|\{\w+\})+)\} other \{((?:[^{}]|\{\w+\})+)\}\}/g;
  // Turns '{count, plural, one {invoice} other {invoices}}' into '{count}invoiceinvoices'.
  // Placeholders within the branches then lie open for a simple search.
  const branchesLaidOpen = (text: string) => text.replace(pluralBlock, '{count}$1$2');
  // Lists each name once and in a fixed order, so translations may move or repeat values: '{name}:
  // {count} of {count}' gives '{count},{name}'. A text without values gives an empty string, as a
  // Set made from null is empty.
  const valueNames = (text: string) => [...new Set(branchesLaidOpen(text).match(/\{\w+\}/g))].toSorted().join();
  const english = Object.entries(translations.en);

  // The first two numbers agree in all languages, but the plurals need not: Spanish has 62 blocks
  // in 55 texts, so some of its texts hold more than one.
  it.each([
    { locale: 'en', texts: 1214, withValues: 146, withPlural: 50, pluralBlocks: 50, naming: 27 },
    { locale: 'de', texts: 1214, withValues: 146, withPlural: 51, pluralBlocks: 52, naming: 26 },
    { locale: 'fr', texts: 1214, withValues: 146, withPlural: 52, pluralBlocks: 52, naming: 27 },
    { locale: 'es', texts: 1214, withValues: 146, withPlural: 55, pluralBlocks: 62, naming: 27 },
  ] as const)('are complete in $locale', ({ locale, ...expected }) => {
    const texts = Object.entries(translations[locale]).flatMap(([key, text]) => (isLater(key) ? [] : text));
    const blocks = texts.map((text) => text.match(pluralBlock)?.length ?? 0);

    // A plural block also contains a brace, so texts with a plural are among those with values.
    expect({
      texts: texts.length,
      withValues: texts.filter((text) => text.includes('{')).length,
      withPlural: blocks.filter((count) => count > 0).length,
      pluralBlocks: blocks.reduce((sum, count) => sum + count, 0),
      naming: texts.filter((text) => text.includes('Quillkite')).length,
    }).toEqual(expected);
  });

  it.each(Object.keys(LANGUAGE_NAMES) as (keyof typeof LANGUAGE_NAMES)[])('are well formed in %s', (locale) => {
    const texts: Record<string, string> = translations[locale];
    // A key is a namespace in small letters, a dot and a name that starts small: 'app.diskFull'
    // passes, 'app.DiskFull' does not. A text must not be empty or have blanks at its ends, and no
    // brace may be left once blocks and placeholders are taken out.
    const malformed = Object.entries(texts).filter(
      ([key, text]) =>
        !/^[a-z]+\.[a-z][A-Za-z0-9]*$/.test(key) ||
        text === '' ||
        text !== text.trim() ||
        /[{}]/.test(branchesLaidOpen(text).replace(/\{\w+\}/g, '')),
    );
    const withOtherValues = english.filter(([key, text]) => valueNames(texts[key] ?? '') !== valueNames(text));

    // Comparing the lists themselves makes a failure show the keys and texts concerned.
    expect({ malformed, withOtherValues }).toEqual({ malformed: [], withOtherValues: [] });
  });

  it.each(['de', 'fr', 'es'] as const)('call a button as it is called itself in %s', (locale) => {
    const texts = translations[locale];
    const runAll = ['archivedHint', 'partOfRunAll', 'startDescription', 'summaryStopped'];
    // The dot makes the whole last part of the key count, in whichever namespace it lies.
    const withQuotes = Object.entries(texts).filter(([key]) => runAll.some((name) => key.endsWith(`.${name}`)));

    expect(texts['export.manualOnlyHint']).toContain(texts['export.exportNow']);
    // Without this, a renamed key would drop out of the list and its text would no longer be
    // checked by the loop.
    expect(withQuotes).toHaveLength(runAll.length);
    for (const [, text] of withQuotes) expect(text).toContain(texts['integrations.runAll']);
  });

  it('were translated', () => {
    const { de, fr, es }: Record<string, Record<string, string>> = translations;
    // Reports a text only if all three languages repeat the English one. 'shell.acceptDialog' is
    // OK in German and French as well, but Aceptar in Spanish, so it counts as translated.
    const untranslated = english.filter(([key, text]) => [de, fr, es].every((texts) => texts?.[key] === text));

    // These three read the same in every language. They are expected in the order of the English
    // texts.
    expect(untranslated.map(([key]) => key)).toEqual(['app.files', 'export.webhookDestination', 'export.pdf']);
  });
});
