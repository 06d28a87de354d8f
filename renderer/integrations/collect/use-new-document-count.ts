import { atom, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { countNewDocuments } from '#main/plugins/shared/run-progress.ts';
import { pluginRunStatesAtom } from '#renderer/integrations/runs/run-states.ts';

/** What the latest runs of these integrations have brought together. */
export function useNewDocumentCount(instanceIds: readonly string[]): number {
  const countAtom = useMemo(
    () =>
      atom((get) => {
        const states = get(pluginRunStatesAtom);
        return instanceIds.reduce((sum, id) => sum + countNewDocuments(states[id]), 0);
      }),
    [instanceIds],
  );
  return useAtomValue(countAtom);
}
