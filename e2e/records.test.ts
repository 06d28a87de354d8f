import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';

test('no stored document is lost, whether the page reloads or the program is killed', async () => {
  const sync = await startTestSync();
  const organizationId = sync.organization.$jazz.id;
  const options = {
    parameters: ['--enable-cli'],
    env: signInVariables(sync.server.url, sync.owner.credentials),
  };
  await using app = await launchApp(options);
  const { page, userData } = app;
  const filepath = path.join(userData, 'invoice.pdf');
  await writeFile(filepath, makePdf());
  const rpc = await connectAsScript(userData);
  const addDocument = () => rpc.app.addLocalInvoice({ filepath, organizationId });
  const seenByMember = await Organization.load(organizationId, {
    loadAs: sync.member.account,
    resolve: { invoices: true },
  });
  const countSeen = () => (seenByMember.$isLoaded ? seenByMember.invoices.$jazz.raw.keys().length : 0);
  // The page signs the main process in.
  await expect.poll(() => addDocument().catch(() => undefined)).toBeDefined();

  let stored = 1;
  for (let reload = 0; reload < 10; reload++) {
    await Promise.all([page.reload({ waitUntil: 'domcontentloaded' }), addDocument()]);
    stored++;
  }
  await expect.poll(countSeen).toBe(stored);

  const reconnect = await sync.interrupt();
  await addDocument();
  process.kill(Number(app.processId), 'SIGKILL');
  await reconnect();
  expect(countSeen()).toBe(stored);
  const restarted = await launchApp({ ...options, userData });
  await expect.poll(countSeen).toBe(stored + 1);
  await restarted.quit();
  await sync.close();
});
