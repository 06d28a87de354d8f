import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { type PortalRoute, startPortal } from '#e2e/portal/start-portal.ts';
import { readVendorPage } from '#e2e/vendor-page.ts';
import type { RpcClient } from '#main/rpc/router.ts';
import { measureLoad, measureMemory } from '#scripts/bench/measure-load.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';
import { headlessSwitch, launchBrowser } from '#shell/chromium.ts';

const show =
  (body: string): PortalRoute =>
  (_request, response) => {
    response.setHeader('content-type', 'text/html').end(`<!doctype html><title>Bench</title>${body}`);
  };

const pages = {
  '/still': show('<h1>Invoices</h1>'),
  '/moving':
    show(`<style>div { height: 100vh; background: linear-gradient(90deg, teal, gold) 0 0 / 200% }</style><div></div>
    <script>let moves = 0; const move = (time) => {
      moves++;
      document.querySelector('div').style.backgroundPositionX = time / 10 + 'px';
      requestAnimationFrame(move);
    }; requestAnimationFrame(move);</script>`),
  '/pressed': show(`<body style="height: 100vh; margin: 0; background: black"><script>
    addEventListener('mousedown', () => { document.body.style.background = 'white'; });</script>`),
  /** As heavy as the portals of large companies. */
  '/heavy': show(`<ol></ol><script>
    window.data = Array.from({ length: 1e6 }, (_, index) => ({ index }));
    document.querySelector('ol').innerHTML = '<li><b>Invoice</b> <i>from</i> <u>Nordwind</u>'.repeat(10_000);</script>`),
};

/** Completes when the tab has loaded the address. */
async function untilAt(rpc: RpcClient, id: string, url: string): Promise<void> {
  for await (const { tabs } of await rpc.browser.state()) {
    if (tabs.some((tab) => tab.id === id && tab.url === url && !tab.loading)) return;
  }
}

/** Until the browser has started by itself and shows the address. */
async function measureBareStart(url: string): Promise<number> {
  const profile = await mkdtemp(path.join(tmpdir(), 'quillkite-bench-'));
  const startedAt = performance.now();
  const { connection, close } = await launchBrowser(profile, [headlessSwitch, url]);
  const isThere = async () => {
    const { targetInfos } = await connection.browser.send('Target.getTargets', {});
    return targetInfos.some((target) => target.url === url && target.title === 'Bench');
  };
  while (!(await isThere())) await sleep(5);
  const duration = performance.now() - startedAt;
  await close();
  await rm(profile, { recursive: true, force: true, maxRetries: 5 });
  return duration;
}

function countPictures(page: Page, seconds: number): Promise<number> {
  return page.evaluate(async (time) => {
    // oxlint-disable-next-line typescript/unbound-method -- called below with the context that it belongs to
    const { drawImage } = CanvasRenderingContext2D.prototype;
    let pictures = 0;
    CanvasRenderingContext2D.prototype.drawImage = function draw(
      this: CanvasRenderingContext2D,
      ...picture: unknown[]
    ) {
      pictures++;
      return Reflect.apply(drawImage, this, picture);
    };
    await new Promise((resolve) => setTimeout(resolve, time * 1000));
    CanvasRenderingContext2D.prototype.drawImage = drawImage;
    return pictures / time;
  }, seconds);
}

/** From the press until the canvas is white. */
async function measurePress(page: Page): Promise<number> {
  const changed = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const canvas = document.querySelector('canvas');
        const context = canvas?.getContext('2d');
        let pressedAt = 0;
        canvas?.addEventListener('mousedown', (event) => (pressedAt = event.timeStamp), { once: true });
        const look = () => {
          if (pressedAt && context?.getImageData(10, 10, 1, 1).data[0] === 255) resolve(performance.now() - pressedAt);
          else setTimeout(look);
        };
        look();
      }),
  );
  await page.locator('canvas').click({ position: { x: 100, y: 100 } });
  return changed;
}

const scenario: Scenario = {
  runs: 3,
  async measure() {
    await using portal = await startPortal(pages);
    await using app = await launchApp({ parameters: ['--enable-cli'] });
    const { page, processId = 0 } = app;
    const rpc = await connectAsScript(app.userData);
    // Leaves 1000 by 640 pixels to the vendor's page.
    await page.setViewportSize({ width: 1320, height: 695 });
    await page.evaluate("location.hash = '/gallery/browser'");
    await page.getByRole('heading', { name: 'Browser' }).waitFor();
    const open = async (id: string, path: string) => {
      await rpc.sampleRuns.start({ id, title: id, url: portal.url + path });
      await untilAt(rpc, id, portal.url + path);
    };
    const go = async (path: string) => {
      await rpc.browser.navigate({ tabId: 'first', action: 'url', url: portal.url + path });
      await untilAt(rpc, 'first', portal.url + path);
    };
    // What the start has left to do is not measured.
    await sleep(8000);
    const programLoad = await measureLoad(processId, 10);
    const measureTabLoad = async () => Math.max(0, (await measureLoad(processId, 10)) - programLoad);

    const bareStart = await measureBareStart(`${portal.url}/still`);
    const requestedAt = performance.now();
    await open('first', '/still');
    const firstPage = performance.now() - requestedAt;

    await rpc.browser.show();
    await page.locator('canvas').waitFor();
    await sleep(3000);
    const stillLoad = await measureTabLoad();
    await go('/moving');
    const readMoves = async () => Number(await readVendorPage(app.userData, portal.url, 'moves'));
    const movesBefore = await readMoves();
    const countedAt = performance.now();
    const pictures = await countPictures(page, 3);
    const moves = ((await readMoves()) - movesBefore) / ((performance.now() - countedAt) / 1000);
    const presses: number[] = [];
    for (let press = 0; press < 5; press++) {
      await go(`/pressed?${press}`);
      await sleep(300);
      presses.push(await measurePress(page));
    }
    await rpc.browser.hide();
    await go('/still');
    await sleep(5000);
    const idleLoad = await measureTabLoad();

    const memoryBefore = await measureMemory(processId);
    await go('/heavy');
    for (const id of ['second', 'third', 'fourth', 'fifth']) await open(id, '/heavy');
    const memory = (await measureMemory(processId)) - memoryBefore;

    return [
      {
        name: 'request to first page of a new tab',
        unit: 'ms',
        value: firstPage,
        bareValue: bareStart,
        limit: '500 ms',
      },
      {
        name: 'pictures of a moving page, 1000 by 640',
        unit: '/s',
        value: pictures,
        bareValue: moves,
        limit: '50 /s and more',
      },
      {
        name: 'press to changed picture',
        unit: 'ms',
        value: presses.toSorted((a, b) => a - b)[2] ?? 0,
        limit: '50 ms',
      },
      { name: 'processor for a still tab that is seen', unit: '%', value: stillLoad, limit: '5 %' },
      { name: 'processor for a still tab that is not', unit: '%', value: idleLoad, limit: '2 %' },
      { name: 'memory of five heavy tabs', unit: 'MB', value: memory, limit: '1500 MB' },
    ];
  },
};
export default scenario;
