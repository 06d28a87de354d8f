import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { addInvoicesWithFiles, listNumbers } from '#e2e/folder-export.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import {
  DatevDestination,
  type ExportDestination,
  ExportDestinationList,
  FilesystemDestination,
  WebhookDestination,
} from '#main/data/shared/export-destination.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { answerDatev } from '#services/export-services/document-services.ts';
import { startExportServices } from '#services/export-services/start-export-services.ts';

interface AtOnceOptions {
  readonly documentCount: number;
  /** So many destinations of each kind get the documents side by side. */
  readonly destinationsOfAKind: number;
  /** The second member begins up to so much later. */
  readonly latestStartMs: number;
}

/**
 * Two members send the same documents to the same destinations at the same moment, each with a program of their own.
 * Gives what each destination has got, by its own account.
 */
export async function exportAtOnce({ documentCount, destinationsOfAKind, latestStartMs }: AtOnceOptions) {
  const sync = await startTestSync();
  const { organization, group, owner, member } = sync;
  const arrivals = new Map<string, string[]>();
  const arrive = (destination: string, text: string) =>
    void arrivals.set(destination, [...(arrivals.get(destination) ?? []), text]);
  const takeForDatev = answerDatev(() => undefined);
  const services = await startExportServices({
    // DATEV leaves out what it has, but whoever sends it twice has not noticed that somebody else did.
    'datev-documents': async (request) => {
      const [, client = '', id = ''] = /\/clients\/([^/]+)\/documents\/(.+)$/.exec(request.url) ?? [];
      arrive(client, id);
      return takeForDatev(request);
    },
    hook: async (request) => {
      const { id } = (await request.json()) as { id: string };
      arrive(new URL(request.url).pathname, id);
      return new Response('Thank you');
    },
  });

  await addInvoicesWithFiles(organization, listNumbers(documentCount));
  const folder = await mkdtemp(path.join(tmpdir(), 'quillkite-target-'));
  const destinations: ExportDestination[] = [];
  const folders: string[] = [];
  for (let index = 0; index < destinationsOfAKind; index++) {
    const directoryPath = await mkdtemp(path.join(folder, 'destination-'));
    folders.push(directoryPath);
    const pattern = { patternMode: 'custom', filePattern: '{{year}}' } as const;
    const tokens = { accessToken: 'token', refreshToken: 'next', tokenExpiresAt: Date.now() + 3_600_000 };
    destinations.push(
      FilesystemDestination.create({ type: 'filesystem', enabled: true, directoryPath, ...pattern }, group),
      WebhookDestination.create({ type: 'webhook', enabled: true, url: `${services.url}/hook/${index}` }, group),
      DatevDestination.create({ type: 'datev', enabled: true, datevClientId: `client-${index}`, ...tokens }, group),
    );
  }
  organization.$jazz.set('exportDestinations', ExportDestinationList.create(destinations, group));
  await owner.account.$jazz.waitForAllCoValuesSync();

  const launch = async ({ credentials }: typeof owner) => {
    const env = {
      ...signInVariables(sync.server.url, credentials),
      QUILLKITE_EXPORT_SERVICES_URL: services.url,
      DATEV_CLIENT_ID: 'quillkite',
    };
    const app = await launchApp({ parameters: ['--enable-cli'], env });
    await expect(app.page.getByRole('option').first()).toBeVisible();
    return { app, rpc: await connectAsScript(app.userData) };
  };
  const programs = await Promise.all([owner, member].map(launch));
  const results = await Promise.all(
    destinations.flatMap(({ $jazz }) => {
      const latenessMs = Math.random() * latestStartMs;
      return programs.map(async ({ rpc }, index) => {
        if (index > 0) await sleep(latenessMs);
        const ids = { organizationId: organization.$jazz.id, destinationId: $jazz.id };
        // No call waits longer than five minutes for its answer; the next one waits for what is still running.
        return rpc.exports.syncAllUnsynced(ids).catch(() => rpc.exports.syncAllUnsynced(ids));
      });
    }),
  );
  for (const directory of folders) {
    for (const name of await readdir(directory)) {
      arrive(directory, await readFile(path.join(directory, name), 'utf8'));
    }
  }
  await Promise.all(programs.map(({ app }) => app[Symbol.asyncDispose]()));
  services.close();
  await sync.close();
  await rm(folder, { recursive: true });
  return { arrivals: [...arrivals.values()], results };
}
