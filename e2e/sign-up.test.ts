import { expect } from 'playwright/test';
import { test } from 'vitest';
import { launchApp } from '#e2e/launch-app.ts';
import { openUserBrowser } from '#e2e/user-browser.ts';

test('a newcomer signs up, creates an organization and stands in it', async () => {
  await using browser = await openUserBrowser();
  await using app = await launchApp({ isNewcomer: true });
  const { page } = app;

  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  const site = await browser.openPage(await app.takeOpenedLink());
  await site.getByLabel('Name').fill('Grace Hopper');
  await site.getByLabel('E-mail').fill('grace@example.com');
  await site.getByLabel('Password').fill('correct horse');
  await site.getByRole('button', { name: 'Create account' }).click();
  const link = await site.getByRole('link', { name: 'Open Quillkite' }).getAttribute('href');
  await app.startAgain(link ?? '');

  await page.getByLabel('Company Name').fill('Hopper & Co');
  await page.getByRole('button', { name: 'Create Organization' }).click();
  await expect(page).toHaveURL(/org\/co_/);
}, 90_000);
