interface Followed<Value> {
  value?: Value;
  end?: () => void;
}

/** Records that thousands of others refer to, such as vendors: each is followed once, from its first use on. */
export class SharedRecords<Value> {
  readonly #follow: (id: string, take: (value: Value) => void) => () => void;
  readonly #onChange: (id: string) => void;
  readonly #records = new Map<string, Followed<Value>>();

  constructor(follow: (id: string, take: (value: Value) => void) => () => void, onChange: (id: string) => void) {
    this.#follow = follow;
    this.#onChange = onChange;
  }

  /** Nothing until it has loaded; `onChange` then tells. */
  get(id: unknown): Value | undefined {
    if (typeof id !== 'string') return undefined;
    const known = this.#records.get(id);
    if (known) return known.value;
    const record: Followed<Value> = {};
    this.#records.set(id, record);
    let isAnswering = false;
    record.end = this.#follow(id, (value) => {
      record.value = value;
      if (isAnswering) this.#onChange(id);
    });
    isAnswering = true;
    return record.value;
  }

  close(): void {
    for (const { end } of this.#records.values()) end?.();
    this.#records.clear();
  }
}
