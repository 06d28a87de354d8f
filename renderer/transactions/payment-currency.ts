import { describeColumns, findCurrencyColumn } from '#renderer/transactions/describe-columns.ts';
import { findCurrency } from '#renderer/transactions/read-amount.ts';
import type { Statement, StatementRow } from '#renderer/transactions/read-statement.ts';

/** In which currency the amounts of a column are: its header, the cell itself or a column beside it may tell. */
export function createCurrencyReader(statement: Statement, header: string): (row: StatementRow) => string | undefined {
  const columns = describeColumns(statement);
  const column = columns.find((other) => other.header === header);
  if (!column) return () => undefined;
  const ofAll = statement.hasHeader ? findCurrency(header) : undefined;
  if (ofAll) return () => ofAll;
  const beside = findCurrencyColumn(column, columns)?.at;
  return ({ cells }) =>
    findCurrency(cells[column.at] ?? '') ??
    (beside === undefined ? undefined : findCurrency((cells[beside] ?? '').toUpperCase()));
}
