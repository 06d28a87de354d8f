import type { Effect } from 'effect';
import type { MainServices } from '#main/rpc/main-runtime.ts';

type Runner = <A, E>(effect: Effect.Effect<A, E, MainServices>) => Promise<A>;

let run: Runner | undefined;

export function registerMainRuntime(runner: Runner): void {
  run = runner;
}

/** For code that the services themselves import and that could therefore not import their runtime. */
export const runOnMainRuntime: Runner = (effect) =>
  run ? run(effect) : Promise.reject(new Error('The main runtime is not initialized yet'));
