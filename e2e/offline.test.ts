import { test } from 'vitest';
import { callInPage } from '#e2e/call-in-page.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import type { addDocument, listDocuments } from '#e2e/page-records.ts';
import type { Credentials } from '#main/data/shared/account.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { servePages } from '#scripts/serve-pages.mjs';

test('two members work offline on two devices, and both see everything afterwards', async () => {
  const pages = await servePages();
  const sync = await startTestSync();
  const orgId = sync.organization.$jazz.id;
  const launchAs = ({ accountID, accountSecret }: Credentials) =>
    launchApp({
      env: {
        QUILLKITE_PAGES_URL: pages.url,
        QUILLKITE_SYNC_SERVER_URL: sync.server.url,
        QUILLKITE_DEV_ACCOUNT_ID: accountID,
        QUILLKITE_DEV_ACCOUNT_SECRET: accountSecret,
      },
    });
  await using anna = await launchAs(sync.owner.credentials);
  await using ben = await launchAs(sync.member.credentials);
  const list = ({ page }: RunningApp) =>
    callInPage<typeof listDocuments>(page, 'page-records.ts', 'listDocuments', orgId);
  const add = ({ page }: RunningApp, key: string) =>
    callInPage<typeof addDocument>(page, 'page-records.ts', 'addDocument', orgId, key);
  for (const app of [anna, ben]) await expect.poll(() => list(app).catch(String)).toEqual([]);

  const reconnect = await sync.interrupt();
  await add(anna, 'by-anna');
  await add(ben, 'by-ben');
  expect(await list(anna)).toEqual(['by-anna']);
  expect(await list(ben)).toEqual(['by-ben']);
  await reconnect();

  for (const app of [anna, ben]) await expect.poll(() => list(app), { timeout: 20_000 }).toEqual(['by-anna', 'by-ben']);
  await sync.close();
  await pages.server.close();
});
