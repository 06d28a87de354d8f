import { changeRunAllState, readRunAllState } from '#renderer/integrations/collect/run-all-state.ts';
import type { PluginRunController } from '#renderer/integrations/runs/plugin-run-controller.ts';

export interface RunAllSession {
  readonly controllers: ReadonlyMap<string, Pick<PluginRunController, 'stop'>>;
  readonly signingInIds: Set<string>;
  stopRequested: boolean;
  signInsSkipped: boolean;
}

/** By organization: what the user has asked of the integrations that run together. Each looks here between its steps. */
const sessions = new Map<string, RunAllSession>();

export const findRunAllSession = (orgId: string): RunAllSession | undefined => sessions.get(orgId);

export function openRunAllSession(orgId: string, controllers: RunAllSession['controllers']): RunAllSession {
  const session = { controllers, signingInIds: new Set<string>(), stopRequested: false, signInsSkipped: false };
  sessions.set(orgId, session);
  return session;
}

const stopAll = ({ controllers }: RunAllSession, ids: Iterable<string>) =>
  Promise.all(Array.from(ids, async (id) => controllers.get(id)?.stop())).catch((error: unknown) =>
    console.warn('Not every run could be stopped', error),
  );

/** "Sign in later": ends the sign-ins that are open, and no further one begins. */
export function skipAllSignIns(orgId: string): void {
  const session = sessions.get(orgId);
  if (!session) return;
  session.signInsSkipped = true;
  void stopAll(session, session.signingInIds);
}

/** Ends what runs and what waits, and the repairs that follow when all have run. */
export async function stopRunAll(orgId: string): Promise<void> {
  const session = sessions.get(orgId);
  if (!session) return;
  session.stopRequested = true;
  const { status, activePhases } = readRunAllState(orgId);
  if (status !== 'running') return;
  changeRunAllState(orgId, () => ({ stopping: true }));
  await stopAll(session, new Set([...Object.keys(activePhases), ...session.signingInIds]));
}
