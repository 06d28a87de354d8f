/*
 * Measures how long the export dialog blocks the page when there are 10,000 documents and eight
 * destinations. The device is prepared with webhooks, the first of which has a completed status
 * for every invoice. The bench then opens the dialog and chooses that destination, and takes the
 * longest task of each step.
 */
import { setImmediate } from 'node:timers/promises';
import { launchApp, type LaunchOptions } from '#e2e/launch-app.ts';
import {
  ExportDestinationList,
  ExportStatus,
  ExportStatusMap,
  WebhookDestination,
} from '#main/data/shared/export-destination.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { prepareDevice } from '#scripts/bench/device-with-documents.ts';
import { measureLongestTask } from '#scripts/bench/longest-task.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const documentCount = 10_000;
const destinationCount = 8;

/** The first destination has all documents already. */
async function addDestinations({ $jazz, invoices }: Organization): Promise<void> {
  // Narrows the type, so that the invoices can be read below.
  if (!invoices.$isLoaded) throw new Error('unreachable');
  const { owner } = $jazz;
  const sent = ExportStatusMap.create({}, owner);
  for (const [index, key] of invoices.$jazz.raw.keys().entries()) {
    const status = ExportStatus.create({ status: 'completed', timestamp: new Date() }, owner);
    // The status is filed under the invoice's own ID, which is the value in the raw list, not the
    // key. Writing raw IDs avoids loading 10,000 invoices.
    sent.$jazz.raw.set(invoices.$jazz.raw.get(key) as string, status.$jazz.id);
    // The server takes a silent connection for a dead one.
    if (index % 500 === 0) await setImmediate();
  }
  const destinations = Array.from({ length: destinationCount }, (_, index) => {
    // The other destinations get an empty map each, so all documents are still open for them.
    const exports = index === 0 ? sent : ExportStatusMap.create({}, owner);
    return WebhookDestination.create(
      { type: 'webhook', enabled: true, name: `Target ${index}`, url: 'http://127.0.0.1:1', exports },
      owner,
    );
  });
  $jazz.set('exportDestinations', ExportDestinationList.create(destinations, owner));
}

/**
 * Keeps the promise, so the costly preparation happens once even if measure is called again.
 */
let device: Promise<LaunchOptions> | undefined;

const scenario: Scenario = {
  runs: 1,
  async measure() {
    device ??= prepareDevice(documentCount, addDestinations);
    const app = await launchApp(await device);
    const { page } = app;
    await page.getByRole('button', { name: 'View export sync status' }).click();
    // Syncing has to be over first, or its work could be taken for that of the dialog.
    await page.getByText('Up to date').waitFor({ timeout: 120_000 });
    await page.keyboard.press('Escape');

    const dialog = page.getByRole('dialog', { name: 'Export documents' });
    // The action ends when the text is visible, so the work up to that point is included.
    const open = await measureLongestTask(page, async () => {
      await page.getByRole('button', { name: 'Export', exact: true }).first().click();
      await dialog.getByText('missing PDF').waitFor();
    });
    // Opened outside the measurement, which is meant for the choice alone.
    await dialog.getByRole('combobox', { name: 'Export to' }).click();
    // Target 0 has everything already, so the dialog must find a status for each of the 10,000
    // documents before it can say that there is nothing to send.
    const plan = await measureLongestTask(page, async () => {
      await page.getByRole('option', { name: 'Target 0' }).click();
      await dialog.getByText('No documents to send').waitFor();
    });
    await app.quit();
    return [
      { name: `dialog opens with ${documentCount} documents`, unit: 'ms', value: open, limit: '100 ms' },
      { name: `plan for a destination of ${destinationCount}`, unit: 'ms', value: plan, limit: '100 ms' },
    ];
  },
};
export default scenario;
