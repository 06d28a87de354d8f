import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import { co } from 'jazz-tools';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import { startReadingService } from '#e2e/reading-service.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { addPluginInstance, removePluginInstance, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import { startTestSync, type TestMember } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';

const open = ({ page }: RunningApp, name: string) => page.getByRole('button', { name }).click();

const pdf = makePdf();
/** The page gets a file of this size only when it shows it. */
const largePdf = makePdf({ comment: 11_000_000 });
const latePdf = makePdf({ text: 'Total: 12.00' });

test('two members work offline on two devices, and both see everything afterwards, also what AI reads in a late file', async () => {
  const sync = await startTestSync();
  const reading = await startReadingService();
  const organizationId = sync.organization.$jazz.id;
  const launchAs = ({ credentials }: TestMember) => {
    return launchApp({
      parameters: ['--enable-cli'],
      env: { ...signInVariables(sync.server.url, credentials), QUILLKITE_API_BASE_URL: reading.url },
    });
  };
  const addDocument = async ({ userData }: RunningApp, content: Uint8Array) => {
    const filepath = path.join(userData, 'invoice.pdf');
    await writeFile(filepath, content);
    await (await connectAsScript(userData)).app.addLocalInvoice({ filepath, organizationId });
  };
  const fields = { _id: 'first', type: 'other', provider: 'local', date: new Date(Date.now() - 86_400_000) } as const;
  // A third device went offline in the middle of its file.
  const lateFile = co.fileStream().create({ owner: sync.group });
  lateFile.start({ mimeType: 'application/pdf', totalSizeBytes: latePdf.length });
  sync.organization.invoices.$jazz.set('first', OtherDocument.create({ ...fields, pdf: lateFile }, sync.group));
  const mail = OtherDocument.create({ ...fields, _id: 'mail', provider: 'mail', documentId: 'D-1' }, sync.group);
  sync.organization.unsortedInvoices.$jazz.set('mail', mail);
  const organization = await sync.organization.$jazz.ensureLoaded({ resolve: withPluginInstances });
  const instanceId = addPluginInstance(organization, { pluginId: 'shop', name: 'Shop' })?.$jazz.id ?? '';
  await using anna = await launchAs(sync.owner);
  await using ben = await launchAs(sync.member);
  for (const { page } of [anna, ben]) await expect(page.getByRole('option')).toHaveCount(1);
  await ben.page.getByRole('option').click();
  await open(ben, 'AI Analyze');

  for (const app of [anna, ben]) {
    await open(app, 'Inbox');
    await expect(app.page.locator('[data-active]').last()).toHaveText(/D-1/);
  }

  const { app: ofBen } = await connectAsScript(ben.userData);
  await ofBen.setInstanceConfig({ instanceId, config: { password: 'kite-42' } });
  expect(await ofBen.getInstanceConfig({ instanceId })).toEqual({ password: 'kite-42' });

  const reconnect = await sync.interrupt();
  removePluginInstance(organization, instanceId);
  await anna.page.keyboard.press('Enter');
  await ben.page.keyboard.press('Delete');
  for (const [app, count, content] of [
    [anna, 3, largePdf],
    [ben, 2, pdf],
  ] as const) {
    await expect(app.page.getByText('Inbox is empty')).toBeVisible();
    await open(app, 'All Invoices');
    await addDocument(app, content);
    await expect(app.page.getByRole('option')).toHaveCount(count);
    await app.page.getByRole('option').first().click();
    await expect(app.page.locator('canvas[data-drawn=true]').first()).toBeVisible();
  }
  await reconnect();

  // What one has accepted and the other deleted lies in the trash for both.
  for (const app of [anna, ben]) {
    await open(app, 'Recently Deleted');
    await expect(app.page.getByRole('option')).toHaveText([/D-1/]);
    await open(app, 'All Invoices');
    await expect(app.page.getByRole('option')).toHaveCount(3);
  }
  lateFile.push(latePdf);
  lateFile.end();
  for (const { page } of [anna, ben]) await expect(page.getByRole('option').last()).toContainText('12.00');

  // No password stays behind on a device where nobody has removed the integration.
  await expect.poll(() => ofBen.getInstanceConfig({ instanceId })).toEqual({});

  // Whoever is removed meanwhile hears that the others do not get what came later.
  const reconnectAgain = await sync.interrupt();
  sync.group.removeMember(sync.member.account);
  await addDocument(ben, pdf);
  await expect(ben.page.getByRole('option')).toHaveCount(4);
  await reconnectAgain();
  await expect(ben.page.getByText('does not count for the others')).toBeVisible();
  await expect(anna.page.getByRole('option')).toHaveCount(3);
  // Nor does he see the documents any more.
  await expect(ben.page.getByText('Failed to load organization')).toBeVisible();
  await open(ben, 'Manage organizations');
  await expect(ben.page.getByText('Welcome, Ben!')).toBeVisible();
  reading.close();
  await sync.close();
});
