/*
 * Measures how a mail integration copes with an inbox of 50,000 mails of which 200 hold an
 * invoice. The inbox is filled before the program starts; then the same integration runs twice, so
 * that the second run meets invoices already collected. During the first run the events tell when
 * the first invoice turns up, and a timer watches the memory of the main process.
 */
import { execFileSync } from 'node:child_process';
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import { startImapServer } from '#main/mail/test-imap-server.ts';
import { makeMail } from '#main/mail/test-mail.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const user = 'anna@acme.test';
const mailCount = 50_000;
const invoiceCount = 200;

/** Straight into the server's files: as a client this would take minutes. */
async function fillInbox(folder: string): Promise<void> {
  // A Maildir consists of these three folders; mails that a client has already seen lie in `cur`.
  await Promise.all(['cur', 'new', 'tmp'].map((name) => mkdir(path.join(folder, name), { recursive: true })));
  const attachments = [{ name: 'invoice.pdf', content: makePdf() }];
  for (let index = 0; index < mailCount; index++) {
    // 50,000 / 200 = 250, so the mails 0, 250, 500 and so on carry the invoice.
    const mail = makeMail(index % (mailCount / invoiceCount) === 0 ? { attachments } : {});
    // The index makes each name unique, and the S after the colon marks the mail as seen.
    await writeFile(path.join(folder, 'cur', `${1_700_000_000 + index}.M${index}.bench:2,S`), mail);
  }
  // Started by root, the server reads them as another user.
  if (process.getuid?.() === 0) execFileSync('chown', ['-R', 'mail:mail', folder]);
}

const scenario: Scenario = {
  runs: 1,
  async measure() {
    await using server = await startImapServer({ [user]: 'secret' });
    await fillInbox(server.mailFolder(user));
    await using scripted = await launchForScripts('');
    const { rpc, app, organization, addIntegration } = scripted;
    const instanceId = await addIntegration('mail', server.configure(user));
    const collect = async () => {
      const startedAt = performance.now();
      const orgId = organization.$jazz.id;
      const startDate = '2020-01-01';
      const options = { orgId, instanceId, startDate, mode: 'start', keepBrowserOpen: false } as const;
      const { outcome, error } = await rpc.dev.runPlugin(options);
      // A run that failed early would otherwise pass for a quick one.
      if (outcome !== 'ok') throw new Error(`The run ended ${outcome}: ${error}`);
      return performance.now() - startedAt;
    };

    let scanned = 0;
    const followScan = async () => {
      for await (const changes of await rpc.app.pluginEvents()) {
        if (changes[instanceId]?.state.documentResult?.new) {
          // Keeps the time of the first invoice, as later events report new documents again.
          scanned ||= performance.now();
        }
      }
    };
    // It ends with the program.
    followScan().catch(() => undefined);

    let memory = 0;
    // Looks twice a second and keeps the largest value, so a shorter peak in between can be
    // missed. `ps` gives kilobytes.
    const watching = setInterval(() => {
      const size = Number(execFileSync('ps', ['-o', 'rss=', '-p', String(app.processId)])) / 1024;
      memory = Math.max(memory, size);
    }, 500);
    const startedAt = performance.now();
    const first = await collect();
    // Stops before the second run, so the memory figure belongs to the first alone.
    clearInterval(watching);
    const second = await collect();
    return [
      { name: 'scan of 50,000 mails, to the first invoice', unit: 'ms', value: scanned - startedAt, limit: '60 s' },
      { name: 'the whole run, which stores 200 invoices', unit: 'ms', value: first },
      { name: 'largest main process meanwhile', unit: 'MB', value: memory, limit: '400 MB' },
      { name: 'run that finds nothing new', unit: 'ms', value: second, limit: '3 s' },
    ];
  },
};
export default scenario;
