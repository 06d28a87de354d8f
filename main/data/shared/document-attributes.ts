import type { JsonValue } from 'cojson';
import { z } from 'jazz-tools';
import type { AttributeValue } from '#main/data/shared/attribute-value.ts';
import { AttributeValues, type Document } from '#main/data/shared/document.ts';
import { fieldKind } from '#main/data/shared/field-kinds.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';

type Attributes = Readonly<Record<string, AttributeValue>>;
/** Also with values of kinds that a later version has added. */
type StoredAttributes = Readonly<Record<string, unknown>>;

const field = 'customAttributes';
const knownValues = fieldKind(AttributeValues);
const storedValues = fieldKind(z.record(z.string(), z.json()));
const changedKeys = fieldKind(z.array(z.string()));

/**
 * The values of a document's custom attributes, by the attributes' keys.
 *
 * They are stored as one value, which other versions and programs read. Each change says which of them it means, so that
 * what two members change at the same moment is kept.
 */
export function readAttributes(document: Document): Attributes | undefined {
  const hasHistory = [...document.$jazz.raw.editsAt(field as never)].length > 1;
  return hasHistory ? (knownValues.read(mergeChanges(document)) as Attributes) : document.customAttributes;
}

function mergeChanges({ $jazz }: Document): StoredAttributes {
  const values = new Map<string, unknown>();
  let previous: StoredAttributes = {};
  for (const { changes, meta } of $jazz.raw.core.getValidSortedTransactions()) {
    for (const change of changes as { key: string; value?: unknown }[]) {
      if (change.key !== field) continue;
      const stored = (storedValues.read(change.value) ?? {}) as StoredAttributes;
      // Earlier versions don't say it, but changed the value that they saw.
      const keys = (changedKeys.read(meta?.[field]) as string[] | undefined) ?? listDifferences(previous, stored);
      for (const key of keys) {
        const value = readEntry(stored, key);
        if (value === undefined) values.delete(key);
        else values.set(key, value);
      }
      previous = stored;
    }
  }
  return Object.fromEntries(values);
}

const listDifferences = (before: StoredAttributes, after: StoredAttributes) =>
  Object.keys({ ...before, ...after }).filter((key) => readEntry(before, key) !== readEntry(after, key));

/** Sets the given attributes, or takes those away whose value is undefined. The others stay as they are. */
export function changeAttributes(
  document: Document,
  changes: Readonly<Record<string, AttributeValue | undefined>>,
): void {
  const values = Object.entries({ ...mergeChanges(document), ...changes }).filter(([, value]) => value !== undefined);
  const stored = Object.fromEntries(values) as JsonValue;
  document.$jazz.raw.assign({ [field]: stored }, 'private', { [field]: Object.keys(changes) });
}
