import { useEffect } from 'react';
import { Document } from '#main/data/shared/document.ts';

/** Whoever walks through the list by holding a key needs none of those that pass by. */
const restMs = 100;

/** Has the files of documents at hand that may be opened next: to load one takes longer than to draw its page. */
export function usePreparedDocuments(documentIds: readonly (string | undefined)[]): void {
  const wanted = documentIds.filter(Boolean).join(' ');
  useEffect(() => {
    let endings: (() => void)[] = [];
    const timer = setTimeout(() => {
      endings = wanted
        .split(' ')
        .filter(Boolean)
        .map((id) => Document.subscribe(id, { resolve: { pdf: { $onError: 'catch' } } }, () => undefined));
    }, restMs);
    return () => {
      clearTimeout(timer);
      for (const end of endings) end();
    };
  }, [wanted]);
}
