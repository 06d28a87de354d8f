import { appMessages } from '#i18n/app.ts';
import { automationMessages } from '#i18n/automation.ts';
import { browserMessages } from '#i18n/browser.ts';
import { commonMessages } from '#i18n/common.ts';
import { dialogsMessages } from '#i18n/dialogs.ts';
import { exportMessages } from '#i18n/export.ts';
import { formatTranslation, type TranslationValues } from '#i18n/format-translation.ts';
import { integrationsMessages } from '#i18n/integrations.ts';
import type { AppLocale } from '#i18n/locale.ts';
import { runallMessages } from '#i18n/runall.ts';
import { shellMessages } from '#i18n/shell.ts';
import { transactionsMessages } from '#i18n/transactions.ts';

/** All texts of a locale, by their full keys. */
const mergeTexts = <Locale extends AppLocale>(locale: Locale) => ({
  ...automationMessages[locale],
  ...commonMessages[locale],
  ...appMessages[locale],
  ...dialogsMessages[locale],
  ...exportMessages[locale],
  ...browserMessages[locale],
  ...transactionsMessages[locale],
  ...integrationsMessages[locale],
  ...runallMessages[locale],
  ...shellMessages[locale],
});

/** No line may break before a sign that stands apart, as "20 %" and "Wird geladen …" have it. */
const keepTogether = <Texts extends Readonly<Record<string, string>>>(texts: Texts) =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [key, text.replaceAll(/ (?=[:;?!%»…])|(?<=«) /g, '\u00A0')]),
  ) as Record<keyof Texts, string>;

const englishTexts = mergeTexts('en');
type EnglishTexts = typeof englishTexts;

type MessageKey = keyof EnglishTexts;

type AllTexts = Readonly<Record<MessageKey, string>>;

const madeTexts: Partial<Record<AppLocale, AllTexts>> = {};

/**
 * Those of a language are made when somebody first reads them: each start and each page would wait for all languages.
 * A key that a translation lacks does not compile here.
 */
export const translations: Readonly<Record<AppLocale, AllTexts>> = {
  en: englishTexts,
  get de() {
    return (madeTexts.de ??= keepTogether(mergeTexts('de')));
  },
  get fr() {
    return (madeTexts.fr ??= keepTogether(mergeTexts('fr')));
  },
  get es() {
    return (madeTexts.es ??= keepTogether(mergeTexts('es')));
  },
};

/** The names between braces: `Hello {name}` gives `name`. */
type PlaceholderName<Text> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? Name | PlaceholderName<Rest>
  : never;

/** The names of all values that a text takes. The variable of a plural block is always `count`. */
type ValueName<Text> = Text extends `${infer Before}, plural, one {${infer One}} other {${infer After}`
  ? 'count' | PlaceholderName<Before | One> | ValueName<After>
  : PlaceholderName<Text>;

/** What has to follow a key: nothing, or one object with all its values. */
type ValuesOf<Key extends MessageKey> = [ValueName<EnglishTexts[Key]>] extends [never]
  ? []
  : [values: { readonly [Name in ValueName<EnglishTexts[Key]>]: Name extends 'count' ? number : string | number }];

/** A text without values: the type for properties and tables that hold the key of a label. */
export type LabelKey = { [Key in MessageKey]: ValuesOf<Key> extends [] ? Key : never }[MessageKey];

/** `t('common.selectedInvoices', { count })`: a wrong key or a forgotten value does not compile. */
export type Translate = <Key extends MessageKey>(key: Key, ...values: ValuesOf<Key>) => string;

export function createTranslator(locale: AppLocale): Translate {
  const texts = translations[locale];
  return (key, ...[values]: [TranslationValues?]) => formatTranslation(texts[key], locale, values);
}
