import { parentPort } from 'node:worker_threads';

/** What a thread does for the main process, one task at a time. */
export type ThreadTasks = Readonly<Record<string, (...parameters: never[]) => unknown>>;

export type ThreadAnswer<Result> = { result: Result; error?: undefined } | { result?: undefined; error: Error };

/** The other end of a thread pool: called once by the thread's own script. */
export function answerTasks(tasks: ThreadTasks): void {
  parentPort?.on('message', ({ task, parameters }: { task: string; parameters: unknown[] }) => {
    const run = tasks[task] as (...parameters: unknown[]) => unknown;
    Promise.resolve()
      .then(() => run(...parameters))
      .then(
        (result) => parentPort?.postMessage({ result }),
        (error: unknown) => {
          // An engine's memory is no longer sound: the error ends this thread, and the next task gets a new one.
          if (error instanceof Error && error.name === 'RuntimeError') throw error;
          parentPort?.postMessage({ error });
        },
      );
  });
}
