import { useCoState } from 'jazz-tools/react';
import { DocumentMap } from '#main/data/shared/document.ts';

/** So many are loaded before the others: a page then shows something while thousands are on their way. */
const firstCount = 100;

const withVendor = { vendor: true, $onError: 'catch' } as const;

/** The documents of a collection with their vendors, followed from then on: at first the latest ones, then all. */
export function useDocuments(id: string | undefined): DocumentMap | undefined {
  const first = useFirstKeys(id);
  const latest = useCoState(DocumentMap, first?.id, {
    resolve: Object.fromEntries((first?.keys ?? []).map((key) => [key, withVendor])),
  });
  const all = useCoState(DocumentMap, latest.$isLoaded ? id : undefined, { resolve: { $each: withVendor } });
  if (all.$isLoaded) return all;
  return latest.$isLoaded ? latest : undefined;
}

/** Keeps its first answer: documents that come later must not start the loading anew. */
function useFirstKeys(id: string | undefined) {
  return useCoState(DocumentMap, id, {
    select: (documents) =>
      documents.$isLoaded ? { id, keys: documents.$jazz.raw.keys().slice(-firstCount) } : undefined,
    equalityFn: (previous, next) => previous !== undefined && previous.id === next?.id,
  });
}
