import { describeColumns, isAccountNumber } from '#renderer/transactions/describe-columns.ts';
import { hasDateAndAmount, type Statement } from '#renderer/transactions/read-statement.ts';

/** Where each payment begins with the account that it was booked on. The other side's stands behind the day, and cards have none. */
const findAccountColumn = (statement: Statement): number => {
  const columns = describeColumns(statement);
  const beforeDay = columns.slice(
    0,
    columns.findIndex(({ content }) => content === 'dates'),
  );
  return beforeDay.findIndex(({ texts }) => texts.length > 0 && texts.every(isAccountNumber));
};

/** Some banks put all accounts of a person into one file, with each transfer between them twice. */
export function listOwnAccounts(statement: Statement): readonly string[] {
  const column = findAccountColumn(statement);
  const payments = column === -1 ? [] : statement.rows.filter(hasDateAndAmount);
  return [...new Set(payments.map(({ cells }) => cells[column] ?? ''))].filter(isAccountNumber);
}

export function selectAccount(statement: Statement, account: string): Statement {
  const column = findAccountColumn(statement);
  return { ...statement, rows: statement.rows.filter(({ cells }) => cells[column] === account) };
}
