import { atom, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { countNewDocuments } from '#main/plugin-format/run-progress.ts';
import { listBegun, type RunAllState } from '#renderer/integrations/collect/run-all-state.ts';
import { pluginRunStatesAtom } from '#renderer/integrations/runs/run-states.ts';

/** What has come since all integrations were started. Those that wait for their turn still tell of an earlier run. */
export function useNewDocumentCount(runAll: RunAllState): number {
  const countAtom = useMemo(() => {
    const ids = listBegun(runAll);
    return atom((get) => {
      const states = get(pluginRunStatesAtom);
      return ids.reduce((sum, id) => sum + countNewDocuments(states[id]), 0);
    });
  }, [runAll]);
  return useAtomValue(countAtom);
}
