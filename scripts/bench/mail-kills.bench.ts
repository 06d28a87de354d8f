/*
 * Kills the program at each stage of collecting a mailbox and counts what has arrived at the sync
 * server in the end. Each pass makes a new integration, starts a run, waits until it reports
 * enough new documents, and kills the program. The program then starts again with the same user
 * data and runs the same integration to its end. As every integration collects the whole mailbox
 * for itself, the number of documents to expect is known.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import { startImapServer } from '#main/mail/test-imap-server.ts';
import { makeMail } from '#main/mail/test-mail.ts';
import type { RpcClient } from '#main/rpc/router.ts';
import { launchAs, receiveTexts } from '#scripts/bench/killed-program.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const user = 'anna@acme.test';
/** In the order in which they lie in the mailbox. */
const documentsPerMail = [1, 0, 3, 1, 1, 2, 1, 0, 1, 3, 1, 1];
/**
 * The counts add up to 15, so the kills come after 0 to 15 documents, in 16 passes.
 */
const documentCount = documentsPerMail.reduce((sum, count) => sum + count);
/** About what storing one document takes: the kill comes at any moment of it. */
const documentMs = 150;
const arrivalLimitMs = 30_000;

const makeMails = () =>
  documentsPerMail.map((count, mail) =>
    makeMail({
      from: `Shop ${mail} <billing@shop${mail}.test>`,
      attachments: Array.from({ length: count }, (_, index) => {
        // The text names the mail and the attachment, such as 2-1, so it occurs once per mailbox
        // and copies of a document can be counted by it.
        return { name: `invoice-${index}.pdf`, content: makePdf({ text: `${mail}-${index}` }) };
      }),
    }),
  );

/**
 * Follows the events until the instance reports at least `count` new documents. More are fine, as
 * several may be stored between two events. For 0 the first event is enough, even if it says
 * nothing of this instance.
 */
async function waitForDocuments(script: RpcClient, instanceId: string, count: number): Promise<void> {
  for await (const changes of await script.app.pluginEvents()) {
    if ((changes[instanceId]?.state.documentResult?.new ?? 0) >= count) return;
  }
}

/** Kills the program after each document of a mailbox, each time in a new integration, which then collects the rest. */
const scenario: Scenario = {
  runs: 1,
  async measure() {
    await using server = await startImapServer({ [user]: 'secret' });
    await server.append(user, 'INBOX', ...makeMails());
    const sync = await startTestSync();
    const userData = await mkdtemp(path.join(tmpdir(), 'mail-kills-'));
    const orgId = sync.organization.$jazz.id;
    const start = async () => {
      const app = await launchAs(sync, sync.member, userData);
      await app.page.waitForURL(/#\/org/); // signed in
      return { app, script: await connectAsScript(userData) };
    };

    let { app, script } = await start();
    for (let count = 0; count <= documentCount; count++) {
      const instance = await script.dev.createInstance({ orgId, pluginId: 'mail', name: `Killed after ${count}` });
      if (!instance.success) throw new Error(instance.error);
      const { instanceId } = instance;
      await script.app.setInstanceConfig({ instanceId, config: server.configure(user) });
      const run = { orgId, instanceId, startDate: '2020-01-01', mode: 'start', keepBrowserOpen: false } as const;
      // The kill breaks this call off. Its failure is caught here at once, as nobody awaits it
      // until the program is gone.
      const killed = script.dev.runPlugin(run).catch(() => undefined);
      await waitForDocuments(script, instanceId, count);
      await sleep(Math.random() * documentMs);
      if (app.processId !== undefined) process.kill(app.processId, 'SIGKILL');
      await killed;
      await app.quit();

      // Replaces both variables, so the next pass creates its integration in the program started
      // here.
      ({ app, script } = await start());
      const { outcome, error } = await script.dev.runPlugin(run);
      if (outcome !== 'ok') throw new Error(`The run after the kill ended ${outcome}: ${error}`);
      console.log(`killed after ${count} of ${documentCount} documents`);
    }

    // 16 integrations with 15 documents each make 240.
    const wanted = documentCount * (documentCount + 1);
    const end = Date.now() + arrivalLimitMs;
    let received: string[];
    // Asks at least once, and goes on with what is there when the time is up.
    do received = await receiveTexts(sync, 'unsortedInvoices');
    while (received.length < wanted && Date.now() < end);
    await app.quit();
    await sync.close();
    await rm(userData, { recursive: true, force: true, maxRetries: 5 });
    // Each integration has its own copy of every document.
    const doubled = [...new Set(received)].flatMap((text) =>
      received.filter((each) => each === text).slice(documentCount + 1),
    ).length;
    // A text may arrive 16 times, and copies beyond that are doubled. They would hide missing ones
    // in the plain difference, so they are added back: 240 received with one copy too many means
    // 240 - 240 + 1 = 1 missing.
    return [
      { name: 'documents of killed and finished runs', unit: '', value: wanted },
      { name: 'of them missing or incomplete', unit: '', value: wanted - received.length + doubled, limit: '0' },
      { name: 'of them doubled', unit: '', value: doubled, limit: '0' },
    ];
  },
};
export default scenario;
