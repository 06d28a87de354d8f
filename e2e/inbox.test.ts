import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { shareApp } from '#e2e/share-app.ts';
import { OtherDocument, PluginInstance, RunHistory, RunHistoryEntry } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { Vendor } from '#main/data/shared/vendor.ts';

/** Three mails of Nordwind, one of Acme, and one without a vendor; and a mailbox whose last run has failed. */
function addMail({ unsortedInvoices, vendors, pluginInstances }: Organization): void {
  if (!unsortedInvoices.$isLoaded || !vendors.$isLoaded) throw new Error('unreachable');
  const { owner } = vendors.$jazz;
  const now = new Date();
  const failure = RunHistoryEntry.create(
    {
      startedAt: now,
      finishedAt: now,
      duration: 0,
      result: 'error',
      pluginId: 'mail',
      runOptions: { startDate: '2026-01-01', debug: false, healWithAgent: undefined, config: undefined },
      documentsFound: { invoices: undefined },
    },
    owner,
  );
  const mailbox = { name: 'Mail', pluginId: 'mail', runHistory: RunHistory.create([failure], owner) };
  if (pluginInstances?.$isLoaded) pluginInstances.$jazz.push(PluginInstance.create(mailbox, owner));
  const [nordwind, acme] = ['Nordwind', 'Acme'].map((name, place) => {
    const rules = { detectRules: [], ignoreRules: [], acceptanceMode: 'manual_review', hasInteracted: false } as const;
    const vendor = Vendor.create({ ...rules, name, key: name, lastInvoiceReceivedAt: new Date(9 - place) }, owner);
    vendors.$jazz.push(vendor);
    return vendor;
  });
  unsortedInvoices.$jazz.raw.set('mail||gone', 'co_zGoneForEverybody');
  for (const [place, vendor] of [nordwind, nordwind, nordwind, acme, undefined].entries()) {
    const _id = `mail||${place}`;
    const fields = { _id, type: 'other', provider: 'mail', date: new Date(2026, 11, 9 - place), vendor } as const;
    unsortedInvoices.$jazz.set(_id, OtherDocument.create({ ...fields, documentId: `D-${place}` }, owner));
  }
}

const findApp = shareApp({ addRecords: addMail });

/** Keeps all that a page has shown since it began to load. */
const keepShown = `
  const shown = new Set();
  new MutationObserver(() => shown.add(document.querySelector('#root')?.textContent))
    .observe(document, { childList: true, subtree: true, characterData: true });
  window.listShown = () => [...shown].join();
`;

test('no page says that there is nothing before it knows', async () => {
  const { page } = findApp();
  await page.getByRole('button', { name: 'Inbox' }).click();
  await expect(page.locator('[data-active]')).toHaveText([/Nordwind/, /D-0/]);
  await page.context().addInitScript({ content: keepShown });
  const organization = page.url().replace('/unknown-vendors', '');
  for (const [address, known, untrue] of [
    ['/unknown-vendors', 'D-0', 'Inbox is empty'],
    ['/settings/vendors', 'Nordwind', 'No vendors found'],
    ['/settings/plugins', 'All plugins', 'Recommended'],
    ['/collect', '1 integration needs you', 'All good'],
  ] as const) {
    await page.goto(organization + address);
    await page.reload();
    await expect(page.getByText(known).first()).toBeVisible();
    expect(await page.evaluate('listShown()')).not.toContain(untrue);
  }
});

test('the inbox is emptied by keyboard', async () => {
  const { page } = findApp();
  const open = page.locator('[data-active]');

  await page.getByRole('button', { name: 'Inbox' }).click();
  await expect(open).toHaveText([/Nordwind.*3/, /D-0/]);
  await page.getByRole('button', { name: 'Remove unavailable' }).click();
  await expect(page.getByText('Removed 1 unavailable document')).toBeVisible();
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
