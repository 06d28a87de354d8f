import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { startExportServices } from '#services/export-services/start-export-services.ts';
import { loadFirstRecords } from '#services/first-records.ts';
import { startSyncServer } from '#services/sync-server.ts';
import { startWebApi } from '#services/web-api/start-web-api.ts';

// The maker's services in a small local form, all in one process: the application starts it with the folder of its
// data; `npm run services` starts it alone.
const folder = path.resolve(process.argv[2] ?? '.services');
mkdirSync(folder, { recursive: true, mode: 0o700 });

// Whoever started this process starts it again.
const sync = await startSyncServer({ folder, onFailure: () => process.exit(1) });
const { maker, sharedSecretsId } = await loadFirstRecords(folder, sync);
const webApi = await startWebApi({ folder, syncServer: sync.url, maker, sharedSecretsId });

async function stop() {
  await webApi.close();
  await sync.close();
  process.exit(0);
}

if (process.send) {
  process.send({ syncServer: sync.url, webApi: webApi.url, sharedSecretsId });
  // The channel closes when the application quits, and also when it crashes.
  process.once('disconnect', () => void stop());
  // The application ended before the answer reached it.
  process.once('error', () => void stop());
  // Ctrl+C in a terminal, and closing it, reach this process too; the application still needs it to quit in order.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => {});
} else {
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void stop());
  const { url } = await startExportServices();
  console.log(`The services are running. Start the program with

  QUILLKITE_SYNC_SERVER_URL=${sync.url} QUILLKITE_API_BASE_URL=${webApi.url} \\
  QUILLKITE_SHARED_SECRETS_ID=${sharedSecretsId} \\
  QUILLKITE_EXPORT_SERVICES_URL=${url} DATEV_CLIENT_ID=quillkite npm start

Every export destination then takes documents with any key, paperless at ${url}/paperless and webhooks at
${url}/webhook. What has arrived: ${url}/received`);
}
