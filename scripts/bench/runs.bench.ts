import { execFileSync } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { longListRoutes, longListStep } from '#e2e/portal/long-list.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';
import { measureLongestTask } from '#scripts/bench/longest-task.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const signedIn = { action: 'runJs', script: 'true' };
const createPlugin = (id: string, getDocuments: object[]) =>
  JSON.stringify({ id, name: id, checkAuth: [signedIn], startAuth: [], getDocuments });

const scenario: Scenario = {
  runs: 1,
  async measure() {
    await using portal = await startPortal(longListRoutes);
    const folder = await mkdtemp(path.join(tmpdir(), 'plugins-'));
    const list = [{ action: 'navigate', url: `${portal.url}/list` }, longListStep];
    const items = `Array.from({ length: 1000 }, (_, id) => ({ id, total: '12.50 EUR' }))`;
    const fiveEach = [{ action: 'extractAll', script: items, forEach: Array.from({ length: 5 }, () => signedIn) }];
    await writeFile(path.join(folder, 'known.json'), createPlugin('known', list));
    await writeFile(path.join(folder, 'steps.json'), createPlugin('steps', fiveEach));

    await using scripted = await launchForScripts(folder);
    const { rpc, app, organization, addIntegration } = scripted;
    const run = async (instanceId: string) => {
      const orgId = organization.$jazz.id;
      const { outcome, error } = await rpc.dev.runPlugin({ orgId, instanceId, mode: 'start', keepBrowserOpen: false });
      if (outcome !== 'ok') throw new Error(`The run ended ${outcome}: ${error}`);
    };

    const measureMemory = () => Number(execFileSync('ps', ['-o', 'rss=', '-p', String(app.processId)])) / 1024;

    // First, because the threads that read PDF files keep their memory for a while.
    const steps = await addIntegration('steps');
    const running = run(steps);
    const collecting = app.page.getByText('Gathering').first();
    await collecting.waitFor();
    const longestTask = await measureLongestTask(app.page, () => collecting.waitFor({ state: 'hidden', timeout: 0 }));
    await running;
    const memory = measureMemory();

    const known = await addIntegration('known');
    await run(known);
    const startedAt = performance.now();
    await run(known);
    const value = performance.now() - startedAt;

    const memoryBefore = measureMemory();
    for (let count = 0; count < 20; count++) await run(known);
    const growth = measureMemory() - memoryBefore;
    await rm(folder, { recursive: true });
    return [
      { name: 'run that finds 50 known documents', unit: 'ms', value, limit: '2500 ms, of which 500 ms are a wait' },
      { name: 'growth of the main process by 20 runs', unit: 'MB', value: growth, limit: '20 MB' },
      { name: 'main process after a run of 5,000 steps', unit: 'MB', value: memory, limit: '300 MB' },
      { name: 'longest task of the page that follows them', unit: 'ms', value: longestTask, limit: '16 ms' },
    ];
  },
};
export default scenario;
