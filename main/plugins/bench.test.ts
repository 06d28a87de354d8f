import { Effect, Layer } from 'effect';
import { it } from 'vitest';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { pluginStatusBus } from '#main/plugins/plugin-status-handler.ts';
import { runMethod } from '#main/plugins/steps/test-run.ts';
it('x', async () => {
  const list = Array.from({ length: 1000 }, (_, i) => ({
    id: `INV-${i}`,
    date: '2024-03-05',
    total: '12,50 €',
    url: `https://portal.test/invoices/${i}/download?format=pdf`,
  }));
  const browser = {
    executeInPage: (s: string) => Effect.succeed(s === 'list' ? list : s === 'big' ? { rows: list } : 1),
    findSelector: () => Effect.succeed(true),
  } as unknown as AutomationBrowser['Service'];
  let n = 0;
  let worst = 0;
  pluginStatusBus.on('pluginStatus', () => {
    n++;
  });
  global.gc?.();
  const before = process.memoryUsage().heapUsed;
  const s = performance.now();
  const r = await runMethod(
    browser,
    [
      { action: 'extract', variable: 'big', script: 'big' },
      {
        action: 'extractAll',
        script: 'list',
        forEach: [
          { action: 'extract', variable: 'x', script: '1' },
          { action: 'runJs', script: '{{item.id}}' },
          { action: 'runJs', script: '2' },
          { action: 'checkElementExists', selector: 'a' },
          { action: 'runJs', script: '2' },
        ],
      },
    ],
    { config: { username: 'ada', password: 'correct horse', team: 'a' } },
  );
  const ms = performance.now() - s;
  global.gc?.();
  console.log(
    'ms',
    ms,
    'events',
    n,
    'heap MB',
    (process.memoryUsage().heapUsed - before) / 1e6,
    'rss',
    process.memoryUsage().rss / 1e6,
    r.state.getDocuments.length,
    r.failure,
  );
  for (const k of ['stateSnapshot','localStateSnapshot','depth','logs']) console.log(k, JSON.stringify(r.state.getDocuments.map((x) => (x as never)[k])).length / 1e6); console.log(JSON.stringify(r.state.getDocuments[3000]));
 const t = performance.now();
  const json = JSON.stringify(r.state);
  console.log('json MB', json.length / 1e6, performance.now() - t);
});
