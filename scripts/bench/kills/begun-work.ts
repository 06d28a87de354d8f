import type { RunningApp } from '#e2e/launch-app.ts';
import type { startTestSync } from '#main/data/test-sync.ts';
import type { RpcClient } from '#main/rpc/router.ts';

export type Sync = Awaited<ReturnType<typeof startTestSync>>;

/** One person's running program, at the pages of the organization. */
export interface Program {
  readonly app: RunningApp;
  readonly script: RpcClient;
  readonly organizationId: string;
}

/** What is wrong, by kind: the names of what is missing, for example. */
type Faults = Readonly<Record<string, readonly string[]>>;

/** Something that people begin, and that has to be done whatever ends the program. */
export interface BegunWork {
  readonly name: string;
  /** Once, before any program starts. */
  readonly prepare?: (sync: Sync) => Promise<void>;
  /**
   * Begins it once, and names to `promise` what the person may count on from that moment. The program ends any time
   * after the first call.
   */
  readonly begin: (program: Program, promise: (...names: string[]) => void) => Promise<void>;
  /** The same kinds each time. Asked until there is none, as the last start may still be at work. */
  readonly findFaults: (sync: Sync, promised: readonly string[]) => Promise<Faults>;
}
