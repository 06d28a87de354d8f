import { AppAccount } from '#main/data/shared/account.ts';
import { BankAccount, BankTransaction } from '#main/data/shared/bank-account.ts';
import { createOnce } from '#main/data/shared/create-once.ts';
import { isoDay } from '#main/data/shared/document-day.ts';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { finishBeforeQuitting } from '#renderer/data/begun-changes.ts';
import { beginChange, endChange, type takeCutOffChanges } from '#renderer/data/cut-off-changes.ts';
import { loadPaced } from '#renderer/data/load-paced.ts';
import { nextTask } from '#renderer/kit/wait.ts';
import type { ReadRow } from '#renderer/transactions/read-payments.ts';
import { listDistinctIds } from '#renderer/transactions/use-transactions.ts';

const rowsAtOnce = 200;

/** The server takes no change of more than a megabyte, which is about 6,000 of them. */
const addedAtOnce = 2000;

interface ImportResult {
  addedCount: number;
  /** Of those that the account had with another day or amount, such as with the month in place of the day. */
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
  const stored = await loadByUid(ids);
  const takenIds = new Set(ids);
  const isTaken = (id: string) => takenIds.has(id) || !takenIds.add(id);
  const { owner } = account.$jazz;
  const added: BankTransaction[] = [];
  let correctedCount = 0;
  for (let start = 0; start < rows.length; start += rowsAtOnce) {
    const created = rows.slice(start, start + rowsAtOnce).map(async (readRow) => {
      const uid = await transactionUidHash(readRow);
      const { date, row } = readRow;
      const { amount, description = '', counterpartyName = '' } = row;
      // Somebody may pay the same amount twice a day: the file's rows are counted against the stored ones.
      const known = stored.get(uid) ?? [];
      const [same] = known.splice(
        Math.max(
          known.findIndex((transaction) => transaction.amount === amount),
          0,
        ),
        1,
      );
      if (same) {
        if (correctTransaction(same, readRow)) correctedCount++;
        return [];
      }
      const fields = { uid, date, amount, description, counterpartyName, bankAccount: account };
      // Members who import the same statement at the same moment have each payment once.
      const create = (options: Parameters<typeof BankTransaction.create>[1]) => BankTransaction.create(fields, options);
      const transaction = await createOnce(BankTransaction, { owner, unique: { accountId, uid }, isTaken, create });
      // One that was deleted comes back as it was.
      correctTransaction(transaction, readRow);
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

/** Somebody may import a statement once more because its days or signs were read wrongly. */
function correctTransaction({ $jazz, date, amount }: BankTransaction, { date: day, row }: ReadRow): boolean {
  const isOtherDay = !date || isoDay(date) !== isoDay(day);
  if (isOtherDay) $jazz.set('date', day);
  if (amount !== row.amount) $jazz.set('amount', row.amount);
  return isOtherDay || amount !== row.amount;
}

async function loadByUid(ids: readonly string[]): Promise<Map<string, BankTransaction[]>> {
  const transactions: BankTransaction[] = [];
  const load = async (id: string) => {
    const transaction = await BankTransaction.load(id);
    if (transaction.$isLoaded) transactions.push(transaction);
  };
  await loadPaced(ids, load, { atOnce: 50, onTheirWay: 500 }, new AbortController().signal);
  const missingCount = ids.length - transactions.length;
  // Without them, rows would be imported a second time.
  if (missingCount > 0) throw new Error(`${missingCount} transactions of the account could not be loaded`);
  return Map.groupBy(transactions, ({ uid }) => uid);
}

/**
 * Known to every installation: members compare the rows that they import with those that others have stored. So it is
 * made of the texts of the file, and of the amount as the first versions read it.
 */
async function transactionUidHash({ row, writtenAmount: amount }: ReadRow): Promise<string> {
  const text = JSON.stringify({ ...row, amount });
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return new Uint8Array(hash).toHex();
}
