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

interface PluginFile {
  /** As it stands in the file. */
  readonly stored: unknown;
  /** What the format knows of it. */
  readonly read: unknown;
}

/**
 * The edited value as it is written to its file, which changes only where its author changed it: keys keep their order,
 * and those that the format does not know stay, be they misspelt or for another program.
 */
export function mergeIntoFile(edited: unknown, { stored, read }: PluginFile): unknown {
  if (Array.isArray(edited)) {
    const isSameLength = Array.isArray(stored) && Array.isArray(read) && stored.length === edited.length;
    return edited.map((item, index) =>
      mergeIntoFile(item, isSameLength ? { stored: stored[index], read: read[index] } : { stored: {}, read: {} }),
    );
  }
  if (!isObject(edited)) return edited;
  const [before, known] = [stored, read].map((value) => (isObject(value) ? value : {})) as [JsonObject, JsonObject];
  const kept = Object.keys(before).filter((key) => Object.hasOwn(edited, key) || !Object.hasOwn(known, key));
  const merge = (key: string) =>
    Object.hasOwn(edited, key)
      ? mergeIntoFile(edited[key], { stored: readEntry(before, key), read: readEntry(known, key) })
      : before[key];
  return Object.fromEntries(Array.from(new Set([...kept, ...Object.keys(edited)]), (key) => [key, merge(key)]));
}
