import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { addLongRecords } from '#e2e/crowded-organization.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { addFurtherRecords, addOddRecords } from '#e2e/odd-records.ts';
import { visitPlaces } from '#e2e/places.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';

test('whatever one member has stored, the others open every page, add documents and start new devices', async () => {
  const sync = await startTestSync();
  const { organization, owner, member, server } = sync;
  addLongRecords(organization);
  addFurtherRecords(organization);
  const listChanges = addOddRecords(organization);
  const countInvoices = () => (organization.invoices.$isLoaded ? organization.invoices.$jazz.raw.keys().length : 0);
  const invoiceCount = countInvoices();
  await owner.account.$jazz.waitForAllCoValuesSync();

  const options = { parameters: ['--enable-cli'], env: signInVariables(server.url, member.credentials) };
  await using app = await launchApp(options);
  const { page, userData } = app;
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(String(error.stack)));
  await visitPlaces(page, async (place) => {
    const isBroken = page.getByText(/Something went wrong|This could not be shown/);
    if ((await isBroken.count()) > 0) faults.push(place);
  });
  expect(faults).toEqual([]);

  const filepath = path.join(userData, 'invoice.pdf');
  await writeFile(filepath, makePdf());
  const rpc = await connectAsScript(userData);
  await rpc.app.addLocalInvoice({ filepath, organizationId: organization.$jazz.id });
  await using device = await launchApp(options);
  await device.page.waitForURL(/#\/org\//);
  await expect(device.page.getByRole('option').first()).toBeVisible();
  await expect.poll(countInvoices).toBe(invoiceCount + 1);
  // Each document in the trash gets a day on which it leaves.
  expect(listChanges().filter((change) => !change.startsWith('deletedAt'))).toEqual([]);
  await sync.close();
}, 900_000);

test('what cannot be loaded or read is said, and the rest works', async () => {
  const sync = await startTestSync();
  const { organization, owner, member, server } = sync;
  addLongRecords(organization);
  const { raw } = organization.$jazz;
  raw.set('invoices', raw.get('runHistory'));
  raw.set('pluginInstances', 'co_zNobodyHasThisRecord');
  const [destination] = organization.exportDestinations?.$isLoaded ? organization.exportDestinations : [];
  destination?.$jazz.raw.set('startDate', 'tomorrow');
  await owner.account.$jazz.waitForAllCoValuesSync();
  await using app = await launchApp({ env: signInVariables(server.url, member.credentials) });
  const { page } = app;
  const notice = page.getByRole('note').filter({ hasText: 'could not be loaded: Invoices, Integrations.' });

  await expect(notice).toBeVisible();
  await expect(page.getByPlaceholder('Search invoices')).toBeVisible();
  await expect(page.getByText(/Loading|No invoices/)).toBeHidden();
  await page.getByRole('button', { name: 'Inbox' }).click();
  await expect(page.getByRole('option').first()).toBeVisible();
  await page.getByTestId('sidebar').getByRole('button', { name: 'Settings' }).first().click();
  await expect(notice).toBeVisible();

  await page.getByRole('link', { name: 'Export' }).click();
  const warning = page.getByText('Check settings');
  await expect(warning).toBeVisible();
  await page.getByRole('button', { name: 'Integration actions' }).first().click();
  await page.getByRole('menuitem', { name: 'Edit integration' }).click();
  await page.getByRole('button', { name: 'Save changes' }).click();
  await expect(warning).toBeHidden();
  await sync.close();
});
