import { describeColumns, isAccountNumber } from '#renderer/transactions/describe-columns.ts';
import { isAmountText } from '#renderer/transactions/read-amount.ts';
import { hasDateAndAmount, type Statement, type StatementRow } from '#renderer/transactions/read-statement.ts';

/** Of each payment the account on which it was booked, where the file may hold several. */
function findOwnAccounts(statement: Statement): ReadonlyMap<StatementRow, string> {
  const { rows, above } = statement;
  const column = findAccountColumn(statement);
  if (column !== -1) {
    const booked = rows.map((row) => [row, row.cells[column] ?? ''] as const);
    return new Map(booked.filter(([, account]) => isAccountNumber(account)));
  }

  // Or each account has a table of its own below a title, such as "Transactions of Savings". Copies of paper repeat the
  // header on each page.
  const first = above.findLast(isTitle);
  const titles = new Set(rows.filter((row) => first && getFirstWord(row) === getFirstWord(first) && isTitle(row)));
  if (!first || titles.size === 0) return new Map();
  const accounts = new Map<StatementRow, string>();
  let title = first;
  for (const row of rows) {
    if (titles.has(row)) title = row;
    else if (hasDateAndAmount(row)) accounts.set(row, title.cells.filter(Boolean).join(' '));
  }
  return accounts;
}

const isTitle = ({ cells }: StatementRow) =>
  cells[0] !== '' && !cells.some((cell) => isAmountText(cell) || /\b(?:seite|page|p[aá]gina)\b/i.test(cell));

const getFirstWord = ({ cells }: StatementRow) => cells[0]?.split(' ')[0];

/** Where each payment begins with its own account. The other side's stands behind the day, and cards have none. */
function findAccountColumn(statement: Statement): number {
  const columns = describeColumns(statement);
  const firstDay = columns.findIndex(({ content }) => content === 'dates');
  return columns
    .slice(0, firstDay)
    .findIndex(({ texts }) => texts.length > 0 && texts.every((text) => isAccountNumber(text)));
}

/** Some banks put all accounts of a person into one file, with each transfer between them twice. */
export const listOwnAccounts = (statement: Statement): readonly string[] => [
  ...new Set(findOwnAccounts(statement).values()),
];

export function selectAccount(statement: Statement, account: string): Statement {
  const accounts = findOwnAccounts(statement);
  return { ...statement, rows: statement.rows.filter((row) => accounts.get(row) === account) };
}
