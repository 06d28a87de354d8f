import { atom } from 'jotai';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';

/** What the agent is doing, or has done, for an integration. */
export type HealState =
  | { readonly status: 'running'; readonly attempt: number; readonly maxAttempts: number }
  | { readonly status: 'creating' }
  | { readonly status: 'needs-user'; readonly summary?: string | undefined }
  | {
      readonly status: 'fixed';
      readonly changed: boolean;
      readonly submitted: boolean;
      readonly fromPublished: boolean;
      readonly summary?: string | undefined;
    }
  | { readonly status: 'no-invoices'; readonly checked?: boolean; readonly summary?: string | undefined }
  | { readonly status: 'failed'; readonly reported: boolean };

/** By integration. */
export const healStatesAtom = atom<Readonly<Record<string, HealState | undefined>>>({});

/** What is known in this page, else what the run itself says: the agent may have stopped and need the user. */
export function deriveHealState(
  stored: HealState | undefined,
  runState: PluginRunState | undefined,
): HealState | undefined {
  if (stored) return stored;
  const heal = runState?.status === 'error' ? runState.heal : undefined;
  return heal?.status === 'needs-user' ? { status: 'needs-user', summary: heal.summary } : undefined;
}

export function setHealState(instanceId: string, state: HealState | undefined): void {
  runStore.set(healStatesAtom, (states) => ({ ...states, [instanceId]: state }));
}
