type Ask<Value> = (store: IDBObjectStore) => IDBRequest<Value>;

/**
 * Lets many requests to a database share one transaction, as long as they come from the same event or from each
 * other's answers. A transaction costs far more than a request.
 */
export class SharedTransaction {
  readonly #open: () => IDBTransaction;
  #current: IDBTransaction | undefined;
  /** Ends of those that are not settled yet. */
  readonly #ends = new Set<Promise<void>>();

  constructor(open: () => IDBTransaction) {
    this.#open = open;
  }

  ask<Value>(storeName: string, ask: Ask<Value>): Promise<Value> {
    return new Promise((resolve, reject) => {
      const request = this.#place(storeName, ask);
      const { transaction } = request;
      request.addEventListener('success', () => {
        // Whoever waits for the answer goes on at once, and may ask in this transaction only.
        this.#current = transaction ?? undefined;
        resolve(request.result);
      });
      // One failure undoes the whole transaction: a record is there as it was sent, or not at all.
      request.addEventListener('error', () => reject(request.error ?? new Error('The database does not answer')));
    });
  }

  /** Everything that was answered so far is on disk. */
  async settle(): Promise<void> {
    await Promise.all(this.#ends);
  }

  #place<Value>(storeName: string, ask: Ask<Value>): IDBRequest<Value> {
    if (this.#current) {
      try {
        return ask(this.#current.objectStore(storeName));
      } catch (error) {
        const isOver = error instanceof DOMException && /^(TransactionInactive|InvalidState)Error$/.test(error.name);
        if (!isOver) throw error;
      }
    }
    this.#current = this.#open();
    this.#watch(this.#current);
    return ask(this.#current.objectStore(storeName));
  }

  #watch(transaction: IDBTransaction): void {
    const end = new Promise<void>((resolve, reject) => {
      transaction.addEventListener('complete', () => resolve());
      transaction.addEventListener('abort', () => reject(transaction.error ?? new Error('Nothing was stored')));
    });
    this.#ends.add(end);
    // Whoever asked in it has heard of a failure already.
    end.catch(() => undefined).finally(() => this.#ends.delete(end));
  }
}
