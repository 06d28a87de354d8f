import { co, z } from 'jazz-tools';
import { Document } from '#main/data/shared/document.ts';
import { mayMigrate } from '#main/data/shared/record-defaults.ts';

export const BankTransaction = co.map({
  /** Fingerprint of the imported row, so that the same row is imported once. */
  uid: z.string(),
  date: z.date().optional(),
  amount: z.number().optional(),
  description: z.string(),
  counterpartyName: z.string(),
  /** The user keeps the transaction out of matching. */
  exclude: z.boolean().optional(),
  get bankAccount(): typeof BankAccount {
    return BankAccount;
  },
});
export type BankTransaction = co.loaded<typeof BankTransaction>;

export const BankTransactionList = co.list(BankTransaction);
export type BankTransactionList = co.loaded<typeof BankTransactionList>;

export const MatchedDocument = co.map({ transaction: BankTransaction, document: Document });
export type MatchedDocument = co.loaded<typeof MatchedDocument>;

export const MatchedDocumentList = co.list(MatchedDocument);
export type MatchedDocumentList = co.loaded<typeof MatchedDocumentList>;

/** Headers of the CSV columns last used to import into an account; empty where none is chosen. */
export const CsvMapping = co.map({
  date: z.string(),
  amount: z.string(),
  description: z.string(),
  counterpartyName: z.string(),
  /** Where the bank has a column of its own for money that comes in. `amount` is then that of what is paid out. */
  moneyIn: z.string().optional(),
  /** Whether "05/03/2026" is in March or in May. */
  dateOrder: z.enum(['day-first', 'month-first']).optional(),
  /** Whether a number in the column `amount` came in, as banks write it, or went out, as many card issuers do. */
  unsigned: z.enum(['in', 'out']).optional(),
});
export type CsvMapping = co.loaded<typeof CsvMapping>;

export const BankAccount = co
  .map({
    name: z.string(),
    transactions: BankTransactionList,
    currency: z.string(),
    matchedDocuments: MatchedDocumentList,
    csvMapping: CsvMapping.optional(),
  })
  .withMigration((account) => {
    if (!mayMigrate(account) || account.$jazz.has('csvMapping')) return;
    const noColumns = { date: '', amount: '', description: '', counterpartyName: '' };
    account.$jazz.set('csvMapping', CsvMapping.create(noColumns, account.$jazz.owner));
  });
export type BankAccount = co.loaded<typeof BankAccount>;

export const BankAccountList = co.list(BankAccount);
export type BankAccountList = co.loaded<typeof BankAccountList>;
