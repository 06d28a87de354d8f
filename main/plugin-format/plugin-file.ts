import { readEntry } from '#main/data/shared/read-entry.ts';

type JsonObject = Readonly<Record<string, unknown>>;

const isObject = (value: unknown): value is JsonObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Reading a plugin adds the steps of its snippets, which live in the program. */
export function stripSnippetExpansions(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(stripSnippetExpansions);
  if (!isObject(value)) return value;
  const entries = Object.entries(value).filter(([key]) => key !== 'steps' || value['action'] !== 'runSnippet');
  return Object.fromEntries(entries.map(([key, entry]) => [key, stripSnippetExpansions(entry)]));
}

/** The edited value with its keys in the order of the stored one, so that a file changes only where its author changed it. */
export function mergeKeepingKeyOrder(edited: unknown, stored: unknown): unknown {
  if (Array.isArray(edited)) {
    const items: readonly unknown[] = Array.isArray(stored) ? stored : [];
    return edited.map((item, index) => mergeKeepingKeyOrder(item, items[index]));
  }
  if (!isObject(edited)) return edited;
  const known = isObject(stored) ? stored : {};
  const keys = new Set([...Object.keys(known).filter((key) => Object.hasOwn(edited, key)), ...Object.keys(edited)]);
  return Object.fromEntries(Array.from(keys, (key) => [key, mergeKeepingKeyOrder(edited[key], readEntry(known, key))]));
}
