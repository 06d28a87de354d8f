import { rmSync } from 'node:fs';
import { mkdtemp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Page } from 'playwright';
import { launchApp, type LaunchOptions } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { writeLargeOrganization } from '#scripts/bench/large-organization.ts';
import { startSyncServer } from '#services/sync-server.ts';

/** An organization on a server, and a device that has shown all its documents before: how to start the program there. */
export async function prepareDevice(
  documentCount: number,
  addMore?: (organization: Organization) => Promise<void>,
): Promise<LaunchOptions> {
  const folder = await mkdtemp(path.join(tmpdir(), 'documents-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  const { credentials } = await writeLargeOrganization(folder, documentCount, addMore);
  const server = await startSyncServer({ folder });
  const options = {
    userData: path.join(folder, 'user-data'),
    env: signInVariables(server.url, credentials),
  };
  const app = await launchApp(options);
  await waitUntilKept(app.page, documentCount);
  await app.quit();
  return options;
}

/** The rows are kept a little after the last document has loaded; the next start shows them. */
async function waitUntilKept(page: Page, documentCount: number): Promise<void> {
  while ((await countKeptRows(page)) !== documentCount) await page.waitForTimeout(1000);
}

const countKeptRows = (page: Page) =>
  page.evaluate(async () => {
    const databases = await indexedDB.databases();
    // To open a database that is not there yet would make an empty one.
    if (!databases.some(({ name }) => name === 'document-rows')) return 0;
    const finish = <Value>(request: IDBRequest<Value>) =>
      new Promise<Value>((resolve) => request.addEventListener('success', () => resolve(request.result)));
    const database = await finish(indexedDB.open('document-rows'));
    const blocks = await finish(database.transaction('blocks').objectStore('blocks').getAll());
    database.close();
    return blocks.flat().length;
  });
