import type { LocalNode, RawCoID } from 'cojson';
import type { Account, AnonymousJazzAgent, CoList, Group } from 'jazz-tools';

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
    if (!(await isStored(localNode, id)) && !localNode.hasCoValue(id as RawCoID)) {
      return create({ owner, unique: numbered, firstComesWins: true });
    }
    const known = await schema.load(id, { loadAs: loadedAs });
    if (known.$isLoaded) return known as Value;
    throw new Error(`Record ${id} is here but cannot be loaded`);
  }
}

const isStored = ({ storage }: LocalNode, id: string): Promise<boolean> =>
  new Promise((resolve) => {
    if (storage) storage.loadKnownState(id, (state) => resolve(state !== undefined));
    else resolve(false);
  });

export const fingerprint = (owner: Group, text: string): string => owner.$jazz.localNode.crypto.secureHash(text);

/** Whether somebody has taken the record out of the list. One that is made anew afterwards is another one. */
export const wasRemoved = (list: CoList, id: string): boolean =>
  !list.$jazz.raw.asArray().includes(id) &&
  list.$jazz.raw.core
    .getValidSortedTransactions()
    .some(({ changes }) => changes.some((change) => (change as { value?: unknown }).value === id));
