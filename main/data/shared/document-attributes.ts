import type { JsonValue } from 'cojson';
import type { AttributeValue } from '#main/data/shared/attribute-value.ts';
import type { Document } from '#main/data/shared/document.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';

type Attributes = Readonly<Record<string, AttributeValue>>;

const field = 'customAttributes';

/**
 * The values of a document's custom attributes, by the attributes' keys.
 *
 * They are stored as one value, which other versions and programs read. Each change says which of them it means, so that
 * what two members change at the same moment is kept.
 */
export function readAttributes(document: Document): Attributes | undefined {
  const { raw } = document.$jazz;
  if ([...raw.editsAt(field as never)].length < 2) return document.customAttributes;
  const values = new Map<string, AttributeValue>();
  let previous: Attributes = {};
  for (const { changes, meta } of raw.core.getValidSortedTransactions()) {
    for (const change of changes as { key: string; value?: Attributes | null }[]) {
      if (change.key !== field) continue;
      const stored = change.value ?? {};
      // Earlier versions don't say it, but changed the value that they saw.
      const keys = (meta?.[field] as string[] | undefined) ?? listDifferences(previous, stored);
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

const listDifferences = (before: Attributes, after: Attributes) =>
  Object.keys({ ...before, ...after }).filter((key) => readEntry(before, key) !== readEntry(after, key));

/** Sets the given attributes, or takes those away whose value is undefined. The others stay as they are. */
export function changeAttributes(
  document: Document,
  changes: Readonly<Record<string, AttributeValue | undefined>>,
): void {
  const values = Object.entries({ ...readAttributes(document), ...changes }).filter(([, value]) => value !== undefined);
  const stored = Object.fromEntries(values) as JsonValue;
  document.$jazz.raw.assign({ [field]: stored }, 'private', { [field]: Object.keys(changes) });
}
