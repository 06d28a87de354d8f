import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { Vendor } from '#main/data/shared/vendor.ts';

/** Three mails of Nordwind, one of Acme, and one without a vendor. */
function addMail({ unsortedInvoices, vendors }: Organization): void {
  if (!unsortedInvoices.$isLoaded || !vendors.$isLoaded) throw new Error('unreachable');
  const { owner } = vendors.$jazz;
  const [nordwind, acme] = ['Nordwind', 'Acme'].map((name, place) => {
    const rules = { detectRules: [], ignoreRules: [], acceptanceMode: 'manual_review', hasInteracted: false } as const;
    const vendor = Vendor.create({ ...rules, name, key: name, lastInvoiceReceivedAt: new Date(9 - place) }, owner);
    vendors.$jazz.push(vendor);
    return vendor;
  });
  for (const [place, vendor] of [nordwind, nordwind, nordwind, acme, undefined].entries()) {
    const _id = `mail||${place}`;
    const fields = { _id, type: 'other', provider: 'mail', date: new Date(2026, 11, 9 - place), vendor } as const;
    unsortedInvoices.$jazz.set(_id, OtherDocument.create({ ...fields, documentId: `D-${place}` }, owner));
  }
}

test('the inbox is emptied by keyboard', async () => {
  await using app = await launchApp({ addRecords: addMail });
  const { page } = app;
  const open = page.locator('[data-active]');

  await page.getByRole('button', { name: 'Inbox' }).click();
  await expect(open).toHaveText([/Nordwind.*3/, /D-0/]);
  await page.keyboard.press('Enter');
  await expect(open).toHaveText([/Nordwind.*2/, /D-1/]);
  await page.keyboard.press('Delete');
  await expect(open).toHaveText([/Nordwind.*1/, /D-2/]);

  // The vendor's last one leads to the next vendor, and its last one on from there.
  await page.keyboard.press('Enter');
  await expect(open).toHaveText([/Acme/, /D-3/]);
  await page.getByRole('button', { name: 'Always Ignore' }).click();
  await page.getByRole('button', { name: 'Confirm Ignore' }).click();
  await expect(open).toHaveText([/Unknown/, /D-4/]);
  await page.keyboard.press('Enter');
  await expect(page.getByText('Inbox is empty')).toBeVisible();

  await page.getByRole('button', { name: 'All Invoices' }).click();
  await expect(page.getByRole('option')).toHaveText([/D-0/, /D-2/, /D-4/]);
  await page.getByRole('button', { name: 'Recently Deleted' }).click();
  await expect(page.getByRole('option')).toHaveText([/D-1/, /D-3/]);
});
