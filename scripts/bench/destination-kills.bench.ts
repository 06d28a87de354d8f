/*
 * Measures whether documents get lost or arrive twice when the program ends in the middle of an
 * export. One device holds a destination of each kind in the table below, and local services
 * collect what arrives in a shared list. Each round starts the program, exports to all
 * destinations at once and breaks in at a random moment after the first arrival. A last round runs
 * undisturbed to send what is left. The list is then split by service name and compared with the
 * results of that last round.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { unzipSync } from 'fflate';
import { prepareFolderExport } from '#e2e/folder-export.ts';
import {
  BuchhaltungsButlerDestination,
  DatevDestination,
  EmailDestination,
  LexwareDestination,
  PaperlessDestination,
  SevDeskDestination,
  WebhookDestination,
} from '#main/data/shared/export-destination.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';
import type { ReceivedDocument } from '#services/export-services/received-documents.ts';
import { startExportServices } from '#services/export-services/start-export-services.ts';

/** Few, as BuchhaltungsButler takes one in seven seconds. */
const documentCount = 14;
/**
 * With 12 rounds the four ends below come up three times each.
 */
const roundCount = Number(process.env['ROUNDS'] ?? 12);
/**
 * Upper bound of the random wait after a round's first arrival, so the ends hit different stages
 * of the export.
 */
const longestRoundMs = 500;
/**
 * A round goes on after this time even if nothing new has come, as happens once all documents have
 * arrived.
 */
const patienceMs = 20_000;
const offlineMs = 1500;
/**
 * Taken in turn by round number. A plain kill stands here twice, so it makes up half of the
 * rounds.
 */
const ends = ['kill', 'quit', 'kill', 'kill without a connection'] as const;

/** A mail has one document, or a ZIP file with many. */
async function readMail(request: Request): Promise<readonly ReceivedDocument[]> {
  const attachment = (await request.formData()).get('attachmentBlob') as File;
  const bytes = new Uint8Array(await attachment.arrayBuffer());
  // Each entry of a ZIP file counts as a document of its own, while any other attachment is one
  // document as a whole.
  const files = attachment.type === 'application/zip' ? Object.values(unzipSync(bytes)) : [bytes];
  const texts = files.map((file) => new TextDecoder().decode(file));
  // The MIME type serves as the service name, which is why two keys of the destinations below are
  // MIME types.
  return texts.map((text) => ({ service: attachment.type, id: text, fields: {}, file: { name: '', text } }));
}

type Device = Awaited<ReturnType<typeof prepareFolderExport>>;
type Create = (url: string, owner: Device['group']) => Parameters<Device['addDestination']>[0];

const on = { enabled: true } as const;
const mail = { type: 'email', ...on, recipientEmail: 'books@example.com' } as const;
const tokens = { accessToken: 'token', refreshToken: 'next', tokenExpiresAt: Date.now() + 3_600_000 };
/** By the names under which the services have received their documents. */
const destinations: Record<string, Create> = {
  // Webhook and Paperless carry their address in the destination itself. The others ignore the
  // first parameter, and the address of the services goes to the program through the environment.
  webhook: (url, owner) => WebhookDestination.create({ type: 'webhook', ...on, url: `${url}/webhook` }, owner),
  buchhaltungsbutler: (_url, owner) => {
    const keys = { apiClient: 'client', apiSecret: 'secret', apiKey: 'key' };
    return BuchhaltungsButlerDestination.create({ type: 'buchhaltungsbutler', ...on, ...keys }, owner);
  },
  lexware: (_url, owner) => LexwareDestination.create({ type: 'lexware', ...on, apiKey: 'key' }, owner),
  sevdesk: (_url, owner) => SevDeskDestination.create({ type: 'sevdesk', ...on, apiKey: 'key' }, owner),
  paperless: (url, owner) =>
    PaperlessDestination.create({ type: 'paperless', ...on, url: `${url}/paperless`, apiToken: 'key' }, owner),
  datev: (_url, owner) => DatevDestination.create({ type: 'datev', ...on, datevClientId: '1', ...tokens }, owner),
  'application/pdf': (_url, owner) => EmailDestination.create(mail, owner),
  'application/zip': (_url, owner) => EmailDestination.create({ ...mail, sendAllDocumentsInSingleEmail: true }, owner),
};

/** Ends the program in several ways while it sends documents to services of all kinds. */
const scenario: Scenario = {
  runs: 1,
  async measure() {
    await using device = await prepareFolderExport(documentCount);
    const services = await startExportServices({
      async api(request) {
        // Mail is the one request answered here. Its documents join the list before the answer
        // goes out, so a mail counts as arrived even if the program dies before it reads the
        // answer.
        if (!request.url.endsWith('/export/email')) return new Response('', { status: 404 });
        services.received.push(...(await readMail(request)));
        return Response.json({ success: true, messageId: 'mail' });
      },
    });
    // In the order of the table, since the results at the end are matched to the names by index.
    const ids: string[] = [];
    for (const create of Object.values(destinations)) {
      ids.push(await device.addDestination(create(services.url, device.group)));
    }
    const env = {
      QUILLKITE_EXPORT_SERVICES_URL: services.url,
      QUILLKITE_API_BASE_URL: services.url,
      DATEV_CLIENT_ID: 'quillkite',
    };

    for (let round = 0; round < roundCount; round++) {
      const { app, exportAll } = await device.launch(env);
      const before = services.received.length;
      // Started but not awaited yet, because the program has to end while they run. With
      // allSettled, an export that fails through the kill does not fail the bench.
      const exports = Promise.allSettled(ids.map((id) => exportAll(id)));
      const patienceEnd = Date.now() + patienceMs;
      while (services.received.length === before && Date.now() < patienceEnd) await sleep(10);
      await sleep(Math.random() * longestRoundMs);
      // Round 5, counted from 0, gives 5 % 4 = 1 and so a quit.
      const end = ends[round % ends.length] ?? 'kill';
      // The connection stays down through the kill and comes back only after the exports have
      // settled, so what was done offline cannot leave the device in this round.
      const reconnect = end === 'kill without a connection' ? await device.interrupt() : undefined;
      if (reconnect) await sleep(offlineMs);
      if (end !== 'quit' && app.processId !== undefined) process.kill(app.processId, 'SIGKILL');
      await app.quit();
      // The exports settle once the program is gone. Waiting here keeps them from reaching into
      // the next round.
      await exports;
      await reconnect?.();
      console.log(`round ${round + 1}, ${end}: ${services.received.length} documents have arrived`);
    }

    const { app, exportAll } = await device.launch(env);
    // Nothing interrupts this round, so Promise.all lets a rejected export fail the bench.
    const results = await Promise.all(ids.map((id) => exportAll(id)));
    await app.quit();
    services.close();
    return Object.keys(destinations).flatMap((name, index) => {
      const result = results[index] ?? { results: [], failed: 0 };
      // Repeats are counted by text: 15 arrivals with 14 different texts make one document sent
      // twice.
      const texts = services.received.filter(({ service }) => service === name).map(({ file }) => file?.text);
      return [
        { name: `${name}: twice`, unit: '', value: texts.length - new Set(texts).size, limit: '0' },
        { name: `${name}: missing without a word`, unit: '', value: device.countLost(texts, result), limit: '0' },
        { name: `${name}: left to the user`, unit: '', value: result.failed },
      ];
    });
  },
};
export default scenario;
