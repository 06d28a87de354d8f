import type { core } from 'zod';

/** What a field holds, by its schema. */
export interface FieldKind {
  /** The value, without parts that are not of their kinds; undefined when it is of another kind itself. */
  readonly read: (value: unknown) => unknown;
  /** Stands for a value that is missing: texts, lists and objects are then empty. There is no empty date or number. */
  readonly missing?: unknown;
}

type Members = Readonly<Record<string, unknown>>;

const isObject = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const readIf = (isOfKind: (value: unknown) => boolean) => (value: unknown) => (isOfKind(value) ? value : undefined);

/** Pages compare values by their identity: the same one always gives the same answer. */
function remember<Value extends object>(read: (value: Value) => unknown): (value: Value) => unknown {
  const known = new WeakMap<Value, unknown>();
  return (value) => {
    const answer = known.get(value) ?? read(value);
    known.set(value, answer);
    return answer;
  };
}

const readOrMissing = ({ read, missing }: FieldKind, value: unknown) => read(value) ?? missing;

function objectKind(shape: core.$ZodLooseShape): FieldKind {
  const kinds = Object.entries(shape).map(([name, schema]) => [name, fieldKind(schema as core.$ZodType)] as const);
  const isEmptyOrKnown = (value: Members) =>
    Object.keys(value).length === 0 || kinds.some(([name, { read }]) => read(value[name]) !== undefined);
  const readMembers = remember((value: Members) => {
    if (!isEmptyOrKnown(value)) return undefined;
    const changes = kinds
      .map(([name, kind]) => [name, readOrMissing(kind, value[name])] as const)
      .filter(([name, member]) => member !== value[name]);
    // Members that a later version has added stay.
    return changes.length === 0 ? value : { ...value, ...Object.fromEntries(changes) };
  });
  return { read: (value) => (isObject(value) ? readMembers(value) : undefined), missing: readMembers({}) };
}

function recordKind(schema: core.$ZodType): FieldKind {
  const { read } = fieldKind(schema);
  const readEntries = remember((value: Members) => {
    const entries = Object.entries(value).filter(([, entry]) => read(entry) !== undefined);
    return entries.length === Object.keys(value).length ? value : Object.fromEntries(entries);
  });
  return { read: (value) => (isObject(value) ? readEntries(value) : undefined), missing: {} };
}

function arrayKind(schema: core.$ZodType): FieldKind {
  const { read } = fieldKind(schema);
  const readItems = remember((value: readonly unknown[]) =>
    value.every((item) => read(item) !== undefined) ? value : value.filter((item) => read(item) !== undefined),
  );
  return { read: (value) => (Array.isArray(value) ? readItems(value) : undefined), missing: [] };
}

/** Names that a later version has added stay, and show. A few would be found in every table. */
export const nameKind: FieldKind = {
  read: readIf((value) => typeof value === 'string' && !(value in Object.prototype)),
};

export function fieldKind(schema: core.$ZodType): FieldKind {
  const { def } = schema as unknown as core.$ZodTypes['_zod'];
  // oxlint-disable-next-line typescript/switch-exhaustiveness-check -- Any JSON is left, which whoever reads it checks.
  switch (def.type) {
    case 'optional':
      return { read: fieldKind(def.innerType).read };
    case 'string':
      return { read: readIf((value) => typeof value === 'string'), missing: '' };
    case 'number':
      return { read: readIf((value) => typeof value === 'number') };
    case 'boolean':
      return { read: readIf((value) => typeof value === 'boolean') };
    case 'enum':
    case 'literal':
      return nameKind;
    case 'date':
      // As it is stored. Other texts would be taken for some date, too.
      return {
        read: readIf(
          (value) => typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value) && !Number.isNaN(Date.parse(value)),
        ),
      };
    case 'object':
      return objectKind(def.shape);
    case 'record':
      return recordKind(def.valueType);
    case 'array':
      return arrayKind(def.element);
    case 'tuple': {
      const kinds = def.items.map(fieldKind);
      const isOfKinds = (value: unknown) =>
        Array.isArray(value) && kinds.every(({ read }, place) => read(value[place]) !== undefined);
      return { read: readIf(isOfKinds), missing: [] };
    }
    case 'union': {
      const kinds = def.options.map(fieldKind);
      return { read: (value) => kinds.map((kind) => kind.read(value)).find((answer) => answer !== undefined) };
    }
    default:
      return { read: (value) => value };
  }
}
