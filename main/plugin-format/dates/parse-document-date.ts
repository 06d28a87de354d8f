import * as chrono from 'chrono-node';
import { isValid, type Locale } from 'date-fns';
import * as locales from 'date-fns/locale';
import { momentOfDay } from '#main/data/shared/document-day.ts';
import { normalizeDateText } from '#main/plugin-format/dates/normalize-date-text.ts';

/** Where two languages read one text differently, the earlier one wins. */
const DATE_LOCALES: readonly Locale[] = [
  locales.enUS,
  locales.de,
  locales.deAT,
  locales.fr,
  locales.es,
  locales.it,
  locales.nl,
  locales.pt,
  locales.pl,
  locales.cs,
  locales.sk,
  locales.sl,
  locales.hr,
  locales.hu,
  locales.ro,
  locales.bg,
  locales.el,
  locales.da,
  locales.sv,
  locales.nb,
  locales.fi,
  locales.et,
  locales.lv,
  locales.lt,
  locales.mt,
  locales.ca,
  locales.is,
  locales.ru,
  locales.uk,
  locales.tr,
  locales.id,
  locales.vi,
  locales.th,
  locales.hi,
  locales.ar,
  locales.faIR,
  locales.he,
  locales.ko,
  locales.ja,
  locales.zhCN,
  locales.zhTW,
];

/** Month names as the languages print them, full and short, alone and inside a date. */
function listMonthNames(languages: readonly Locale[]): ReadonlyMap<string, number> {
  const months = new Map<string, number>();
  for (const { localize } of languages) {
    for (const width of ['wide', 'abbreviated'] as const) {
      for (const context of ['formatting', 'standalone'] as const) {
        for (const month of [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const) {
          const name = simplifyName(localize.month(month, { width, context }));
          if (!months.has(name)) months.set(name, month + 1);
        }
      }
    }
  }
  return months;
}

let months: Readonly<Record<'all' | 'croatian', ReadonlyMap<string, number>>> | undefined;

function findMonth(name: string, isCroatian: boolean): number | undefined {
  months ??= { all: listMonthNames(DATE_LOCALES), croatian: listMonthNames([locales.hr]) };
  return (isCroatian ? months.croatian.get(name) : undefined) ?? months.all.get(name) ?? findShortenedMonth(name);
}

/** Portals shorten names as they like. The beginning of several months is none of them. */
function findShortenedMonth(name: string): number | undefined {
  if (name.length < 3) return undefined;
  const found = new Set(Array.from(months?.all ?? []).flatMap(([full, month]) => (full.startsWith(name) ? month : [])));
  return found.size === 1 ? [...found][0] : undefined;
}

/** Words around a date, such as the day of the week, do not count. */
const namedLayouts = [
  /^(?:\D*[ ,])?(?<day>\d{1,2})(?<dayPoint>\.?) ?(?<name>\D+?) (?<year>\d{4})(?<yearPoint>\.?)\D*$/,
  /^(?:\D*[ ,])?(?<name>[^\s\d]+) (?<day>\d{1,2}),? (?<year>\d{4})\D*$/,
  /^(?:\D*[ ,])?(?<year>\d{4})\.? gada (?<day>\d{1,2})\.? ?(?<name>\D+)$/,
  /^(?:\D*[ ,])?(?<year>\d{4})\.?(?: m\.)? ?(?<name>\D+?) (?<day>\d{1,2})(?!\d)\D*$/,
  // An invoice for a month.
  /^(?:\D*[ ,])?(?<name>(?!del? )[^\s\d]+)(?: del?)? (?<year>\d{4})(?<yearPoint>\.?)\D*$/,
];

/** As in "5 de marzo de 2024", "5 d’abril del 2024" and "5 ta’ Marzu 2024"; in Hebrew a letter before the month. */
const particles = /^(?:de |d['’]|ta['’] |ב)| (?:del?|ค\. ?ศ\.)$/gi;

const numberedLayouts = [
  /^\D*(?<year>\d{4})年(?<month>\d{1,2})月(?<day>\d{1,2})日\D*$/,
  /^\D*(?<year>\d{4})년 ?(?<month>\d{1,2})월 ?(?<day>\d{1,2})일\D*$/,
  /^(?:\D* )?(?<day>\d{1,2}) (?:tháng|thg) (?<month>\d{1,2})(?:,| năm)? (?<year>\d{4})$/i,
];

/** No document is that old, but the parsers would take the year for one of the last century. */
const yearBelow100 = /^(?:00\d{2}\D\d{1,2}\D\d{1,2}|\d{1,2}\D\d{1,2}\D00\d{2})\.?$/;

/** What is longer is no date, but half a page in which to search for one would take seconds. */
const longestText = 500;

const timeOfDay =
  /(?:T| ?\b)(?<hour>\d{1,2}):(?<minute>\d{2})(?::(?<second>\d{2})(?:\.\d+)?)?(?: ?(?<half>[ap])\.? ?m\b\.?)?/gi;
/** With the distance from UTC. "20:30-22:00" has none. */
const exactTime =
  /(?:T\d{2}|:\d{2}):\d{2}(?:\.\d+)? ?[+-]\d{2}:\d{2}\b|\d:\d{2}(?:\.\d+)?(?: ?[ap]m)? ?(?:Z|UTC|GMT|[+-]\d{4})\b/i;

/**
 * Reads the date of a document as a portal prints it, in whatever language.
 *
 * It lies on the printed day in UTC, which so stays the same in every time zone: at midnight, or at the printed time. Only
 * a text that tells its distance from UTC gives a moment.
 */
export function parseDocumentDate(value: string | Date): Date | undefined {
  if (value instanceof Date) return toValidDate(value);
  const text = value.length < longestText ? normalizeDateText(value) : '';
  if (exactTime.test(text)) return parseDateTime(text) ?? findDateInSentence(text)?.date();
  const day = text.replaceAll(timeOfDay, '').trim();
  if (!day || yearBelow100.test(day)) return undefined;
  const date = parseNumericDate(day) ?? parseLocaleDate(day) ?? parseSentence(day);
  return date && addTimeOfDay(date, text);
}

function addTimeOfDay(date: Date, text: string): Date {
  const { hour, minute, second, half } = text.matchAll(timeOfDay).next().value?.groups ?? {};
  if (!hour) return date;
  const hours = half ? (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0) : Number(hour);
  const moment = new Date(date);
  moment.setUTCHours(hours, Number(minute), Number(second ?? 0));
  // "36:90" is no time.
  if (moment.getUTCDate() !== date.getUTCDate()) return date;
  return momentOfDay(moment);
}

/** Reads dates written in numbers alone; of two numbers that can both be the month, the first is. */
function parseNumericDate(text: string): Date | undefined {
  const yearFirstParts = /^(\d{4})([-/.])(\d{1,2})\2(\d{1,2})\.?$/.exec(text);
  if (yearFirstParts) return createDay(yearFirstParts[1], yearFirstParts[3], yearFirstParts[4]);
  const dotted = /^(\d{1,2})\.(\d{1,2})\.(\d{4})\.?$/.exec(text);
  if (dotted) return createDay(dotted[3], dotted[2], dotted[1]);
  const slashed = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/.exec(text);
  if (!slashed) return undefined;
  const [, first, second, year] = slashed;
  return Number(first) > 12 ? createDay(year, second, first) : createDay(year, first, second);
}

function createDay(...parts: (string | number | null | undefined)[]): Date | undefined {
  const [year = 0, month = 0, day = 0] = parts.map(Number);
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCFullYear() === year && date.getUTCMonth() === month - 1 && date.getUTCDate() === day
    ? date
    : undefined;
}

function parseLocaleDate(text: string): Date | undefined {
  for (const layout of numberedLayouts) {
    const { year, month, day } = layout.exec(text)?.groups ?? {};
    if (month) return createDay(year, month, day);
  }
  for (const layout of namedLayouts) {
    const { year, name = '', day = 1, dayPoint, yearPoint } = layout.exec(text)?.groups ?? {};
    const monthName = simplifyName(name.replaceAll(particles, ''));
    // Told by its points: "15. listopada 2024." is in October, the Polish "15 listopada 2024" in November.
    const isCroatian = yearPoint === '.' || (dayPoint === '.' && monthName === 'listopad');
    const month = findMonth(monthName, isCroatian);
    if (month) return createDay(year, String(month), day);
  }
  return undefined;
}

const simplifyName = (name: string) =>
  normalizeDateText(name)
    .replaceAll(/[\u0654.,॰]/g, '')
    .trim()
    .toLowerCase();

const dayMs = 86_400_000;

const languages = [chrono.en, chrono.de, chrono.fr, chrono.es, chrono.pt, chrono.nl, chrono.it];

/** The engine's own parser finds a date in almost any text with a number, so it only gets texts of known form. */
function parseDateTime(text: string): Date | undefined {
  const hasKnownForm = /^\d{4}-\d{2}-\d{2}[T ]\d|\b(?:jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]* .*\d{4}/i;
  return hasKnownForm.test(text) ? toValidDate(text) : undefined;
}

function toValidDate(value: string | Date): Date | undefined {
  const date = new Date(value);
  return isValid(date) ? date : undefined;
}

function parseSentence(text: string): Date | undefined {
  const found = findDateInSentence(text);
  if (!found) return undefined;
  const [year, month, day] = [found.get('year') ?? 0, found.get('month'), found.get('day')];
  const date = createDay(year, month, day);
  // Of a date without a year the parsers take the nearest, but documents are never from next month.
  const isAhead = !found.isCertain('year') && date && date.getTime() > Date.now() + dayMs;
  return isAhead ? createDay(year - 1, month, day) : date;
}

const knowsYear = ({ start, end }: chrono.ParsedResult) => start.isCertain('year') || end?.isCertain('year');

/** Of a period its beginning. */
function findDateInSentence(text: string): chrono.ParsedComponents | undefined {
  // Of "01/12/2025 - 31/12/2025" the end tells that the day stands first.
  const isDayFirst = /\b(?:1[3-9]|2\d|3[01])\/\d{1,2}\/\d{2}/.test(text);
  const pointedText = isDayFirst ? text.replaceAll('/', '.') : text.replace(/(?<=\/\d{4})-/, ' - ');
  // With points the day always stands first, which the parsers do not know.
  const isoText = pointedText.replace(
    /\b(\d{1,2})\.(\d{1,2})\.(?:20)?(\d{2})\b/,
    (_, day: string, month: string, year: string) => {
      return `20${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`;
    },
  );
  const dates = languages.flatMap((language) => language.parse(isoText).slice(0, 1));
  // A language that does not understand the year that a text tells would take the date for one of this year.
  return (/\d{4}/.test(text) ? dates.find(knowsYear) : dates[0])?.start;
}
