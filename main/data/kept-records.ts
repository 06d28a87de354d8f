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

/** Of one account. */
class Memory<Description> {
  readonly kept = new Map<string, Kept<Description>>();
  /** Two callers who need the same thousands wait for the same ones. */
  readonly loading = new Map<string, Promise<Description>>();

  find(id: string): Kept<Description> | undefined {
    const entry = this.kept.get(id);
    return entry && isUnchanged(entry) ? entry : undefined;
  }
}

/**
 * What was made of records, kept until they change: to load ten thousand that are there already takes a second each
 * time. A record that has loaded once gets its changes by itself.
 */
export class KeptRecords<Value extends { readonly $isLoaded: boolean; readonly $jazz: object }, Description> {
  private readonly memories = new WeakMap<MainProcessAccount, Memory<Description>>();
  private readonly schema: Schema<Value>;
  private readonly describe: (id: string, value: Value) => Description;

  /** `describe` also gets what could not be loaded. That is tried again each time. */
  constructor(schema: Schema<Value>, describe: (id: string, value: Value) => Description) {
    this.schema = schema;
    this.describe = describe;
  }

  /** In the order of the ids. */
  async load(ids: readonly string[], account: MainProcessAccount): Promise<Description[]> {
    const memory = this.memories.get(account) ?? new Memory<Description>();
    this.memories.set(account, memory);
    const known = ids.map((id) => memory.find(id));
    const missing = ids.filter((_id, index) => !known[index]);
    const loaded = new Map(
      await loadInBatches(missing, async (id) => [id, await this.loadOnce(id, account, memory)] as const),
    );
    return ids.map((id, index) => known[index]?.description ?? (loaded.get(id) as Description));
  }

  /** Many may name the same record, or none. */
  async loadNamed(ids: readonly (string | undefined)[], account: MainProcessAccount) {
    const distinct = [...new Set(ids)].filter((id) => id !== undefined);
    const loaded = await this.load(distinct, account);
    const byId = new Map<string | undefined, Description | undefined>(distinct.map((id, index) => [id, loaded[index]]));
    return ids.map((id) => byId.get(id));
  }

  private loadOnce(id: string, account: MainProcessAccount, memory: Memory<Description>): Promise<Description> {
    const known = memory.find(id);
    if (known) return Promise.resolve(known.description);
    const { loading } = memory;
    const work = loading.get(id) ?? this.loadNow(id, account, memory).finally(() => loading.delete(id));
    loading.set(id, work);
    return work;
  }

  private async loadNow(id: string, account: MainProcessAccount, { kept }: Memory<Description>): Promise<Description> {
    const value = await this.schema.load(id, { loadAs: account, skipRetry: true });
    const description = this.describe(id, value);
    if (value.$isLoaded) {
      const { raw: history } = value.$jazz as { readonly raw: History };
      const { totalValidTransactions, version } = history;
      kept.set(id, { history, totalValidTransactions, version, description });
    }
    return description;
  }
}
