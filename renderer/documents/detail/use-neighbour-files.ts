import { useEffect } from 'react';
import { Document } from '#main/data/shared/document.ts';

/** Whoever walks through the list by holding a key needs none of the files that pass by. */
const restMs = 100;

/** Has the files of the next documents at hand: to load one takes longer than to draw its page. */
export function useNeighbourFiles(documents: readonly { readonly id: string }[], activeId: string | undefined): void {
  const index = documents.findIndex(({ id }) => id === activeId);
  const [previous, next] = index === -1 ? [] : [documents[index - 1]?.id, documents[index + 1]?.id];
  useEffect(() => {
    const endings: (() => void)[] = [];
    const timer = setTimeout(() => {
      for (const id of [next, previous]) {
        if (id) endings.push(Document.subscribe(id, { resolve: { pdf: { $onError: 'catch' } } }, () => undefined));
      }
    }, restMs);
    return () => {
      clearTimeout(timer);
      for (const end of endings) end();
    };
  }, [previous, next]);
}
