import { once } from 'node:events';
import { Worker } from 'node:worker_threads';
import { Duration, Effect, Pool } from 'effect';
import type { ThreadAnswer, ThreadTasks } from '#main/system/threads/answer-tasks.ts';

interface ThreadScript {
  readonly name: string;
  /** `import.meta.url` of a file beside it; once built, all scripts lie in one folder. */
  readonly beside: string;
  /** No task takes longer, unless its input is made to. */
  readonly longestTask?: Duration.Input;
}

/**
 * Threads for work that would make every window stutter. A task that hangs or breaks its thread harms no other; the
 * threads end when nobody needs them.
 */
export const makeThreadPool = <Tasks extends ThreadTasks>(script: ThreadScript, max: number) =>
  Effect.map(
    Pool.makeWithTTL({
      acquire: Effect.acquireRelease(
        Effect.sync(() => startThread(script)),
        (thread) => Effect.promise(() => thread.terminate()),
      ),
      min: 0,
      max,
      timeToLive: '30 seconds',
    }),
    (threads) =>
      <Task extends keyof Tasks & string>(task: Task, ...parameters: Parameters<Tasks[Task]>) =>
        Pool.use(threads, (thread) =>
          askThread<Awaited<ReturnType<Tasks[Task]>>>(thread, { task, parameters }).pipe(
            Effect.raceFirst(failAfterWorking(script.longestTask ?? '1 minute')),
            // No answer: the thread ended, hangs or still works for a run that was stopped. The next task gets another.
            Effect.onError(() => Pool.invalidate(threads, thread)),
          ),
        ).pipe(Effect.flatMap((answer) => (answer.error ? Effect.fail(answer.error) : Effect.succeed(answer.result)))),
  );

/** Waits in many short parts: a computer that sleeps meanwhile, and its threads with it, has used up one of them. */
const failAfterWorking = (time: Duration.Input) =>
  Effect.sleep(Duration.toMillis(time) / 20).pipe(
    Effect.repeat({ times: 19 }),
    Effect.andThen(Effect.fail(new Error('It took too long'))),
  );

const askThread = <Result>(thread: Worker, task: { task: string; parameters: unknown[] }) =>
  Effect.tryPromise({
    try: async (signal) => {
      const answered = once(thread, 'message', { signal }) as Promise<[ThreadAnswer<Result>]>;
      thread.postMessage(task);
      const [answer] = await answered;
      return answer;
    },
    catch: (error) => (error instanceof Error ? error : new Error(String(error))),
  });

function startThread({ name, beside }: ThreadScript): Worker {
  const isBuilt = beside.endsWith('.js');
  const thread = isBuilt ? new Worker(new URL(`${name}.js`, beside)) : startThreadFromSource(name, beside);
  // It must never keep the program from ending. Errors are told to whoever asked; this listener hears the others.
  thread.on('error', (error) => console.error(`${name} ended`, error));
  thread.unref();
  return thread;
}

/** For tests: Node cannot read TypeScript by itself. */
function startThreadFromSource(name: string, beside: string): Worker {
  const file = JSON.stringify(new URL(`${name}.ts`, beside).href);
  return new Worker(`import('tsx/esm/api').then(({ tsImport }) => tsImport(${file}, ${file}))`, { eval: true });
}
