import { afterAll, beforeAll, expect, it } from 'vitest';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { hasImapServer, startImapServer, type TestImapServer } from '#main/intake/mail/test-imap-server.ts';
import { makeMail } from '#main/intake/mail/test-mail.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import { builtInMailPlugin } from '#main/plugins/catalogue/built-in-mail-plugin.ts';
import { runPluginInstance } from '#main/plugins/runs/run-plugin-instance.ts';
import type { PluginConfig } from '#main/plugins/shared/plugin-config.ts';
import { runMain, startMainRuntime } from '#main/rpc/main-runtime.ts';
import { setServiceAddresses } from '#main/service-addresses.ts';
import { createTestDesktop } from '#main/test-desktop.ts';

const anna = 'anna@acme.test';
let sync: Awaited<ReturnType<typeof startTestSync>>;
let server: TestImapServer;

beforeAll(async () => {
  if (!hasImapServer) return;
  startMainRuntime(createTestDesktop());
  sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url, sharedSecretsId: '' }));
  await runMain(MainJazzClient.use((jazz) => jazz.setCredentials(sync.member.credentials)));
  server = await startImapServer({ [anna]: 'secret' });
});
afterAll(async () => {
  if (!hasImapServer) return;
  await runMain(MainJazzClient.use((jazz) => jazz.close));
  await server[Symbol.asyncDispose]();
  await sync.close();
});

let lastRun = 0;
async function collect(instanceId: string, config: PluginConfig = {}) {
  const { state, ...result } = await runMain(
    runPluginInstance({
      runId: String(++lastRun),
      pluginId: 'mail',
      instanceId,
      orgId: sync.organization.$jazz.id,
      plugin: builtInMailPlugin,
      config: { ...server.configure(anna), ...config },
      mode: 'start',
      devMode: false,
      keepBrowserOpen: false,
    }),
  );
  return { ...result, status: state?.status, counts: state?.documentResult };
}

const pdf = makePdf({ size: [80, 100] });

it.runIf(hasImapServer)('collects a mailbox once', async () => {
  await server.append(anna, 'INBOX', makeMail(), makeMail({ attachments: [{ name: 'invoice.pdf', content: pdf }] }));
  expect(await collect('co_zFirst1234567890')).toMatchObject({ result: 'success', counts: { new: 1 } });
  expect(await collect('co_zFirst1234567890')).toMatchObject({
    result: 'success',
    counts: { new: 0, alreadyExist: 1 },
  });
});
