import { useCoState } from 'jazz-tools/react';
import { DocumentMap } from '#main/data/shared/document.ts';

export function useDocuments(id: string | undefined) {
  const all = useCoState(DocumentMap, id, { resolve: { $each: { $onError: 'catch' } } });
  return { documents: all.$isLoaded ? all : undefined, isComplete: all.$isLoaded };
}
