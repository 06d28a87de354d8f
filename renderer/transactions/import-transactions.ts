import { BankAccount, BankTransaction } from '#main/data/shared/bank-account.ts';
import { createOnce } from '#main/data/shared/create-once.ts';
import { loadPaced } from '#renderer/data/load-paced.ts';
import { nextTask } from '#renderer/kit/wait.ts';
import type { MappedTransactionRow, ReadRow } from '#renderer/transactions/read-statement.ts';
import { listDistinctIds } from '#renderer/transactions/use-transactions.ts';

const rowsAtOnce = 200;

/** The server takes no change of more than a megabyte, which is about 6,000 of them. */
const addedAtOnce = 2000;

/** Adds the rows that the account does not have yet and gives their number; fails when it can't tell. */
export async function importTransactions(accountId: string, rows: readonly ReadRow[]): Promise<number> {
  const account = await BankAccount.load(accountId, { resolve: { transactions: true } });
  if (!account.$isLoaded) throw new Error('The bank account is missing');
  // Somebody may pay the same amount twice a day: the file's rows are counted against the stored ones.
  const ids = listDistinctIds(account.transactions);
  const stored = await countUids(ids);
  const takenIds = new Set(ids);
  const isTaken = (id: string) => takenIds.has(id) || !takenIds.add(id);
  const { owner } = account.$jazz;
  const added: BankTransaction[] = [];
  for (let start = 0; start < rows.length; start += rowsAtOnce) {
    const created = rows.slice(start, start + rowsAtOnce).map(async ({ row, date }) => {
      const uid = await transactionUidHash(row);
      const known = stored.get(uid) ?? 0;
      if (known > 0) {
        stored.set(uid, known - 1);
        return [];
      }
      const { amount, description = '', counterpartyName = '' } = row;
      const fields = { uid, date, amount, description, counterpartyName, bankAccount: account };
      // Members who import the same statement at the same moment have each payment once.
      const create = (options: Parameters<typeof BankTransaction.create>[1]) => BankTransaction.create(fields, options);
      return [await createOnce(BankTransaction, { owner, unique: { accountId, uid }, isTaken, create })];
    });
    added.push(...(await Promise.all(created)).flat());
    await nextTask();
  }
  for (let start = 0; start < added.length; start += addedAtOnce) {
    account.transactions.$jazz.push(...added.slice(start, start + addedAtOnce));
  }
  return added.length;
}

async function countUids(ids: readonly string[]): Promise<Map<string, number>> {
  const counts = new Map<string, number>();
  let missing = ids.length;
  const load = async (id: string) => {
    const transaction = await BankTransaction.load(id);
    if (!transaction.$isLoaded) return;
    counts.set(transaction.uid, (counts.get(transaction.uid) ?? 0) + 1);
    missing--;
  };
  await loadPaced(ids, load, { atOnce: 50, onTheirWay: 500 }, new AbortController().signal);
  // Without them, rows would be imported a second time.
  if (missing > 0) throw new Error(`${missing} transactions of the account could not be loaded`);
  return counts;
}

/** Known to every installation: members compare the rows that they import with those that others have stored. */
async function transactionUidHash(row: MappedTransactionRow): Promise<string> {
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(JSON.stringify(row)));
  return new Uint8Array(hash).toHex();
}
