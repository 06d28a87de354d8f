import type { CsvMapping } from '#main/data/shared/bank-account.ts';

/** Of each field the header of its column; empty without one. */
export interface ColumnMapping extends Pick<CsvMapping, 'date' | 'amount' | 'description' | 'counterpartyName'> {
  moneyIn?: CsvMapping['moneyIn'];
  dateOrder?: CsvMapping['dateOrder'];
  unsigned?: CsvMapping['unsigned'];
}
export const transactionFields = ['date', 'amount', 'description', 'counterpartyName'] as const;
export type TransactionField = (typeof transactionFields)[number];

export const haveSameColumns = (a: ColumnMapping, b: ColumnMapping): boolean =>
  [...transactionFields, 'moneyIn' as const].every((field) => a[field] === b[field]);

/** Only what differs is written: every member has the account's columns. */
export function storeMapping(stored: CsvMapping, mapping: Partial<ColumnMapping>): void {
  for (const [key, value] of Object.entries(mapping)) {
    const field = key as keyof ColumnMapping;
    if (stored[field] === value) continue;
    if (value === undefined) stored.$jazz.delete(field as 'moneyIn' | 'dateOrder' | 'unsigned');
    else stored.$jazz.set(field, value);
  }
}
