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
