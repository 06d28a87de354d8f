/**
 * What has to end before the program does, one kind after the other, and how long each may take unless it says so
 * itself: a task that hangs must not keep the program, nor the kinds after it, for ever. On a busy computer, those that
 * do not hang take several seconds.
 */
const limitsMs = { runs: 10_000, data: 5000, services: 5000 };
type Kind = keyof typeof limitsMs;

interface ShutdownTask {
  readonly name: string;
  readonly kind: Kind;
  readonly finish: () => Promise<unknown>;
  readonly limitMs: number;
}

const tasks: ShutdownTask[] = [];
let shuttingDown: Promise<void> | undefined;

/**
 * Has the program wait for `finish` when it quits: first `runs` stop, then `data` reaches the server,
 * then the `services` that both needed end.
 */
export function onShutdown(
  kind: Kind,
  name: string,
  finish: () => Promise<unknown>,
  limitMs: number = limitsMs[kind],
): void {
  tasks.push({ kind, name, finish, limitMs });
}

/** Finishes all tasks, each once however often it is called. Never fails. */
export function shutdownApp(): Promise<void> {
  shuttingDown ??= finishAll();
  return shuttingDown;
}

async function finishAll(): Promise<void> {
  for (const kind of Object.keys(limitsMs))
    await Promise.all(tasks.filter((task) => task.kind === kind).map(finishInTime));
}

async function finishInTime({ name, finish, limitMs }: ShutdownTask): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  const timeout = new Promise((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(`not finished after ${limitMs / 1000} s`)), limitMs);
  });
  try {
    await Promise.race([finish(), timeout]);
  } catch (error) {
    console.error(`Quitting without waiting any longer for ${name}:`, error);
  } finally {
    clearTimeout(timer);
  }
}
