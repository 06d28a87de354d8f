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
import { transactionsMessages } from '#i18n/transactions.ts';

const englishTexts = {
  ...automationMessages.en,
  ...commonMessages.en,
  ...appMessages.en,
  ...dialogsMessages.en,
  ...exportMessages.en,
  ...browserMessages.en,
  ...transactionsMessages.en,
  ...integrationsMessages.en,
  ...runallMessages.en,
};
type EnglishTexts = typeof englishTexts;

export type MessageKey = keyof EnglishTexts;

/** All texts of each locale. A key that a translation lacks does not compile here. */
export const translations: Readonly<Record<AppLocale, Readonly<Record<MessageKey, string>>>> = {
  en: englishTexts,
  de: {
    ...automationMessages.de,
    ...commonMessages.de,
    ...appMessages.de,
    ...dialogsMessages.de,
    ...exportMessages.de,
    ...browserMessages.de,
    ...transactionsMessages.de,
    ...integrationsMessages.de,
    ...runallMessages.de,
  },
  fr: {
    ...automationMessages.fr,
    ...commonMessages.fr,
    ...appMessages.fr,
    ...dialogsMessages.fr,
    ...exportMessages.fr,
    ...browserMessages.fr,
    ...transactionsMessages.fr,
    ...integrationsMessages.fr,
    ...runallMessages.fr,
  },
  es: {
    ...automationMessages.es,
    ...commonMessages.es,
    ...appMessages.es,
    ...dialogsMessages.es,
    ...exportMessages.es,
    ...browserMessages.es,
    ...transactionsMessages.es,
    ...integrationsMessages.es,
    ...runallMessages.es,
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

/** `t('common.selectedInvoices', { count })`: a wrong key or a forgotten value does not compile. */
export type Translate = <Key extends MessageKey>(key: Key, ...values: ValuesOf<Key>) => string;

export function createTranslator(locale: AppLocale): Translate {
  const texts = translations[locale];
  return (key, ...[values]: [TranslationValues?]) => formatTranslation(texts[key], locale, values);
}
