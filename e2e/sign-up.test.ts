import { readFile } from 'node:fs/promises';
import path from 'node:path';
import type { Page } from 'playwright';
import { test } from 'vitest';
import { dragFiles } from '#e2e/drop-files.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { signIn, signUp } from '#e2e/sign-up.ts';
import { startServices } from '#e2e/start-services.ts';
import { openUserBrowser } from '#e2e/user-browser.ts';

const grace = { name: 'Grace Hopper', email: 'grace@example.com' };
const alan = { name: 'Alan Turing', email: 'alan@example.com' };

async function createOrganization(page: Page, name: string) {
  await page.getByRole('button', { name: 'Create a new organization' }).click();
  await page.getByLabel('Company Name').fill(name);
  await page.getByRole('button', { name: 'Create Organization' }).click();
  await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
}

async function signOut(page: Page, name: string) {
  await page.getByRole('button', { name }).click();
  await page.getByRole('menuitem', { name: 'Logout' }).click();
  await expect(page.getByText('Welcome to Quillkite')).toBeVisible();
}

async function goTo(page: Page, route: string) {
  await page.evaluate((hash) => (location.hash = hash), route);
}

test('two people share an organization until it is deleted', async () => {
  await using services = await startServices();
  await using browser = await openUserBrowser();
  await using first = await launchApp({ isNewcomer: true, env: services.env });
  await using second = await launchApp({ isNewcomer: true, env: services.env });

  await signUp(first, browser, grace);
  await expect(first.page.getByText('Welcome, Grace Hopper!')).toBeVisible();
  await createOrganization(first.page, 'Hopper & Co');
  await goTo(first.page, '/orgs');
  await first.page.getByRole('button', { name: 'Invite' }).click();
  await expect(first.page.getByText('Copied invite link')).toBeVisible();
  const invite = await first.page.evaluate(() => navigator.clipboard.readText());

  await signUp(second, browser, alan);
  await second.page.getByRole('button', { name: 'Join an existing one' }).click();
  const accept = second.page.getByRole('button', { name: 'Accept Invite' });
  await second.page.getByLabel('Invite link').fill('https://example.com/no-invite');
  await accept.click();
  await expect(second.page.getByText('Invalid invite link')).toBeVisible();
  await second.page.getByLabel('Invite link').fill(invite);
  await accept.click();
  await expect(second.page.getByRole('button', { name: 'Hopper & Co' })).toBeVisible();

  const drop = await dragFiles(second.page, [path.resolve('e2e/invoices/invoice-0.pdf')]);
  await drop();
  await goTo(first.page, '/');
  await expect(first.page.getByRole('option')).toHaveCount(1);

  await signOut(second.page, alan.name);
  await signIn(second, browser, alan);
  await expect(second.page.getByRole('option')).toHaveCount(1);

  await first.page.getByRole('button', { name: 'Settings' }).click();
  await expect(first.page.getByText(alan.name)).toBeVisible();
  await first.page.getByRole('button', { name: 'Manage' }).click();
  const remove = first.page.getByRole('dialog').getByRole('button', { name: /Delete 1 organization|Confirm|Action/ });
  await remove.click();
  await remove.click();
  await expect(first.page.getByText('Welcome, Grace Hopper!')).toBeVisible();
  await expect(second.page.getByRole('button', { name: 'Deleted Organization' })).toBeVisible();
  await expect(second.page.getByRole('option')).toHaveCount(0);
  await (
    await dragFiles(second.page, [path.resolve('e2e/invoices/invoice-0.pdf')])
  )();
  await expect(second.page.getByText('This organization has been deleted')).toBeVisible();
  await expect(second.page.getByRole('option')).toHaveCount(0);

  const registered = await readFile(path.join(services.folder, 'received/launches.jsonl'), 'utf8');
  expect(registered.split('\n').length).toBeGreaterThan(2);
});
