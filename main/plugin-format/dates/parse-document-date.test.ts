import { describe, expect, it, vi } from 'vitest';
import { parseDocumentDate } from '#main/plugin-format/dates/parse-document-date.ts';

/** Those whose calendar is another one print dates in ours as well. */
const languages =
  'en-US en-GB de-DE fr-FR es-ES it-IT nl-NL pt-PT pl-PL cs-CZ sk-SK sl-SI hr-HR hu-HU ro-RO bg-BG el-GR da-DK sv-SE nb-NO fi-FI et-EE lv-LV lt-LT mt-MT ca-ES is-IS ru-RU uk-UA tr-TR id-ID vi-VN th-TH hi-IN ar-EG fa-IR he-IL ko-KR ja-JP zh-CN zh-TW';

describe('parseDocumentDate', () => {
  it.each(languages.split(' '))('reads every month of %s', (language) => {
    for (const dateStyle of ['full', 'long', 'medium'] as const) {
      const format = new Intl.DateTimeFormat(language, { dateStyle, calendar: 'gregory', timeZone: 'UTC' });
      const days = Array.from({ length: 12 }, (_, month) => new Date(Date.UTC(2024, month, 25)));
      const texts = days.map((day) => format.format(day));
      expect(texts.map((text) => [text, parseDocumentDate(text)])).toEqual(texts.map((text, at) => [text, days[at]]));
    }
  });

  it.each([
    ['2024-03-05', ['2024-03-05', '2024/3/5', '2024.3.5', '2024. 03. 05.', '5.3.2024', '05. 03. 2024.', '3/5/2024']],
    ['2024-12-01', ['12/1/2024 - 12/31/2024', '01/12/2024 - 31/12/2024', 'Dezember 2024', 'Rechnung Dez. 2024']],
    ['2024-01-01', ['janvier 2024', 'gennaio 2024', 'janeiro de 2024', 'enero del 2024', 'January 2024']],
    [
      '2024-12-01',
      ['12/01/2024', 'Dec 1, 2024', '1 déc. 2024', '1 Decembre 2024', '1 Aralık 2024', '１２/１/２０２４'],
    ],
    ['2024-01-13', ['13/01/2024', 'January 13, 2024', '13 janvier 2024', '13 Ocak 2024', '13. 1. 2024']],
    ['2024-01-15', ['٢٠٢٤-٠١-١٥', '২০২৪-০১-১৫', '२०२४-०१-१५', '๒๐๒๔-๐๑-๑๕', '2024 - 01 - 15']],
    ['2024-03-05', ['2024年3月5日', '2024년 3월 5일', '5 tháng 3 năm 2024', '2024. március 5.', '2024. gada 5. marts']],
    [
      '2024-03-05',
      ['5 Maerz 2024', '5. März 2024', '5 mrt. 2024', '5 marzo 2024', '5 de março de 2024', '5 marca 2024'],
    ],
    ['2024-03-05', ['5. ožujka 2024.', '2024 m. kovo 5 d.', '5 березня 2024', '5 март 2024 г.', '5 Μαρτίου 2024']],
    ['2024-03-05', ['5 มีนาคม 2024', '5 मार्च 2024', '٥ مارس ٢٠٢٤', '5 במרץ 2024', '5 Maret 2024', '5. marts 2024']],
    ['2024-03-05', ['5. maaliskuuta 2024', '5 de març del 2024', '5. března 2024', '5 martie 2024', '5 Marzu 2024']],
    ['2024-01-03', ['3. Jän. 2024', '3. Jänner 2024', '3 janv. 2024', '3 genn. 2024']],
    ['2024-07-03', ['3 juill. 2024', '3 juil. 2024', '3. Juli 2024', '3 lug 2024', '3 luglio 2024']],
    ['2024-02-03', ['3. Feber 2024', '3 févri. 2024', '3. Febr. 2024', '3 febbr. 2024']],
    ['2024-03-01', ['1º de março de 2024', '1° marzo 2024', '1er mars 2024', '1 Μαρτίου 2024']],
    ['2024-10-01', ['listopad 2024.']],
    ['2024-10-15', ['15. listopada 2024.', '15 października 2024', '15. oktober 2024', '15 ottobre 2024']],
    ['2024-11-15', ['15 listopada 2024', '15. listopadu 2024', '15 studenog 2024', '15. novembra 2024']],
    [
      '2024-03-05',
      [
        '05.03.24',
        'Datum: 05.03.2024 (bezahlt)',
        'Tue, 5 Mar 2024',
        'Invoice of March 5th, 2024',
        'Tuesday, March 5, 2024',
        'Rechnung vom 5. März 2024',
        'Mar 5 - Apr 4, 2024',
        '05.03.2024 - 04.04.2024',
      ],
    ],
  ])('reads %s in every spelling', (day, spellings) => {
    const expected = Object.fromEntries(spellings.map((text) => [text, `${day}T00:00:00.000Z`]));
    expect(Object.fromEntries(spellings.map((text) => [text, parseDocumentDate(text)?.toISOString()]))).toEqual(
      expected,
    );
  });

  it.each([
    ['2024-01-15T10:30:00Z', '2024-01-15T10:30:00.000Z'],
    ['"2024-01-15T23:30:00.000Z"', '2024-01-15T23:30:00.000Z'],
    ['Mon, 15 Jan 2024 10:30:00 +0100', '2024-01-15T09:30:00.000Z'],
    ['5 maja 2024 10:30', '2024-05-05T10:30:00.000Z'],
    ['05.03.2024 23:59', '2024-03-05T23:59:00.000Z'],
    ['2024-03-05T00:15:20', '2024-03-05T00:15:20.000Z'],
    ['05.03.2024 36:90', '2024-03-05T00:00:00.000Z'],
    ['Mar 5, 2024 at 12:45 AM PST', '2024-03-05T00:45:00.000Z'],
    ['5 Mar 2024, 8:30 p.m. - 22:45', '2024-03-05T20:30:00.001Z'],
    ['05.03.2024 10:30 UTC', '2024-03-05T10:30:00.000Z'],
    ['2024-01-15 10:30:00+01:00', '2024-01-15T09:30:00.000Z'],
    ['2024-02-30', undefined],
    ['0024-01-05', undefined],
    ['31 февраля 2024', undefined],
    ['Invoice 12', undefined],
    ['25 smarch 2024', undefined],
    ['', undefined],
  ])('reads "%s" as %s', (text, expected) => {
    expect(parseDocumentDate(text)?.toISOString()).toBe(expected);
  });

  it('takes a day without a year for one that has been', () => {
    vi.setSystemTime('2027-01-01T12:00:00Z');
    expect(['Mar 5', 'Dec 28'].map((text) => parseDocumentDate(text))).toEqual([
      new Date('2026-03-05'),
      new Date('2026-12-28'),
    ]);
    vi.useRealTimers();
  });
});
