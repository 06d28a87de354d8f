import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { InvoiceDocument } from '#main/data/shared/document.ts';
import {
  ExportDestinationList,
  FilesystemDestination,
  WebhookDestination,
} from '#main/data/shared/export-destination.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import type { ExportSyncResult } from '#main/exports/shared/export-sync.ts';
import { createFileStream } from '#main/intake/synced-files.ts';

/** and so on. */
export const listNumbers = (count: number): string[] => Array.from({ length: count }, (_, index) => `R-${index}`);

/** Adds documents, each with a file of its own. */
export async function addInvoicesWithFiles(
  { invoices }: Organization,
  numbers: readonly string[],
  date = new Date(),
): Promise<void> {
  if (!invoices.$isLoaded) throw new Error('unreachable');
  const group = invoices.$jazz.owner;
  for (const invoiceId of numbers) {
    const pdf = await createFileStream(new TextEncoder().encode(`PDF of ${invoiceId}`), 'application/pdf', group);
    const fields = { _id: `shop||${invoiceId}`, type: 'invoice', provider: 'shop', date } as const;
    invoices.$jazz.set(fields._id, InvoiceDocument.create({ ...fields, invoiceId, pdf }, group));
  }
}

/** An organization whose documents and so on are due in a folder, and a device of its owner. */
export async function prepareFolderExport(documentCount: number) {
  const sync = await startTestSync();
  const { organization, group, owner } = sync;
  await addInvoicesWithFiles(organization, listNumbers(documentCount));
  const folder = await mkdtemp(path.join(tmpdir(), 'quillkite-target-'));
  const destination = FilesystemDestination.create(
    { type: 'filesystem', enabled: true, directoryPath: folder, patternMode: 'custom', filePattern: '{{invoiceId}}' },
    group,
  );
  const destinations = ExportDestinationList.create([destination], group);
  organization.$jazz.set('exportDestinations', destinations);
  await owner.account.$jazz.waitForAllCoValuesSync();

  const userData = await mkdtemp(path.join(tmpdir(), 'quillkite-'));
  /** Gives its id. */
  const addDestination = async (added: (typeof destinations)[number]): Promise<string> => {
    destinations.$jazz.push(added);
    await owner.account.$jazz.waitForAllCoValuesSync();
    return added.$jazz.id;
  };
  return {
    folder,
    group,
    addDestination,
    addWebhook: (url: string) =>
      addDestination(WebhookDestination.create({ type: 'webhook', enabled: true, url }, group)),
    /** Cuts everybody off from the sync server until the returned function is called. */
    interrupt: () => sync.interrupt(),
    /** Documents that a destination has not got, by the texts of all that it has, and of which an export said nothing. */
    countLost(texts: readonly (string | undefined)[], { results }: Pick<ExportSyncResult, 'results'>): number {
      const named = new Set(results.flatMap(({ invoiceId, success }) => (success ? [] : [invoiceId])));
      const documents = organization.invoices.$isLoaded ? Object.values(organization.invoices) : [];
      return documents.filter(
        (document) =>
          document.$isLoaded && !texts.includes(`PDF of ${document.invoiceId}`) && !named.has(document.$jazz.id),
      ).length;
    },
    /** Starts the program on the device and gives what begins the export. */
    async launch(env: Record<string, string> = {}) {
      const app = await launchApp({
        userData,
        parameters: ['--enable-cli'],
        env: {
          ...signInVariables(sync.server.url, owner.credentials),
          ...env,
        },
      });
      const rpc = await connectAsScript(userData);
      // The page answers for the account once the main process has it as well.
      await expect.poll(() => app.page.evaluate(() => window.api.getPendingAuthCredentials())).toBeFalsy();
      const organizationId = organization.$jazz.id;
      const exportAll = (destinationId = destination.$jazz.id) =>
        rpc.exports.syncAllUnsynced({ organizationId, destinationId });
      return { app, exportAll };
    },
    async [Symbol.asyncDispose]() {
      await sync.close();
      for (const used of [folder, userData]) await rm(used, { recursive: true, maxRetries: 5 });
    },
  };
}
