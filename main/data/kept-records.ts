import { loadInBatches } from '#main/data/load-in-batches.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';

/** How the framework counts what has been done to a record. */
interface History {
  readonly totalValidTransactions: number;
  readonly version: number;
}

interface Schema<Value> {
  load(id: string, options: { loadAs: MainProcessAccount; skipRetry: true }): Promise<Value>;
}

interface Kept<Description> extends History {
  readonly history: History;
  readonly description: Description;
}

const isUnchanged = ({ history, totalValidTransactions, version }: Kept<unknown>) =>
  history.totalValidTransactions === totalValidTransactions && history.version === version;

/**
 * What was made of records, kept until they change: to load ten thousand that are there already takes a second each
 * time. A record that has loaded once gets its changes by itself.
 */
export class KeptRecords<Value extends { readonly $isLoaded: boolean; readonly $jazz: object }, Description> {
  private readonly accounts = new WeakMap<MainProcessAccount, Map<string, Kept<Description>>>();
  private readonly schema: Schema<Value>;
  private readonly describe: (id: string, value: Value) => Description;

  /** `describe` also gets what could not be loaded. That is tried again each time. */
  constructor(schema: Schema<Value>, describe: (id: string, value: Value) => Description) {
    this.schema = schema;
    this.describe = describe;
  }

  /** In the order of the ids. */
  async load(ids: readonly string[], account: MainProcessAccount): Promise<Description[]> {
    const kept = this.accounts.get(account) ?? new Map<string, Kept<Description>>();
    this.accounts.set(account, kept);
    const descriptions = new Map<string, Description>();
    for (const id of ids) {
      const entry = kept.get(id);
      if (entry && isUnchanged(entry)) descriptions.set(id, entry.description);
    }
    await loadInBatches(
      ids.filter((id) => !descriptions.has(id)),
      async (id) => {
        const value = await this.schema.load(id, { loadAs: account, skipRetry: true });
        const description = this.describe(id, value);
        descriptions.set(id, description);
        if (!value.$isLoaded) return;
        const { raw: history } = value.$jazz as { readonly raw: History };
        const { totalValidTransactions, version } = history;
        kept.set(id, { history, totalValidTransactions, version, description });
      },
    );
    return ids.map((id) => descriptions.get(id) as Description);
  }
  /** Many may name the same record, or none. */
  async loadNamed(ids: readonly (string | undefined)[], account: MainProcessAccount) {
    const distinct = [...new Set(ids)].filter((id) => id !== undefined);
    const loaded = await this.load(distinct, account);
    const byId = new Map<string | undefined, Description | undefined>(distinct.map((id, index) => [id, loaded[index]]));
    return ids.map((id) => byId.get(id));
  }
}
