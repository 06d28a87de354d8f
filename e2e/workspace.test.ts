/*
 * Checks that theme, window size and sidebar width are right from the first moment of a start. One
 * run changes all three and is killed once the settings file holds theme and size; a second start
 * on the same folder must then show them without the browser's own storage.
 */
import { readFile, rm } from 'node:fs/promises';
import path from 'node:path';
import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';

/**
 * A sidebar without a box counts as 0, so a poll can wait for it.
 */
const readWidth = async ({ page }: RunningApp) => (await page.getByTestId('sidebar').boundingBox())?.width ?? 0;

test("the system's theme holds before any script runs, and a chosen one from the first frame of the next start", async () => {
  await using app = await launchApp();
  const readColors = async () => {
    // The program sets it too, as soon as the page has told its theme.
    await app.page.emulateMedia({ colorScheme: 'dark' });
    return app.page.evaluate(() => {
      const { documentElement: root, body } = document;
      const { className } = root;
      const colors = ['', 'light', 'dark'].map((name) => {
        root.className = name;
        return getComputedStyle(body).backgroundColor;
      });
      // The page sets it anew only when the system's theme changes.
      root.className = className;
      return colors;
    });
  };
  // The first colour is left out, since the program may have changed the emulated theme meanwhile.
  // The poll then expects the page without a class to look dark under a dark system.
  const [, light, dark] = await readColors();
  await expect.poll(readColors).toEqual([dark, light, dark]);
  await app.page.emulateMedia({ colorScheme: 'light' });
  await expect(app.page.locator('html')).toHaveClass(/light/);

  const browser = await app.page.context().newCDPSession(app.page);
  const { windowId } = await browser.send('Browser.getWindowForTarget');
  await browser.send('Browser.setWindowBounds', { windowId, bounds: { width: 1111, height: 777 } });
  const width = await readWidth(app);
  // The sidebar's right edge lies at its width, so the drag starts there and adds 40 pixels.
  await app.page.mouse.move(width, 300);
  await app.page.mouse.down();
  await app.page.mouse.move(width + 40, 300, { steps: 2 });
  await app.page.mouse.up();
  await app.page.getByRole('button', { name: 'Settings' }).click();
  await app.page.getByRole('combobox', { name: 'Theme' }).click();
  await app.page.getByRole('option', { name: 'Dark' }).click();
  await expect(app.page.locator('html')).toHaveClass(/dark/);
  const readSettings = async () =>
    JSON.parse(await readFile(path.join(app.userData, 'settings.json'), 'utf8')) as unknown;
  await expect.poll(readSettings).toMatchObject({ theme: 'dark', mainWindowSize: [1111, 777] });
  // A kill leaves no chance to save on the way out.
  await app.kill();

  // The browser stores for our page seconds late: nothing of it may be left.
  await rm(path.join(app.userData, 'pages', 'Default', 'Local Storage'), { recursive: true });
  await using next = await launchApp({ userData: app.userData });
  // Fetches the page's source, which shows the class before any script could set it.
  const firstClass = await next.page.evaluate(
    async () => /<html class="(.*?)"/.exec(await (await fetch('/')).text())?.[1],
  );
  expect(firstClass).toBe('dark');
  await expect(next.page.locator('html')).toHaveClass(/dark/);
  expect(await next.page.evaluate(() => [outerWidth, outerHeight])).toEqual([1111, 777]);
  // With 0 digits, a difference below half a pixel is accepted.
  await expect.poll(() => readWidth(next)).toBeCloseTo(width + 40, 0);
});
