import { Worker } from 'node:worker_threads';
import { bufferScript } from '#main/plugins/transforms/sandbox-buffer.ts';

export interface TransformRequest {
  readonly source: string;
  readonly input: unknown;
}

export type TransformAnswer =
  | { readonly output: unknown }
  /** What takes too much time or memory will do so with another value as well. */
  | { readonly error: string; readonly exceedsLimits?: boolean };

interface Waiting {
  readonly request: TransformRequest;
  readonly resolve: (answer: TransformAnswer) => void;
}

/** The worker ends an endless loop after two seconds; this is for what it cannot end itself. Of the processor's time. */
const answerTimeoutMs = 4000;

/** One thread for the functions of all plugins; it answers in the order of the requests. */
class TransformEngine {
  private readonly waiting: Waiting[] = [];
  private worker: Worker | undefined;
  private isReady = false;
  private timer: NodeJS.Timeout | undefined;

  run(request: TransformRequest): Promise<TransformAnswer> {
    return new Promise((resolve) => {
      this.waiting.push({ request, resolve });
      this.worker ??= this.start();
      this.worker.postMessage(request);
      if (this.waiting.length === 1) this.watch();
    });
  }

  private start(): Worker {
    const worker = new Worker(new URL('./transform-worker.js', import.meta.url), { workerData: { bufferScript } });
    // On a busy machine the start alone may take seconds, which are not the function's.
    worker.once('message', () => {
      worker.on('message', (answer: TransformAnswer) => this.settle(answer));
      this.isReady = true;
      this.watch();
    });
    // One that has been given up may still fail while it ends.
    worker.on('error', (error) => worker === this.worker && this.restart(error.message));
    worker.unref();
    return worker;
  }

  private settle(answer: TransformAnswer) {
    this.waiting.shift()?.resolve(answer);
    this.watch();
  }

  private watch() {
    clearTimeout(this.timer);
    if (!this.isReady || !this.waiting.length) return;
    const usageBefore = process.cpuUsage();
    const wait = (ms: number) => (this.timer = setTimeout(check, ms));
    const check = () => {
      const { user, system } = process.cpuUsage(usageBefore);
      const leftMs = answerTimeoutMs - (user + system) / 1000;
      if (leftMs > 0) wait(Math.max(leftMs, 100));
      else this.restart('it did not end');
    };
    wait(answerTimeoutMs);
  }

  /** The function at hand has failed; those behind it have done nothing wrong. */
  private restart(error: string) {
    this.worker?.removeAllListeners('message');
    void this.worker?.terminate();
    this.worker = undefined;
    this.isReady = false;
    this.settle({ error, exceedsLimits: true });
    if (!this.waiting.length) return;
    this.worker = this.start();
    for (const { request } of this.waiting) this.worker.postMessage(request);
  }
}

export const transformEngine = new TransformEngine();
