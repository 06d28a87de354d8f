import { Effect } from 'effect';
import { evaluateTransform } from '#main/plugins/transforms/evaluate-transform.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const run = (source: string, input?: unknown) => Effect.runPromise(evaluateTransform(source, input));

/** The longest time in which the process could do nothing else. */
async function measureLongestPause(work: Promise<unknown>): Promise<number> {
  let longest = 0;
  let last = performance.now();
  const timer = setInterval(() => {
    longest = Math.max(longest, performance.now() - last);
    last = performance.now();
  }, 1);
  await work;
  clearInterval(timer);
  return longest;
}

const scenario: Scenario = {
  runs: 5,
  async measure() {
    await run('() => 1');
    const startedAt = performance.now();
    await Promise.all(Array.from({ length: 500 }, (_, index) => run('(v) => v.trim().toUpperCase()', ` a${index} `)));
    const value = performance.now() - startedAt;
    const pause = await measureLongestPause(run('() => { for (;;); }').catch(() => undefined));
    return [
      { name: '500 functions of a plugin', unit: 'ms', value, limit: '200 ms' },
      { name: 'pause of the program by an endless function', unit: 'ms', value: pause, limit: '100 ms' },
    ];
  },
};
export default scenario;
