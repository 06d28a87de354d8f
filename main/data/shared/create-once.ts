import type { LocalNode, RawCoID, RawCoList } from 'cojson';
import type { Account, AnonymousJazzAgent, Group } from 'jazz-tools';
import { listIds, type RecordList } from '#main/data/shared/loaded-records.ts';

interface Unique {
  readonly owner: Group;
  readonly unique: Record<string, string>;
  /** What the first writer has written stays, whoever creates the record once more. */
  readonly firstComesWins: true;
}

interface Schema {
  findUnique(unique: Unique['unique'], ownerId: string, as?: Account | AnonymousJazzAgent): string;
  load(id: string, options: { loadAs: Account | AnonymousJazzAgent }): Promise<{ readonly $isLoaded: boolean }>;
}

interface OnceOptions<Value> {
  readonly owner: Group;
  /** What the record is known by. Servers can read it: texts of people belong in there as their `fingerprint`. */
  readonly unique: Readonly<Record<string, string>>;
  /** Whether the id belongs to another record that is known by the same. The next one is numbered. */
  readonly isTaken: (id: string) => boolean;
  readonly create: (options: Unique) => Value;
}

/**
 * Makes a record under an id that follows from what it is known by. Members who make the same one at the same moment,
 * without knowing of each other, make one record, which has the later changes of both.
 */
export async function createOnce<Value>(
  schema: Schema,
  { owner, unique, isTaken, create }: OnceOptions<Value>,
): Promise<Value> {
  const { localNode, loadedAs } = owner.$jazz;
  for (let number = 1; ; number++) {
    const numbered = { ...unique, number: String(number) };
    const id = schema.findUnique(numbered, owner.$jazz.id, loadedAs);
    if (isTaken(id)) continue;
    // A record can't be made twice on a device. This one was left behind when the program ended, or has just come.
    if (!(await isStored(localNode, id)) && !isHere(localNode, id)) {
      return create({ owner, unique: numbered, firstComesWins: true });
    }
    const known = await schema.load(id, { loadAs: loadedAs });
    if (known.$isLoaded) return known as Value;
    throw new Error(`Record ${id} is here but cannot be loaded`);
  }
}

/** Not so when it was only looked for, in vain. */
export const isHere = (node: LocalNode, id: string): boolean => node.getCoValue(id as RawCoID).isAvailable();

const isStored = ({ storage }: LocalNode, id: string): Promise<boolean> =>
  new Promise((resolve) => {
    if (storage) storage.loadKnownState(id, (state) => resolve(state !== undefined));
    else resolve(false);
  });

/** Tells texts apart without showing them. */
export const fingerprint = (owner: Group, text: string): string => owner.$jazz.localNode.crypto.secureHash(text);

interface GrowingList extends RecordList {
  readonly $jazz: RecordList['$jazz'] & {
    readonly owner: Group;
    readonly raw: Pick<RawCoList, 'core'>;
    push(value: never): unknown;
  };
}

/** The same for a record that stands in a list. `key` tells it from the others there. */
export async function addOnce<Value extends { readonly $jazz: { readonly id: string } }>(
  schema: Schema,
  list: GrowingList,
  [name, key]: readonly [name: string, key: string],
  create: (options: Unique) => Value,
): Promise<Value> {
  const { owner, raw } = list.$jazz;
  const everListed = new Set(
    raw.core
      .getValidSortedTransactions()
      .flatMap(({ changes }) => (changes as { value?: unknown }[]).map(({ value }) => value)),
  );
  const value = await createOnce(schema, {
    owner,
    unique: { [name]: fingerprint(owner, key) },
    // One that is added again after its deletion is new.
    isTaken: (id) => everListed.has(id) && !listIds(list).includes(id),
    create,
  });
  if (!listIds(list).includes(value.$jazz.id)) list.$jazz.push(value as never);
  return value;
}
