import type { AppLocale } from '#i18n/locale.ts';

/** Formatters are slow to make and lists need thousands of texts. */
function remember<Key extends string, Format>(create: (key: Key) => Format): (key: Key) => Format {
  const known = new Map<Key, Format>();
  return (key) => {
    const format = known.get(key) ?? create(key);
    known.set(key, format);
    return format;
  };
}

const dayFormat = remember((locale: AppLocale) => new Intl.DateTimeFormat(locale, { dateStyle: 'medium' }));
const monthFormat = remember(
  (locale: AppLocale) => new Intl.DateTimeFormat(locale, { month: 'long', year: 'numeric' }),
);
const currencyFormat = remember((key: `${AppLocale} ${string}`) => {
  const [locale, currency = ''] = key.split(' ');
  try {
    return new Intl.NumberFormat(locale, { style: 'currency', currency });
  } catch {
    // Other programs and earlier versions stored what is no currency code: it shows as it stands.
    const number = new Intl.NumberFormat(locale, { minimumFractionDigits: 2, maximumFractionDigits: 2 });
    return { format: (amount: number) => `${number.format(amount)} ${currency}`.trim() };
  }
});

export const capitalize = (text: string): string => text.slice(0, 1).toUpperCase() + text.slice(1);

const isDate = (date: Date | undefined): date is Date => date !== undefined && !Number.isNaN(date.getTime());

/** Empty for a date that is missing or none at all. */
export const formatDay = (date: Date | undefined, locale: AppLocale): string =>
  isDate(date) ? dayFormat(locale).format(date) : '';

/** Some languages write months small; a name that stands alone begins with a capital all the same. */
export const formatMonth = (date: Date | undefined, locale: AppLocale): string =>
  isDate(date) ? capitalize(monthFormat(locale).format(date)) : '';

export const formatCurrencyAmount = (amount: number, currency: string, locale: AppLocale = 'en'): string =>
  currencyFormat(`${locale} ${currency}`).format(amount);

const timeOfDay = { month: 'short', day: 'numeric', hour: 'numeric', minute: '2-digit' } as const;
const momentFormat = remember((locale: AppLocale) => new Intl.DateTimeFormat(locale, timeOfDay));
const oldMomentFormat = remember(
  (locale: AppLocale) => new Intl.DateTimeFormat(locale, { ...timeOfDay, year: 'numeric' }),
);

/** Day and time, with the year unless it is this one. */
export function formatMoment(time: Date, locale: AppLocale): string {
  const format = time.getFullYear() === new Date().getFullYear() ? momentFormat : oldMomentFormat;
  return format(locale).format(time);
}

const longDayFormat = remember((locale: AppLocale) => new Intl.DateTimeFormat(locale, { dateStyle: 'long' }));
/** With the month in words, where day and month could be taken for each other. */
export const formatLongDay = (date: Date, locale: AppLocale): string => longDayFormat(locale).format(date);

const relativeFormat = remember((locale: AppLocale) => new Intl.RelativeTimeFormat(locale, { numeric: 'auto' }));

const dayOf = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;

/** What leads from the word to a date. German puts the word behind both. */
const datePrepositions: Record<AppLocale, string> = { en: '', de: 'Am ', fr: 'le ', es: 'el ' };

/** Heads what happened on the same day: "Added yesterday". */
export function formatTimestampLabel(time: Date, word: string, locale: AppLocale, now = new Date()): string {
  const distance = dayOf(time) - dayOf(now);
  const day =
    distance > -2 && distance <= 0
      ? relativeFormat(locale).format(distance, 'day')
      : datePrepositions[locale] + longDayFormat(locale).format(time);
  return locale === 'de' ? `${capitalize(day)} ${word.toLowerCase()}` : `${word} ${day}`;
}

/** "5 minutes ago", then hours, then days. */
export function formatRelativeTime(time: Date, locale: AppLocale, now = Date.now()): string {
  const minutes = Math.trunc((time.getTime() - now) / 60_000);
  const format = relativeFormat(locale);
  if (Math.abs(minutes) < 60) return format.format(minutes, 'minute');
  const hours = Math.trunc(minutes / 60);
  return Math.abs(hours) < 24 ? format.format(hours, 'hour') : format.format(Math.trunc(hours / 24), 'day');
}
