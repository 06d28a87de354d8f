import {
  changeRunAllState,
  isRunAllRunningAtom,
  runAllStateAtom,
} from '#renderer/integrations/collect/run-all-state.ts';
import type { PluginRunController } from '#renderer/integrations/runs/plugin-run-controller.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';

/** What the user has asked of the integrations that run together. Each of them looks here between its steps. */
export const runAllSession = {
  stopRequested: false,
  signInsSkipped: false,
  signingInIds: new Set<string>(),
  controllers: new Map<string, Pick<PluginRunController, 'stop'>>(),

  reset(): void {
    this.stopRequested = false;
    this.signInsSkipped = false;
    this.signingInIds.clear();
    this.controllers.clear();
  },

  /** "Sign in later": ends the sign-ins that are open, and no further one begins. */
  skipAllSignIns(): void {
    this.signInsSkipped = true;
    stopAll(this.signingInIds).catch(warn);
  },
};

const warn = (error: unknown) => console.warn('Not every run could be stopped', error);

const stopAll = (ids: Iterable<string>) =>
  Promise.all(Array.from(ids, async (id) => runAllSession.controllers.get(id)?.stop()));

/** Ends what runs and what waits, and the repairs that follow when all have run. */
export async function stopRunAll(): Promise<void> {
  runAllSession.stopRequested = true;
  if (!runStore.get(isRunAllRunningAtom)) return;
  changeRunAllState(() => ({ stopping: true }));
  const { activePhases } = runStore.get(runAllStateAtom);
  await stopAll(new Set([...Object.keys(activePhases), ...runAllSession.signingInIds])).catch(warn);
}
