import { describe, expect, it } from 'vitest';
import type { ColumnMapping } from '#renderer/transactions/column-mapping.ts';
import { guessCsvMapping } from '#renderer/transactions/guess-mapping.ts';
import { listOwnAccounts, selectAccount } from '#renderer/transactions/own-accounts.ts';
import {
  findDoubtfulAmount,
  findStatementDateOrder,
  previewRows,
  readRows,
  rememberForms,
} from '#renderer/transactions/read-payments.ts';
import { readStatement } from '#renderer/transactions/read-statement.ts';

const latin1 = (text: string) => Uint8Array.from(text, (character) => character.charCodeAt(0));
const utf16 = (text: string) => new Uint16Array(Array.from(`\uFEFF${text}`, (character) => character.charCodeAt(0)));

const aboutTheAccount = Array.from({ length: 70 }, (_, line) => `Account holder, line ${line}: Ada, Berlin`).join('\n');

/** Statements as banks write them. Each holds a payment of 1234.56 to Müller and then 50 back, on 5 March 2026. */
const statements: { bank: string; content: BlobPart; chosen?: Partial<ColumnMapping> }[] = [
  {
    bank: 'English, commas, quoted, two columns of amounts',
    content:
      'Booking Date,Value Date,Partner Name,Reference,Foreign Amount,Amount (EUR)\n2026-03-05,2026-03-06,Müller,"Invoice 7, paid",,"-1,234.56"\n2026-03-05,2026-03-06,Müller,Refund,50.00,50.00\n',
  },
  {
    bank: 'British, paid out and paid in',
    content:
      'Date,Type,Payer,Paid out,Paid in,Balance\n05-Mar-26,DD,Müller,"£1,234.56",,£1.00\n05-Mar-26,BGC,Müller,,£50.00,£51.00\n',
  },
  {
    bank: 'British, debit and credit, money in first',
    content:
      'Transaction Date,Name,Credit Amount,Debit Amount\n05/03/2026,Müller,0.00,1234.56\n05/03/2026,Müller,50.00,0.00\n28/02/2026,,,\n',
  },
  {
    bank: 'British, marks after the amounts',
    content: 'Date,Name,Amount\n5 Mar 2026,Müller,"1,234.56 DR"\n5 Mar 2026,Müller,50.00CR\n',
  },
  {
    bank: 'American, month first, minus after',
    content:
      'Date,Description,Name,Amount\r\n03/05/26,Invoice 7,Müller,"1,234.56-"\r\n03/05/26,,Müller,50.00\r\n03/31/26,,,',
  },
  {
    bank: 'American, a column that says which amounts are paid',
    content: 'Date,Name,Amount,Transaction Type\n2026-03-05,Müller,1234.56,debit\n2026-03-05,Müller,50.00,credit\n',
  },
  {
    bank: 'American, no header',
    content: '"2026-03-05","-1234.56","*","","Müller","17"\n"2026-03-05","50","*","","Müller","17"\n',
    chosen: { counterpartyName: '5' },
  },
  {
    bank: 'German, semicolons, Windows characters, lines about the account before',
    content: latin1(
      '"Kontonummer:";"DE00 1234"\n\n"Stand vom";"05.03.2026"\n"Buchungstag";"Empf\xE4nger";"Verwendungszweck";"Betrag"\n"05.03.2026";"M\xFCller";"Rechnung 7";"-1.234,56"\n"05.03.2026";"M\xFCller";"Erstattung";"50,00"\n',
    ),
  },
  {
    bank: 'German, S and H in a column without a name, two-digit years',
    content:
      'Buchungstag;Valuta;Empfänger;Verwendungszweck;Währung;Umsatz; \n05.03.26;05.03.26;Müller;Rechnung, 7;EUR;1.234,56;S\n05.03.26;05.03.26;Müller;Erstattung;EUR;50,00;H\n',
  },
  {
    bank: 'German, a column chosen by hand, minus sign with a blank and currency after',
    content:
      'Tag;Wert;Text;Wer\n5. März 2026;- 1.234,56 EUR;Rechnung 7;Müller\n5. März 2026;50,00 EUR;Erstattung;Müller\n',
    chosen: { date: 'Tag', amount: 'Wert', counterpartyName: 'Wer' },
  },
  {
    bank: 'Swiss, two columns of which one has the minus, 70 lines with commas before',
    content: `${aboutTheAccount}\nDatum;Begünstigter;Mitteilung;Gutschrift in CHF;Lastschrift in CHF;Saldo\n05.03.2026;Müller;Rechnung 7;;-1’234.56;9.00\n05.03.2026;Müller;Storno;50.00;;59.00\n`,
  },
  {
    bank: 'Dutch, dates without separators, currency before the minus sign',
    content:
      'Datum;Naam;Mededelingen;Bedrag\n20260305;Müller;Factuur 7;EUR -1.234,56\n20260305;Müller;Terug;EUR 50,00\n',
  },
  {
    bank: 'French, tabs, UTF-16, debit and credit',
    content: utf16(
      'Date\tLibellé\tTiers\tDébit euros\tCrédit euros\n05.03.2026\tFacture 7\tMüller\t1 234,56\t\n05.03.2026\tAvoir\tMüller\t\t50,00\n',
    ),
  },
  {
    bank: 'Spanish, mark before UTF-8, currency before',
    content:
      '\uFEFFFecha;Concepto;Beneficiario;Importe\n2026.03.05;Factura 7;Müller;€-1.234,56\n2026.03.05;Abono;Müller;€50\n',
  },
];

const read = async (content: BlobPart, chosen: Partial<ColumnMapping> = {}) => {
  const statement = await readStatement(new Blob([content]));
  const mapping = { ...guessCsvMapping(statement), ...chosen };
  return { statement, mapping, ...(await readRows(statement, mapping)) };
};

describe('readStatement', () => {
  it.each(statements)('$bank', async ({ content, chosen }) => {
    const { statement, mapping, readable } = await read(content, chosen);

    expect(readable).toMatchObject([
      { date: new Date('2026-03-05'), row: { amount: -1234.56 }, counterpartyName: 'Müller' },
      { date: new Date('2026-03-05'), row: { amount: 50 }, counterpartyName: 'Müller' },
    ]);
    expect(previewRows(statement, mapping).slice(0, 2)).toMatchObject(
      readable.map(({ row: { date, amount }, description, counterpartyName }) => ({
        mapped: { date, amount, description, counterpartyName },
      })),
    );
    // The next statement of the bank is read alike.
    expect(guessCsvMapping(statement, 'EUR', mapping)).toEqual(mapping);
  });

  it('does not hang at a line that is full of quotation marks', async () => {
    const start = performance.now();
    await read(`Date,Amount\n2026-03-05,-5\n${'"'.repeat(300_000)}x\n`);
    expect(performance.now() - start).toBeLessThan(5000);
  });

  it('names the rows that cannot be read', async () => {
    const { readable, unreadable } = await read('Date,Amount\n2026-03-05,-5\nsoon,-5\n2026-03-06,much\n,7\n');
    expect(readable).toHaveLength(1);
    expect(unreadable).toEqual([
      { number: 3, field: 'date', text: 'soon' },
      { number: 4, field: 'amount', text: 'much' },
    ]);
  });

  it.each([
    { dates: ['05/03/2026', '13/02/2026'], found: { order: 'day-first' }, first: '2026-03-05' },
    { dates: ['05-03-26', '31-03-26', '03-31-26'], found: { order: 'day-first' }, first: '2026-03-05' },
    { dates: ['05/03/2026', '05/13/2026'], found: { order: 'month-first' }, first: '2026-05-03' },
    { dates: ['01/01/2026', '01/02/2026', '01/03/2026'], found: { doubtful: '01/02/2026' }, first: '2026-01-01' },
    { dates: ['05/03/2026'], found: { doubtful: '05/03/2026' }, chosen: 'day-first', first: '2026-03-05' },
    { dates: ['05/03/2026', '05/13/2026'], found: { order: 'month-first' }, chosen: 'day-first', first: '2026-05-03' },
    { dates: ['05.03.2026'], found: {}, chosen: 'month-first', first: '2026-03-05' },
    { dates: ['05/03/2026'], amount: '"-5,00"', found: { order: 'day-first' }, first: '2026-03-05' },
  ] as const)('reads the dates $dates alike', async ({ dates, found, first, ...others }) => {
    const { chosen: dateOrder, amount = '-5' } = { chosen: undefined, ...others };
    const lines = dates.map((date) => `${date},${amount}\n`).join('');
    const { statement, mapping, readable } = await read(`Date,Amount\n${lines}`, { dateOrder });
    expect(findStatementDateOrder(statement, mapping)).toEqual(found);
    expect(readable[0]?.date).toEqual(new Date(first));
  });

  it.each([
    '5 Mar 2026 10:30',
    'Thu, 5 Mar 2026',
    '05/03/2026, 10:15',
    '05/03/2026-10:15:00',
    '5 de marzo de 2026',
    '2026-03-05Z',
    '2026-03-05T23:30:00+01:00',
    '20260305101523',
    '2026. 03. 05.',
    '05-Mar-26',
  ])('finds a payment of %s below its header, whatever stands above', async (date) => {
    const { readable } = await read(`IBAN:;DE89370400440532013000\nAda;Berlin\nDay;Text;Sum\n${date};Coffee;-5,00\n`);
    expect(readable).toMatchObject([{ date: new Date('2026-03-05'), row: { amount: -5 }, description: 'Coffee' }]);
  });

  it.each([
    ['0.125', 0.125, 125],
    ['-0,050 EUR', -0.05, -50],
    ['-0,0042 EUR', -0.0042, -0.0042],
    ['-1234.567', -1234.567, -1234.567],
    ['1.234', 1234, 1234],
    ['1,234,567', 1234567, 1234567],
    ['C$50', 50, 50],
    ['S 50,00', -50, 50],
    ['50,00 EUR H', 50, 50],
    ['(50.00)', -50, -50],
  ])('reads the amount %s as %d, and knows the payment by %d as earlier versions do', async (text, amount, known) => {
    const { readable } = await read(`Date;Amount\n2026-03-05;${text}\n`);
    expect(readable).toMatchObject([{ row: { amount }, writtenAmount: known }]);
  });

  it('keeps to the columns that a bank is known by', async () => {
    const statement = await readStatement(new Blob(['Buchungstag;Betrag;Verwendungszweck\n05.03.2026;-5,00;Kaffee\n']));
    const known = { date: 'Buchungstag', amount: 'Betrag', description: '', counterpartyName: '' };
    expect(guessCsvMapping(statement, 'EUR', known)).toEqual(known);
    expect(guessCsvMapping(statement, 'EUR', { ...known, date: 'Tag' })).toMatchObject({
      description: 'Verwendungszweck',
    });

    const card = await readStatement(new Blob(['Date,Orig currency,Orig amount,Amount\n2026-03-05,USD,-50,-46.20\n']));
    const mistaken = { ...known, date: 'Date', amount: 'Orig amount' };
    expect(guessCsvMapping(card, 'EUR', mistaken)).toMatchObject({ amount: 'Amount' });
  });

  it.each([
    { type: 'CR', other: '', amount: -5, isAsked: false },
    { type: 'IN', other: 'NEUTRAL', amount: 5, isAsked: true },
  ])('takes no payment for income where "$type" is missing next month', async ({ type, other, amount, isAsked }) => {
    const out = type === 'IN' ? 'OUT' : '';
    const header = 'Date,Text,Type,Amount\n';
    const first = await read(
      `${header}2026-03-05,Cafe,${out},5\n2026-03-06,Acme,${type},9\n2026-03-07,Post,${other},1\n`,
    );
    expect(first.readable.slice(0, 2)).toMatchObject([{ row: { amount: -5 } }, { row: { amount: 9 } }]);
    const known = rememberForms(first.statement, first.mapping);
    const next = await read(`${header}2026-04-05,Cafe,${out},5\n2026-04-07,Post,${other},1\n`, known);
    const isLeftToPerson = findDoubtfulAmount(next.statement, next.mapping) !== undefined && !next.mapping.unsigned;
    expect(isLeftToPerson).toBe(isAsked);
    expect(next.readable[0]).toMatchObject({ row: { amount } });
  });

  const table = 'Date;Text;Amount\n2026-03-05;Rent;-50,00\n';
  it.each([
    {
      form: 'a column',
      file: 'IBAN;Date;Amount\nNL77RABO0311467415;2026-03-05;-50,00\nNL55RABO0311467999;2026-03-05;50,00\nEnd of file\n',
      accounts: ['NL77RABO0311467415', 'NL55RABO0311467999'],
    },
    {
      form: 'titles',
      file: `Sales Main;March\nBalance;9,00\n${table}Balance;4,00\n\nSales Savings;March\n${table}`,
      accounts: ['Sales Main March', 'Sales Savings March'],
    },
    { form: 'one title on each page', file: `Main\nPage 1\n${table}Main\nPage 2\n${table}`, accounts: ['Main'] },
  ])('tells several accounts in a file apart by $form', async ({ file, accounts }) => {
    const { statement } = await read(file);
    expect(listOwnAccounts(statement)).toEqual(accounts);
    const count = accounts.length === 1 ? 2 : 1;
    for (const account of accounts) expect(selectAccount(statement, account).rows).toHaveLength(count);
  });

  it('loses no payment to a quotation mark that is part of a name', async () => {
    const { readable } = await read(
      'Date;Name;Amount\n2026-03-05;"Nord" GmbH;-5\n2026-03-06;"Süd; West";-6\n2026-03-07;"Ost;-7\n"2026-03-08";"Haus "Nord"; Süd";"-8"\n',
    );
    expect(readable.map(({ row, counterpartyName }) => [counterpartyName, row.amount])).toEqual([
      ['"Nord" GmbH', -5],
      ['Süd; West', -6],
      ['"Ost', -7],
      ['Haus "Nord"; Süd', -8],
    ]);
  });

  it('refuses a spreadsheet, and finds nothing in an empty file', async () => {
    await expect(readStatement(new Blob(['PK\u0003\u0004\u0014\0\0\0']))).rejects.toThrow('no text');
    expect(await readStatement(new Blob(['\n\n']))).toMatchObject({ headers: [], rows: [] });
  });
});
