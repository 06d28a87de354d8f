import type { ColumnMapping } from '#renderer/transactions/column-mapping.ts';
import { describeColumns, isAccountNumber } from '#renderer/transactions/describe-columns.ts';
import { createOtherCheck } from '#renderer/transactions/find-other-rows.ts';
import { createCurrencyReader } from '#renderer/transactions/payment-currency.ts';
import { readDirection, readMark } from '#renderer/transactions/payment-direction.ts';
import { findDecimalMark, readAmount, type StatementAmount } from '#renderer/transactions/read-amount.ts';
import type { Statement, StatementRow } from '#renderer/transactions/read-statement.ts';
import { countFollowing } from '#renderer/transactions/running-balance.ts';

interface PaymentAmounts {
  readRowAmount: (row: StatementRow) => StatementAmount | undefined;
  /** The currency of a row's amount, where the file tells. */
  readCurrency: (row: StatementRow) => string | undefined;
  /** A payment of which only a person can tell whether it went out or came in. */
  findDoubtful: () => StatementRow | undefined;
  /** What amounts without a sign are here, and so in the bank's next statement, which may hold nothing that tells. */
  unsigned?: ColumnMapping['unsigned'];
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** Banks sign what is paid out with a minus, or by its column, or by a mark in another column. Card issuers don't. */
export function createAmountReader(statement: Statement, mapping: ColumnMapping): PaymentAmounts {
  const { headers, rows } = statement;
  const column = mapping.amount ? headers.indexOf(mapping.amount) : -1;
  const columnIn = mapping.moneyIn ? headers.indexOf(mapping.moneyIn) : -1;
  // Exchange rates have more decimals anyway.
  const moneyColumns = describeColumns(statement).filter(
    ({ at, name }) => [column, columnIn].includes(at) || isBalance.test(name),
  );
  const decimalMark = findDecimalMark(moneyColumns.flatMap(({ texts }) => texts));
  // Some banks divide "-45,20" by the comma as well: then there is more than the header names.
  const isWhole = ({ cells }: StatementRow) => !cells.slice(headers.length).some(Boolean);
  const read = (row: StatementRow, at = column) =>
    isWhole(row) ? readAmount(row.cells[at] ?? '', decimalMark) : undefined;
  const currencies = [mapping.amount, mapping.moneyIn ?? ''].map((header) => createCurrencyReader(statement, header));
  const readCurrency = (row: StatementRow) =>
    currencies[columnIn !== -1 && !read(row)?.value && read(row, columnIn)?.value ? 1 : 0]?.(row);
  const isOther = createOtherCheck(statement, mapping);
  const sample = rows.slice(0, 200).filter((row) => !isOther(row));
  /** Where most have a minus, one without it is money that went the other way. */
  const isMostlyNegative = (at: number) => sum(sample.map((row) => Math.sign(read(row, at)?.value ?? 0))) < 0;

  const direction = statement.hasHeader ? readDirection(mapping.amount) : undefined;
  if (columnIn !== -1 || direction !== undefined) {
    // Without names, the columns may as well stand the other way round.
    const isUnnamed = columnIn !== -1 && direction === undefined;
    const turn = isUnnamed && mapping.unsigned === 'in' ? -1 : 1;
    const factor = isMostlyNegative(column) === (columnIn !== -1 || direction === -1) ? 1 : -1;
    const factorIn = isMostlyNegative(columnIn) ? -1 : 1;
    const readRowAmount = (row: StatementRow) => {
      const [paid, received] = [read(row), read(row, columnIn)];
      const written = (paid?.value ? paid : (received ?? paid))?.written;
      // A payment goes one way: what fills both columns is a sum.
      if (written === undefined || (paid?.value && received?.value)) return undefined;
      return { value: turn * (factor * (paid?.value ?? 0) + factorIn * (received?.value ?? 0)), written };
    };
    const findDoubtfulPair = () => {
      const amounts = listAmounts(sample, readRowAmount);
      return areBacked(statement, amounts) ? undefined : amounts.find(({ row }) => read(row)?.value)?.row;
    };
    return { readCurrency, readRowAmount, findDoubtful: isUnnamed ? findDoubtfulPair : () => undefined };
  }

  const loneMark = findLoneMark(statement, column, sample, read);
  const findMark = loneMark?.findMark ?? createMarkReader(statement, sample, read);
  if (findMark) {
    return {
      readCurrency,
      findDoubtful: () => undefined,
      unsigned: loneMark?.unsigned,
      readRowAmount(row) {
        const [amount, mark] = [read(row), findMark(row)];
        return amount && mark && { ...amount, value: mark * Math.abs(amount.value) };
      },
    };
  }
  const factor = mapping.unsigned === 'out' ? -1 : 1;
  return {
    readCurrency,
    readRowAmount(row) {
      const amount = read(row);
      return amount && { ...amount, value: factor * amount.value };
    },
    findDoubtful: () => findDoubtful(statement, sample, read),
    unsigned: mapping.unsigned ?? 'in',
  };
}

type Read = (row: StatementRow) => StatementAmount | undefined;
type MarkReader = (row: StatementRow) => -1 | 1 | undefined;

/** Some card issuers write "CR" beside or after what was paid back, and nothing beside the rest. */
function findLoneMark(statement: Statement, amountColumn: number, sample: readonly StatementRow[], read: Read) {
  const marks = describeColumns(statement).filter(({ at, content }) => at === amountColumn || content === 'marks');
  const findMark: MarkReader = ({ cells }) =>
    marks.map(({ at }) => readMark(/(?<!\p{L})[cd]r(?=\.?$)/iu.exec(cells[at] ?? '')?.[0] ?? '')).find(Boolean);
  const [only, ...others] = new Set(sample.map(findMark).filter((mark) => mark !== undefined));
  const unmarked = listAmounts(sample, read).filter(({ row }) => !findMark(row));
  if (!only || others.length > 0 || unmarked.length === 0 || unmarked.some(({ value }) => value < 0)) return undefined;
  const [unsigned, opposite] = only === 1 ? (['out', -1] as const) : (['in', 1] as const);
  return { unsigned, findMark: ((row) => findMark(row) ?? opposite) satisfies MarkReader };
}

/**
 * By the column that says of the amounts whether they were paid or received, unless they tell it themselves. Some banks have
 * a third word there, such as "Fee": then nobody knows.
 */
function createMarkReader(statement: Statement, sample: readonly StatementRow[], read: Read): MarkReader | undefined {
  const columns = describeColumns(statement).filter(({ name }) => !/status|state/.test(name));
  const marks = columns.find(({ at, content }) => {
    const signs = sample.flatMap((row) => {
      const [mark, value] = [readMark(row.cells[at] ?? ''), read(row)?.value];
      return value ? [{ mark, value }] : [];
    });
    const count = (isCounted: (sign: (typeof signs)[number]) => boolean) => signs.filter(isCounted).length;
    const [out, into] = [count(({ mark }) => mark === -1), count(({ mark }) => mark === 1)];
    if (out + into <= signs.length / 2) return false;
    if (!signs.some(({ value }) => value < 0)) return content === 'marks' || (out > 0 && into > 0);
    return content === 'marks' && count(({ mark, value }) => mark === Math.sign(value)) < signs.length / 2;
  });
  return marks && (({ cells }) => readMark(cells[marks.at] ?? ''));
}

interface Signed {
  row: StatementRow;
  value: number;
}

const listAmounts = (sample: readonly StatementRow[], read: Read): Signed[] =>
  sample.flatMap((row) => {
    const value = read(row)?.value;
    return value ? [{ row, value }] : [];
  });

/** Whether what the bank calls each payment agrees with its sign: nothing for those of which it says neither. */
const listSaid = (amounts: readonly Signed[]) =>
  amounts.flatMap(({ row, value }) => {
    const direction = readDirection(row.cells.join(' '));
    return direction === undefined ? [] : direction === Math.sign(value);
  });

/** Words or the balance speak for the signs. */
function areBacked(statement: Statement, amounts: readonly Signed[]): boolean {
  if (listSaid(amounts).filter(Boolean).length > amounts.length / 2) return true;
  const values = new Map(amounts.map(({ row, value }) => [row, value]));
  const follows = describeColumns(statement)
    .filter(({ content }) => content === 'amounts')
    .some(({ at }) => countFollowing([...values.keys()], at, (row) => values.get(row) ?? 0) > (values.size - 1) * 0.6);
  // What is owed on a card rises with each amount as well: only where something went out, the balance tells.
  return follows && amounts.some(({ value }) => value < 0);
}

/**
 * Card issuers list what was bought without a minus, and what was paid back to them with one. So it may be where most
 * amounts have none, or where words speak against the signs, unless something tells that it is no card.
 */
function findDoubtful(statement: Statement, sample: readonly StatementRow[], read: Read): StatementRow | undefined {
  const amounts = listAmounts(sample, read);
  const positive = amounts.filter(({ value }) => value > 0);
  const said = listSaid(amounts);
  const isLikely = positive.length > amounts.length / 2 || said.filter(Boolean).length < said.length / 2;
  // Cards pay to no accounts.
  const hasAccounts = describeColumns(statement).some(({ texts }) => new Set(texts.filter(isAccountNumber)).size > 1);
  return isLikely && !hasAccounts && !areBacked(statement, amounts) ? positive[0]?.row : undefined;
}

const isBalance = /balance|saldo|solde|stand|zustatek|egyenleg|disponib/;
