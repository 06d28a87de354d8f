import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium, type Page } from 'playwright';
import { launchApp } from '#e2e/launch-app.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';
import { findBrowser } from '#shell/find-browser.js';

/** The moment when the page first showed something, by the clock of the system. */
function findFirstContent(page: Page): Promise<number> {
  return page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        new PerformanceObserver((list) => {
          const [paint] = list.getEntriesByName('first-contentful-paint');
          if (paint) resolve(performance.timeOrigin + paint.startTime);
        }).observe({ type: 'paint', buffered: true });
      }),
  );
}

async function startBareBrowser(): Promise<number> {
  const profile = await mkdtemp(path.join(tmpdir(), 'bare-'));
  const startedAt = Date.now();
  const browser = spawn(findBrowser() ?? '', [
    '--headless=new',
    '--remote-debugging-port=0',
    '--no-first-run',
    `--user-data-dir=${profile}`,
    ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
    '--app=data:text/html,<p>.',
  ]);
  const address = await new Promise<string>((resolve) => {
    browser.stderr.on('data', (chunk: Buffer) => {
      const [found] = /ws:\S+/.exec(String(chunk)) ?? [];
      if (found) resolve(found);
    });
  });
  const door = await chromium.connectOverCDP(address);
  const [page] = door.contexts()[0]?.pages() ?? [];
  if (!page) throw new Error('The browser has no window');
  const firstContentAt = await findFirstContent(page);
  await door.close();
  browser.kill();
  await once(browser, 'exit');
  await rm(profile, { recursive: true, force: true, maxRetries: 5 });
  return firstContentAt - startedAt;
}

const scenario: Scenario = {
  runs: 7,
  async measure() {
    const bareValue = await startBareBrowser();
    await using app = await launchApp();
    const value = (await findFirstContent(app.page)) - app.startedAt;
    const memory = Number(execFileSync('ps', ['-o', 'rss=', '-p', String(app.processId)])) / 1024;
    return [
      { name: 'process start to first content', unit: 'ms', value, bareValue, limit: '2 × the bare minimum' },
      { name: 'memory of the idle main process', unit: 'MB', value: memory, limit: '150 MB' },
    ];
  },
};
export default scenario;
