import { readAmount } from '#renderer/transactions/read-amount.ts';
import type { StatementRow } from '#renderer/transactions/read-statement.ts';

const areNear = (a: number, b: number) => Math.abs(a - b) < 0.005;

/** How many of the amounts change the balance in a column as they say, in a file that begins with the oldest or the newest. */
export function countFollowing(
  rows: readonly StatementRow[],
  balanceColumn: number,
  readValue: (row: StatementRow) => number,
): number {
  const steps = rows.map((row) => ({
    balance: readAmount(row.cells[balanceColumn] ?? '')?.value,
    value: readValue(row),
  }));
  const count = (isExplained: (change: number, before: number, after: number) => boolean) =>
    steps.filter((after, index) => {
      const before = steps[index - 1];
      if (before?.balance === undefined || after.balance === undefined) return false;
      return isExplained(after.balance - before.balance, before.value, after.value);
    }).length;
  return Math.max(
    count((change, _, after) => after !== 0 && areNear(change, after)),
    count((change, before) => before !== 0 && areNear(change, -before)),
  );
}
