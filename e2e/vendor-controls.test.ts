import { mkdir, mkdtemp, readdir, readFile, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, test } from 'vitest';
import { expect as expectPage } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { openVendorPage } from '#e2e/person-at-vendor.ts';
import { everydayControls } from '#e2e/portal/everyday-controls.ts';
import { hostileTricks } from '#e2e/portal/hostile-tricks.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';

test('a person uses what a page leaves to the browser', async () => {
  await using portal = await startPortal(everydayControls);
  const folder = await mkdtemp(path.join(tmpdir(), 'controls-'));
  const downloads = path.join(folder, 'saved');
  await mkdir(downloads);
  await writeFile(path.join(folder, 'user-dirs.dirs'), `XDG_DOWNLOAD_DIR="${downloads}"`);
  await using app = await launchApp({ parameters: ['--enable-cli'], env: { XDG_CONFIG_HOME: folder } });
  const { page, read, value, press, drag, isAt } = await openVendorPage(app, `${portal.url}/controls`);

  await drag('#text', [-500, 0], [500, 0]);
  await expect.poll(() => read('String(getSelection())')).toContain('Invoice 2026-0112');
  await drag('#slider', [-60, 0], [60, 0]);
  await expect.poll(() => read('Number(slider.value) > 60')).toBe(true);
  await drag('#scrolled', [9999, -30], [9999, 20]);
  await expect.poll(() => read('scrolled.scrollTop > 100')).toBe(true);
  await drag('#item', [0, 0], '#target');
  await expect.poll(() => read('target.dataset.done')).toBe('an invoice');

  await press('#city');
  await page.keyboard.type('gr');
  await expectPage(page.getByRole('option')).toHaveText(['Graz', 'Grein']);
  for (const key of ['ArrowDown', 'ArrowDown', 'Enter']) await page.keyboard.press(key);
  await expect.poll(() => value('#city')).toBe('Grein');
  await page.keyboard.type(' West');
  await expect.poll(() => value('#city')).toBe('Grein West');
  // German keyboards have the Z where others have the Y.
  const keyboard = await page.context().newCDPSession(page);
  await keyboard.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', key: 'z', code: 'KeyY', modifiers: 2 });
  await expect.poll(() => value('#city')).not.toContain('West');
  await press('#tip');
  await expectPage(page.locator('canvas')).toHaveAttribute('title', 'Valid until March');

  const width = () => read('innerWidth');
  const usual = Number(await width());
  await page.keyboard.press('Control++');
  await expect.poll(width).toBeLessThan(usual);
  await press('#file');
  await expectPage(page.getByRole('status')).toContainText('invoice.pdf is in your downloads.');
  await expect(readdir(downloads)).resolves.toEqual(['invoice.pdf']);
  await page.keyboard.press('Control+0');
  await expect.poll(width).toBe(usual);

  await press('#print');
  await expectPage(page.getByRole('status')).toContainText('Nothing was printed');
  await press('#members');
  const question = page.getByRole('alertdialog');
  await question.getByLabel('Username').fill('ada');
  await question.getByLabel('Password').fill('correct horse');
  await page.keyboard.press('Enter');
  await isAt('/controls/members');
  await expect(read('document.body.textContent')).resolves.toBe('Welcome, Ada');
});

test('a page that misuses all this gets nothing, and can be left', async () => {
  await using portal = await startPortal({ ...everydayControls, ...hostileTricks });
  await using app = await launchApp({ parameters: ['--enable-cli'] });
  const { page, read, press, isAt, goTo } = await openVendorPage(app, `${portal.url}/controls`);
  await page.evaluate(() => navigator.clipboard.writeText('mine'));
  const { port } = JSON.parse(await readFile(path.join(app.userData, 'cli-rpc.json'), 'utf8')) as { port: number };
  await goTo(`${portal.url}/hostile?port=${port}`);
  await isAt('/hostile');

  // By then it has tried everything many times, and its empty windows make room for one that a person wants.
  await expect.poll(() => read('rounds > 50 && performance.now() > 3000')).toBe(true);
  await expect(page.evaluate(() => navigator.clipboard.readText())).resolves.toBe('mine');
  await expectPage(page.getByRole('menu').or(page.getByRole('status'))).toBeHidden();
  await expect(read('reached')).resolves.toEqual([]);

  await press('a');
  await isAt('/controls');

  await goTo(`${portal.url}/hostile/asking`);
  await page.getByRole('alertdialog').getByRole('button').click();
  await expectPage(page.getByRole('alertdialog')).toBeVisible();
  await goTo(`${portal.url}/controls`);
  await isAt('/controls');
  await expectPage(page.getByRole('alertdialog')).toBeHidden();
});
