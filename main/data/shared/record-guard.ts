import { isRawCoID, RawBinaryCoStream, RawCoList, RawCoMap, type RawCoValue } from 'cojson';
import { co, CoList, CoMap, FileStream, z } from 'jazz-tools';
import type { core } from 'zod';
import { type FieldKind, fieldKind, nameKind } from '#main/data/shared/field-kinds.ts';

// Members run other versions and programs of their own, and the sync framework takes what they store for what the
// schemas say. All that pages and the main process read of a record comes through here. What is stored stays as it is.

/** Of a record, or of a plain value. */
type FieldSchema = core.$ZodType | { readonly builtin: string };

interface MapSchema {
  readonly shape: Readonly<Record<string, FieldSchema>>;
  /** Of a record with any keys. */
  readonly catchAll?: FieldSchema;
  readonly getDescriptorsSchema: () => { readonly shape: object };
}

interface RecordClass<Schema = unknown> {
  new (options: { fromRaw: RawCoValue }): object;
  readonly coValueSchema: Schema;
}

interface Guard {
  findKind(key: string): FieldKind | undefined;
  /** Its keys are given by people and sources; each names a record. */
  readonly holdsRecords?: boolean;
  readonly recordClass?: RecordClass<MapSchema>;
}

const guard = Symbol('guard');
type GuardedMap = RawCoMap & { [guard]?: Guard };
type GuardedList = RawCoList & { [guard]?: true };

const reference: FieldKind = { read: (value) => (isRawCoID(value) ? value : undefined) };
/** Where nothing is named, there is a record that cannot be loaded. */
const requiredReference: FieldKind = { ...reference, missing: 'none' };

function kindOf(schema: FieldSchema): FieldKind {
  if ('_zod' in schema) return fieldKind(schema);
  return schema.builtin === 'CoOptional' ? reference : requiredReference;
}

const guards = new WeakMap<object, Guard>();

function guardOf(recordClass: RecordClass<MapSchema>): Guard {
  const known = guards.get(recordClass);
  if (known) return known;
  const { shape, catchAll, getDescriptorsSchema } = recordClass.coValueSchema;
  const kinds = new Map(Object.entries(shape).map(([key, schema]) => [key, kindOf(schema)]));
  const holdsRecords = catchAll !== undefined && !('_zod' in catchAll);
  const others = holdsRecords ? reference : catchAll && kindOf(catchAll);
  const made = { findKind: (key: string) => kinds.get(key) ?? others, holdsRecords, recordClass };
  guards.set(recordClass, made);
  // The framework looks there for what it knows of a key, and would find something for "constructor".
  Object.setPrototypeOf(getDescriptorsSchema().shape, null);
  return made;
}

// A map keeps its operations by their keys: the same goes for them.
const processMap: RawCoMap['processNewTransactions'] = Reflect.get(RawCoMap.prototype, 'processNewTransactions');
RawCoMap.prototype.processNewTransactions = function () {
  if (Object.getPrototypeOf(this.ops) !== null) {
    Object.setPrototypeOf(this.ops, null);
    Object.setPrototypeOf(this.latest, null);
  }
  processMap.call(this);
};

const getOfMap: (this: RawCoMap, key: string) => unknown = Reflect.get(RawCoMap.prototype, 'get');
function getSound(this: GuardedMap, key: string): unknown {
  const value = getOfMap.call(this, key);
  const kind = this[guard]?.findKind(key);
  if (!kind) return value;
  const sound = kind.read(value);
  if (sound !== undefined) return sound;
  // Null is how the framework stores that there is none, where that may be.
  const isOddReference =
    kind === requiredReference ? value !== undefined : kind === reference && value !== undefined && value !== null;
  if (!isOddReference) return kind.missing;
  // Without its collections an organization would be lost for all its members: the last one that was named counts.
  const earlier = this.ops[key]?.map(({ change }) => ('value' in change ? change.value : undefined));
  return earlier?.findLast(isRawCoID) ?? kind.missing;
}

const keysOfMap: (this: RawCoMap) => string[] = Reflect.get(RawCoMap.prototype, 'keys');
function soundKeys(this: GuardedMap): string[] {
  const keys = keysOfMap.call(this);
  return this[guard]?.holdsRecords ? keys.filter((key) => this.get(key) !== undefined) : keys;
}
Object.assign(RawCoMap.prototype, { get: getSound, keys: soundKeys });

const entriesOfList: RawCoList['entriesUncached'] = Reflect.get(RawCoList.prototype, 'entriesUncached');
RawCoList.prototype.entriesUncached = function (this: GuardedList) {
  const entries = entriesOfList.call(this);
  return this[guard] ? entries.filter(({ value }) => isRawCoID(value)) : entries;
};

/** Whether a field, or a part of it, counts as missing because something of another kind is stored there. */
export function holdsOddValue({ $jazz: { raw } }: CoMap, key: string): boolean {
  const map = raw as GuardedMap;
  const value = getOfMap.call(map, key);
  const kind = map[guard]?.findKind(key);
  return kind !== undefined && value !== undefined && value !== null && kind.read(value) !== value;
}

/** Takes out of what is stored what names no record. */
export function removeEmptyEntries({ $jazz: { raw } }: CoList): void {
  const empty = entriesOfList.call(raw).filter(({ value }) => !isRawCoID(value));
  if (empty.length === 0) return;
  raw.core.makeTransaction(
    empty.map(({ opID }) => ({ op: 'del', insertion: opID })),
    'private',
  );
  raw.processNewTransactions();
}

const noRecord = co.discriminatedUnion('type', [co.map({ type: z.literal('none') })]).getCoValueClass();

/** Has the framework take a record for unavailable. Any other failure would keep everybody waiting. */
const refuse = () => noRecord.fromRaw({} as never);

Object.assign(CoMap, {
  fromRaw(this: RecordClass<MapSchema>, raw: RawCoValue) {
    if (!(raw instanceof RawCoMap)) return refuse();
    (raw as GuardedMap)[guard] = guardOf(this);
    return new this({ fromRaw: raw });
  },
});

Object.assign(CoList, {
  fromRaw(this: RecordClass<{ readonly element: FieldSchema }>, raw: RawCoValue) {
    if (!(raw instanceof RawCoList)) return refuse();
    const list: GuardedList = raw;
    if (!list[guard] && !('_zod' in this.coValueSchema.element)) {
      list[guard] = true;
      Object.assign(list, { _cachedEntries: undefined });
    }
    return new this({ fromRaw: raw });
  },
});

Object.assign(FileStream, {
  fromRaw(this: RecordClass, raw: RawCoValue) {
    return raw instanceof RawBinaryCoStream ? new this({ fromRaw: raw }) : refuse();
  },
});

/** Of a record whose kind is not known yet. The framework looks at its names to find out. */
const namesOnly: Guard = { findKind: () => nameKind };

/** In place of the framework's own, which fails for good when the kind of a record is no text, or changes. */
export const recordUnion: typeof co.discriminatedUnion = (discriminator, options) => {
  const union = co.discriminatedUnion(discriminator, options);
  const unionClass = union.getCoValueClass() as unknown as { fromRaw: (raw: RawCoValue) => object };
  const { fromRaw } = unionClass;
  unionClass.fromRaw = function (raw) {
    if (!(raw instanceof RawCoMap)) return refuse();
    const { recordClass } = ((raw as GuardedMap)[guard] ??= namesOnly);
    try {
      return fromRaw.call(this, raw);
    } catch (error) {
      if (!recordClass) throw error;
      // It was of a kind that this version knows, and has become one of a later version while somebody looks at it.
      return Object.defineProperty(new recordClass({ fromRaw: raw }), '$isLoaded', { value: false });
    }
  };
  return union;
};
