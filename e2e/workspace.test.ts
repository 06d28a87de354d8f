import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';

test('settings hold at once, the keyboard leads back to the documents, and signing out forgets the organization', async () => {
  await using app = await launchApp();
  const { page } = app;
  await page.getByRole('button', { name: 'Settings' }).click();

  const name = page.getByRole('textbox', { name: 'Name', exact: true });
  await name.fill('Acme Europe');
  await name.press('Tab');
  await page.getByRole('combobox', { name: 'Language' }).click();
  await page.getByRole('option', { name: 'Deutsch' }).click();
  // The keyboard belongs to the field until the page has it.
  await page.getByRole('heading', { name: 'Einstellungen', exact: true }).click();

  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Acme Europe' })).toBeVisible();

  await page.getByRole('button', { name: 'Anna' }).click();
  await page.getByRole('menuitem', { name: 'Abmelden' }).click();
  await expect(page).toHaveURL(/#\/welcome/);
  expect(await page.evaluate(() => localStorage.getItem('lastSelectedOrganization'))).toBeNull();
});

test("the system's theme holds before any script runs, and a chosen one from the first frame of the next start", async () => {
  await using app = await launchApp();
  await app.page.emulateMedia({ colorScheme: 'dark' });
  const [unscripted, dark] = await app.page.evaluate(() =>
    ['', 'dark'].map((name) => {
      document.documentElement.className = name;
      return getComputedStyle(document.body).backgroundColor;
    }),
  );
  expect(unscripted).toBe(dark);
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
