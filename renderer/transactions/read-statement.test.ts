import { describe, expect, it } from 'vitest';
import {
  type ColumnMapping,
  guessCsvMapping,
  previewRows,
  readRows,
  readStatement,
} from '#renderer/transactions/read-statement.ts';

const latin1 = (text: string) => Uint8Array.from(text, (character) => character.charCodeAt(0));
const utf16 = (text: string) => new Uint16Array(Array.from(`\uFEFF${text}`, (character) => character.charCodeAt(0)));

const german: ColumnMapping = {
  date: 'Buchungstag',
  amount: 'Betrag',
  description: 'Verwendungszweck',
  counterpartyName: 'Empfänger',
};

/** Statements as banks write them. Each holds a payment of 1234.56 to Müller on 5 March 2026. */
const statements: { bank: string; content: BlobPart; chosen?: ColumnMapping }[] = [
  {
    bank: 'English, commas, quoted, two columns of amounts',
    content:
      'Booking Date,Value Date,Partner Name,Reference,Foreign Amount,Amount (EUR)\n2026-03-05,2026-03-06,Müller,"Invoice 7, paid",,"-1,234.56"\n',
  },
  {
    bank: 'English, month first, minus after',
    content: 'Date,Description,Name,Amount\r\n03/05/2026,Invoice 7,Müller,"1,234.56-"\r\n',
  },
  {
    bank: 'German, semicolons, Windows characters, lines about the account before',
    content: latin1(
      '"Kontonummer:";"DE00 1234"\n\n"Stand vom";"05.03.2026"\n"Buchungstag";"Empf\xE4nger";"Verwendungszweck";"Betrag"\n"05.03.2026";"M\xFCller";"Rechnung 7";"-1.234,56"\n',
    ),
    chosen: german,
  },
  {
    bank: 'German, minus sign with a blank and currency after',
    content: 'Buchungstag;Betrag;Verwendungszweck;Empfänger\n5. März 2026;- 1.234,56 EUR;Rechnung 7;Müller\n',
    chosen: german,
  },
  {
    bank: 'Dutch, dates without separators, currency before the minus sign',
    content: 'Datum;Naam;Mededelingen;Bedrag\n20260305;Müller;Factuur 7;EUR -1.234,56\n',
    chosen: { date: 'Datum', amount: 'Bedrag', description: 'Mededelingen', counterpartyName: 'Naam' },
  },
  {
    bank: 'French, tabs, UTF-16',
    content: utf16('Date\tLibellé\tTiers\tMontant\n05.03.2026\tFacture 7\tMüller\t−1 234,56\n'),
    chosen: { date: 'Date', amount: 'Montant', description: 'Libellé', counterpartyName: 'Tiers' },
  },
  {
    bank: 'Spanish, mark before UTF-8, currency before',
    content: '\uFEFFFecha;Concepto;Beneficiario;Importe\n2026.03.05;Factura 7;Müller;€-1.234,56\n',
    chosen: { date: 'Fecha', amount: 'Importe', description: 'Concepto', counterpartyName: 'Beneficiario' },
  },
];

describe('readStatement', () => {
  it.each(statements)('$bank', async ({ content, chosen }) => {
    const statement = await readStatement(new Blob([content]));
    const mapping = guessCsvMapping(statement, chosen);

    const { readable, unreadable } = await readRows(statement, mapping);

    expect(unreadable).toEqual([]);
    expect(readable).toMatchObject([
      { date: new Date('2026-03-05'), row: { amount: -1234.56, counterpartyName: 'Müller' } },
    ]);
    expect(previewRows(statement, mapping)).toMatchObject([{ mapped: readable[0]?.row }]);
  });

  it('names the rows that cannot be read', async () => {
    const content = 'Date,Amount\n2026-03-05,-5\nsoon,-5\n2026-03-06,much\n,7\n';
    const statement = await readStatement(new Blob([content]));
    const { readable, unreadable } = await readRows(statement, guessCsvMapping(statement));
    expect(readable).toHaveLength(1);
    expect(unreadable).toEqual([
      { number: 3, field: 'date', text: 'soon' },
      { number: 4, field: 'amount', text: 'much' },
    ]);
  });

  it.each([
    { name: 'days first, told by one that is no month', dates: ['05/03/2026', '13/02/2026'], first: '2026-03-05' },
    { name: 'days first, told by the month they share', dates: ['05/03/2026', '06/03/2026'], first: '2026-03-05' },
    { name: 'days first, between dashes', dates: ['05-03-26', '31-03-26'], first: '2026-03-05' },
    { name: 'months first', dates: ['05/03/2026', '05/04/2026', '06/01/2026'], first: '2026-05-03' },
  ])('reads all dates of a statement alike: $name', async ({ dates, first }) => {
    const statement = await readStatement(new Blob([`Date,Amount\n${dates.map((date) => `${date},-5\n`).join('')}`]));
    const { readable } = await readRows(statement, guessCsvMapping(statement));
    expect(readable).toHaveLength(dates.length);
    expect(readable[0]?.date).toEqual(new Date(first));
  });

  it('loses no payment to a quotation mark that is part of a name', async () => {
    const content = 'Date;Name;Amount\n2026-03-05;"Nord" GmbH;-5\n2026-03-06;"Süd; West";-6\n2026-03-07;"Ost;-7\n';
    const statement = await readStatement(new Blob([content]));
    const { readable } = await readRows(statement, guessCsvMapping(statement));
    expect(readable.map(({ row }) => [row.counterpartyName, row.amount])).toEqual([
      ['"Nord" GmbH', -5],
      ['Süd; West', -6],
      ['"Ost', -7],
    ]);
  });

  it('refuses a spreadsheet, and finds nothing in an empty file', async () => {
    await expect(readStatement(new Blob(['PK\u0003\u0004\u0014\0\0\0']))).rejects.toThrow('no text');
    expect(await readStatement(new Blob(['\n\n']))).toEqual({ headers: [], rows: [] });
  });
});
