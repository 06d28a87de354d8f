import { settings } from '#main/settings/settings.ts';

/** A sync of one destination, by the session of the sync node in which it runs. */
export interface RunningExport {
  readonly organizationId: string;
  readonly destinationId: string;
  readonly session: string;
}

const running = new Set<RunningExport>();
/** Of earlier starts of the program, which ended in the middle. */
let leftBehind: Set<RunningExport> | undefined;
const endedSessions = new Set<string>();

function getLeftBehind(): Set<RunningExport> {
  if (leftBehind) return leftBehind;
  leftBehind = new Set(settings.get('unfinishedExports'));
  for (const { session } of leftBehind) endedSessions.add(session);
  return leftBehind;
}

function store(): void {
  try {
    settings.set({ unfinishedExports: [...getLeftBehind(), ...running] });
  } catch (error) {
    // Without it, what is cut off counts as on its way a few minutes longer.
    console.error('Running exports cannot be remembered', error);
  }
}

/** What this session was sending, nobody is sending any more. */
export function isEndedSession(session: string): boolean {
  getLeftBehind();
  return endedSessions.has(session);
}

/** Remembers a sync on disk until the returned function is called. */
export function noteRunningExport(work: RunningExport): () => void {
  running.add(work);
  store();
  return () => {
    running.delete(work);
    store();
  };
}

/** Those of an account, whose sessions begin with its id. */
export const findUnfinishedExports = (accountID: string): RunningExport[] =>
  Array.from(getLeftBehind()).filter(({ session }) => session.startsWith(accountID));

export function forgetUnfinishedExport(work: RunningExport): void {
  getLeftBehind().delete(work);
  store();
}
