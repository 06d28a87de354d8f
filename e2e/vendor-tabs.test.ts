import { once } from 'node:events';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium, type Locator, type Page } from 'playwright';
import { expect, test } from 'vitest';
import { expect as expectPage } from '#e2e/expect.ts';
import { portalCode, portalUser, startPortal } from '#e2e/portal/start-portal.ts';
import { Shell } from '#shell/shell.ts';
import type { Tab } from '#shell/tab.ts';

async function openShell() {
  const folder = await mkdtemp(path.join(tmpdir(), 'tabs-'));
  const shell = new Shell({
    name: 'quillkite',
    pages: path.resolve('dist/renderer'),
    bridgeScript: await readFile('dist/bridge/index.js', 'utf8'),
    userData: folder,
    headless: true,
    switches: ['--remote-debugging-port=0', '--force-prefers-reduced-motion'],
  });
  const dispose = async () => {
    await shell.quit();
    await rm(folder, { recursive: true, force: true, maxRetries: 5 });
  };
  return { shell, folder, [Symbol.asyncDispose]: dispose };
}

/** The page of ours that shows the tab. */
async function showTab(shell: Shell, tab: Tab): Promise<Page> {
  const window = await shell.openWindow({ page: `index.html#/gallery/tab/${tab.id}`, size: [1300, 800] });
  await once(window, 'ready');
  const [port] = (await readFile(path.join(shell.userData, 'pages', 'DevToolsActivePort'), 'utf8')).split('\n');
  const door = await chromium.connectOverCDP(`http://127.0.0.1:${port}`);
  const page = door
    .contexts()
    .flatMap((context) => context.pages())
    .find((candidate) => candidate.url().includes(tab.id));
  if (!page) throw new Error('No page shows the tab');
  return page;
}

/** Presses an element of the vendor's page where the person sees it. */
async function press(view: Locator, tab: Tab, selector: string, button: 'left' | 'right' = 'left'): Promise<void> {
  const script = `(({ x, y, width, height }) => ({ x: x + width / 2, y: y + height / 2 }))
    (document.querySelector(${JSON.stringify(selector)}).getBoundingClientRect())`;
  await view.click({ position: (await tab.evaluate(script)) as { x: number; y: number }, button });
}

test('a person signs in to a vendor inside our page', async () => {
  await using portal = await startPortal();
  await using app = await openShell();
  const tab = app.shell.session('vendor').openTab();
  await tab.load(portal.url);
  const page = await showTab(app.shell, tab);
  const view = page.locator('canvas');
  const value = (selector: string) => tab.evaluate(`document.querySelector(${JSON.stringify(selector)}).value`);
  await expect.poll(() => tab.evaluate('innerWidth')).toBe(1000);

  await press(view, tab, '[name=user]');
  await page.keyboard.type(portalUser.user);
  await expect.poll(() => value('[name=user]')).toBe(portalUser.user);
  await page.keyboard.press('Tab');
  await page.keyboard.type(portalUser.password);
  await press(view, tab, '[name=country]');
  await page.locator('[data-tab-id] select').selectOption('Germany');
  await expect.poll(() => value('[name=country]')).toBe('de');

  const signedIn = once(tab, 'loaded');
  await press(view, tab, 'button');
  await signedIn;
  await press(view, tab, '[name=code]');
  await page.keyboard.type(portalCode());
  const listed = once(tab, 'loaded');
  await page.keyboard.press('Enter');
  await listed;
  expect(tab.url).toBe(`${portal.url}/invoices`);
  if (process.env.PICTURES) await page.screenshot({ path: path.join(process.env.PICTURES, 'invoices.png') });

  await tab.evaluate('setTimeout(() => (window.answer = confirm("Delete?")), 0)');
  await expectPage(page.getByRole('alertdialog')).toContainText('Delete?');
  if (process.env.PICTURES) await page.screenshot({ path: path.join(process.env.PICTURES, 'dialog.png') });
  await page.getByRole('button', { name: 'OK' }).click();
  await expect.poll(() => tab.evaluate('answer')).toBe(true);

  await press(view, tab, 'h1', 'right');
  await expectPage(page.getByRole('menu')).toBeVisible();
  if (process.env.PICTURES) await page.screenshot({ path: path.join(process.env.PICTURES, 'menu.png') });
  await page.keyboard.press('Escape');
});
