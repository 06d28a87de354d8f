import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';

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
  const [, light, dark] = await readColors();
  await expect.poll(readColors).toEqual([dark, light, dark]);
  await app.page.emulateMedia({ colorScheme: 'light' });
  await expect(app.page.locator('html')).toHaveClass(/light/);

  await app.page.getByRole('button', { name: 'Settings' }).click();
  await app.page.getByRole('combobox', { name: 'Theme' }).click();
  await app.page.getByRole('option', { name: 'Dark' }).click();
  await expect(app.page.locator('html')).toHaveClass(/dark/);
  await app.quit();

  // Notes what its first script sees, where our own page has loaded no script yet.
  const markup = `<html><div id="root"><p></p></div>
    <script>document.querySelector('p').textContent = matchMedia('(prefers-color-scheme: dark)').matches</script>`;
  const pages = createServer((_request, response) => response.setHeader('content-type', 'text/html').end(markup));
  await once(pages.listen(0, '127.0.0.1'), 'listening');
  const { port } = pages.address() as AddressInfo;
  await using next = await launchApp({
    userData: app.userData,
    env: { QUILLKITE_PAGES_URL: `http://127.0.0.1:${port}` },
  });
  await expect(next.page.locator('p')).toHaveText('true');
  pages.close();
});
