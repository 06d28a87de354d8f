import { AppAccount } from '#main/data/shared/account.ts';
import { BankAccount, BankTransaction } from '#main/data/shared/bank-account.ts';
import { createOnce } from '#main/data/shared/create-once.ts';
import { isoDay } from '#main/data/shared/document-day.ts';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { finishBeforeQuitting } from '#renderer/data/finish-before-quitting.ts';
import { loadPaced } from '#renderer/data/load-paced.ts';
import { beginChange, endChange, type takeCutOffChanges } from '#renderer/data/resumable-changes.ts';
import { nextTask } from '#renderer/kit/wait.ts';
import { findKnownPayments, type NewPayment, type StoredPayment } from '#renderer/transactions/find-known-payments.ts';
import type { ReadRow, WrittenRow } from '#renderer/transactions/read-payments.ts';
import { listDistinctIds } from '#renderer/transactions/use-transactions.ts';

const rowsAtOnce = 200;

/** The server takes no change of more than a megabyte, which is about 6,000 of them. */
const addedAtOnce = 2000;

interface ImportResult {
  addedCount: number;
  /** Of those that the account had otherwise, such as with the month in place of the day, or without a purpose. */
  correctedCount: number;
}

/** Adds the rows that the account does not have yet; fails when it can't tell. The next start ends what a kill cuts off. */
export async function importStatement(bankAccountId: string, rows: readonly ReadRow[]): Promise<ImportResult> {
  const accountID = AppAccount.getMe().$jazz.id;
  const statement = { id: crypto.randomUUID(), accountID, bankAccountId, payments: [...rows] };
  await beginChange(statement);
  return finishStatement(statement);
}

type BegunStatement = Awaited<ReturnType<typeof takeCutOffChanges<'payments'>>>[number];

export async function finishStatement({ id, bankAccountId, payments }: BegunStatement): Promise<ImportResult> {
  try {
    return await importTransactions(bankAccountId, payments);
  } finally {
    // Whoever asked hears of a failure and can ask again.
    void finishBeforeQuitting(endChange(id));
  }
}

async function importTransactions(accountId: string, rows: readonly ReadRow[]): Promise<ImportResult> {
  const account = await BankAccount.load(accountId, { resolve: { transactions: true } });
  if (!account.$isLoaded) throw new Error('The bank account is missing');
  if (!mayChange(account)) throw new Error('The bank account may only be read');
  const ids = listDistinctIds(account.transactions);
  const stored = await loadTransactions(ids);
  const payments = await describePayments(rows);
  const known = findKnownPayments(stored, payments);
  const takenIds = new Set(ids);
  const isTaken = (id: string) => takenIds.has(id) || !takenIds.add(id);
  const { owner } = account.$jazz;
  const added: BankTransaction[] = [];
  let correctedCount = 0;
  for (let start = 0; start < payments.length; start += rowsAtOnce) {
    const created = payments.slice(start, start + rowsAtOnce).map(async (payment) => {
      const same = known.get(payment)?.transaction;
      if (same) {
        if (correctTransaction(same, payment)) correctedCount++;
        return [];
      }
      const { uid, amount, row } = payment;
      const { date, description, counterpartyName } = row;
      const fields = { uid, date, amount, description, counterpartyName, bankAccount: account };
      // Members who import the same statement at the same moment have each payment once.
      const create = (options: Parameters<typeof BankTransaction.create>[1]) => BankTransaction.create(fields, options);
      const transaction = await createOnce(BankTransaction, { owner, unique: { accountId, uid }, isTaken, create });
      // One that was deleted comes back as it was.
      correctTransaction(transaction, payment);
      return [transaction];
    });
    added.push(...(await Promise.all(created)).flat());
    await nextTask();
  }
  for (let start = 0; start < added.length; start += addedAtOnce) {
    account.transactions.$jazz.push(...added.slice(start, start + addedAtOnce));
  }
  return { addedCount: added.length, correctedCount };
}

interface ImportedPayment extends NewPayment {
  row: Required<Pick<ReadRow, 'date' | 'description' | 'counterpartyName'>>;
}

async function describePayments(rows: readonly ReadRow[]): Promise<ImportedPayment[]> {
  const payments: ImportedPayment[] = [];
  for (let start = 0; start < rows.length; start += rowsAtOnce) {
    const described = rows.slice(start, start + rowsAtOnce).map(async (readRow): Promise<ImportedPayment> => {
      const { date, row, former } = readRow;
      // What an earlier version has begun has only the texts of the columns.
      const { description = row.description ?? '', counterpartyName = row.counterpartyName ?? '' } = readRow;
      return {
        uid: await transactionUidHash(readRow),
        formerUid: former && (await transactionUidHash(former)),
        day: isoDay(date),
        amount: row.amount,
        texts: [description, counterpartyName],
        row: { date, description, counterpartyName },
      };
    });
    payments.push(...(await Promise.all(described)));
  }
  return payments;
}

/** Somebody may import a statement once more because its days, signs or texts were read wrongly. */
function correctTransaction({ $jazz, ...stored }: BankTransaction, payment: ImportedPayment): boolean {
  const { uid, formerUid, day, amount, row } = payment;
  // Members with earlier versions know payments by nothing else, and read the next statement by the same new columns.
  if (stored.uid === formerUid && formerUid !== uid) $jazz.set('uid', uid);
  const changes = {
    ...((!stored.date || isoDay(stored.date) !== day) && { date: row.date }),
    ...(stored.amount !== amount && { amount }),
    ...(row.description && stored.description !== row.description && { description: row.description }),
    ...(row.counterpartyName &&
      stored.counterpartyName !== row.counterpartyName && { counterpartyName: row.counterpartyName }),
  };
  $jazz.applyDiff(changes);
  return Object.keys(changes).length > 0;
}

async function loadTransactions(ids: readonly string[]) {
  const transactions: (StoredPayment & { transaction: BankTransaction })[] = [];
  const load = async (id: string) => {
    const transaction = await BankTransaction.load(id);
    if (!transaction.$isLoaded) return;
    const { uid, date, amount, description, counterpartyName } = transaction;
    // What another program has left out is no day and no amount of any payment.
    const known = { day: date ? isoDay(date) : '', amount: amount ?? Number.NaN };
    transactions.push({ transaction, uid, ...known, texts: [description, counterpartyName] });
  };
  await loadPaced(ids, load, { atOnce: 50, onTheirWay: 500 }, new AbortController().signal);
  const missingCount = ids.length - transactions.length;
  // Without them, rows would be imported a second time.
  if (missingCount > 0) throw new Error(`${missingCount} transactions of the account could not be loaded`);
  return transactions;
}

/**
 * Known to every installation: members compare the rows that they import with those that others have stored. So it is
 * made of the texts of the file, and of the amount as the first versions read it.
 */
async function transactionUidHash({ row, writtenAmount: amount }: WrittenRow): Promise<string> {
  const text = JSON.stringify({ ...row, amount });
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return new Uint8Array(hash).toHex();
}
