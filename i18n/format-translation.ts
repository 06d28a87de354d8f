import type { AppLocale } from '#i18n/locale.ts';

export type TranslationValues = Readonly<Record<string, string | number | undefined>>;

const pluralBlock = /\{(\w+), plural, one \{((?:[^{}]|\{\w+\})+)\} other \{((?:[^{}]|\{\w+\})+)\}\}/g;
const placeholder = /\{(\w+)\}/g;

const pluralRules = new Map<AppLocale, Intl.PluralRules>();
const numberFormats = new Map<AppLocale, Intl.NumberFormat>();

/**
 * Fills in a text: first picks a branch of each plural block, then replaces the placeholders.
 *
 * The texts use this small part of the ICU message format only:
 * `{count} {count, plural, one {invoice} other {invoices}} from {name}`
 */
export function formatTranslation(text: string, locale: AppLocale, values: TranslationValues = {}): string {
  if (!text.includes('{')) return text;
  return text
    .replace(pluralBlock, (_block, name: string, one: string, other: string) => {
      const count = valueOf(values, name);
      if (typeof count !== 'number' || !Number.isFinite(count)) {
        throw new Error(`Translation plural requires a numeric value: ${name}`);
      }
      return pluralRulesOf(locale).select(count) === 'one' ? one : other;
    })
    .replace(placeholder, (_placeholder, name: string) => {
      const value = valueOf(values, name);
      if (value === undefined) throw new Error(`Missing translation value: ${name}`);
      return typeof value === 'number' ? numberFormatOf(locale).format(value) : value;
    });
}

const valueOf = (values: TranslationValues, name: string) => (Object.hasOwn(values, name) ? values[name] : undefined);

function pluralRulesOf(locale: AppLocale): Intl.PluralRules {
  const rules = pluralRules.get(locale) ?? new Intl.PluralRules(locale);
  pluralRules.set(locale, rules);
  return rules;
}

function numberFormatOf(locale: AppLocale): Intl.NumberFormat {
  const format = numberFormats.get(locale) ?? new Intl.NumberFormat(locale);
  numberFormats.set(locale, format);
  return format;
}
