import { cp, mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll, afterEach, beforeAll, beforeEach, expect as expectValue, test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { findTraces } from '#e2e/find-traces.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { startTestSync } from '#main/data/test-sync.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
let userData: string;
beforeAll(async () => {
  sync = await startTestSync();
});
afterAll(() => sync.close());
beforeEach(async () => {
  userData = await mkdtemp(path.join(tmpdir(), 'quillkite-choices-'));
});
afterEach(() => rm(userData, { recursive: true, force: true, maxRetries: 5 }));

/** Nobody signs in for it: it starts with what the last one has left. */
const launch = (env: Record<string, string> = { QUILLKITE_SYNC_SERVER_URL: sync.server.url }) =>
  launchApp({ userData, env });

async function deleteDocument({ page }: RunningApp, name: string, left: number): Promise<void> {
  await page.getByRole('option', { name }).click();
  await page.keyboard.press('Control+Backspace');
  await expect(page.getByRole('option')).toHaveCount(left);
}

test('a sign-in, a language and a sign-out hold from the moment the page shows them', async () => {
  const first = await launch(signInVariables(sync.server.url, sync.member.credentials));
  await expect(first.page.getByRole('button', { name: 'User menu' })).toBeVisible();
  await first.kill();

  const second = await launch();
  await expect(second.page.getByRole('button', { name: 'User menu' })).toBeVisible();
  await second.page.getByRole('button', { name: 'Settings' }).click();
  await second.page.getByRole('combobox', { name: 'Language' }).click();
  await second.page.getByRole('option', { name: /Deutsch/ }).click();
  await expect(second.page.getByRole('combobox', { name: 'Sprache' })).toBeVisible();
  await second.kill();

  const third = await launch();
  await third.page.getByRole('button', { name: 'Benutzermenü' }).click();
  await third.page.getByRole('menuitem', { name: 'Abmelden' }).click();
  await expect(third.page.getByRole('button', { name: 'Anmelden', exact: true })).toBeVisible();
  await third.kill();

  const fourth = await launch();
  await expect(fourth.page.getByRole('button', { name: 'Anmelden', exact: true })).toBeVisible();
  await fourth.quit();
  const { accountSecret } = sync.member.credentials;
  expectValue(await findTraces(userData, accountSecret.slice(-40))).toEqual([]);
});

test('while the key store is locked the program says so, and is signed in once it is open', async () => {
  const programs = path.join(userData, 'bin');
  await mkdir(programs);
  const keyStore = `#!/bin/sh
    if [ -e "$HOME/locked" ]; then echo Locked >&2; exit 1; fi
    if [ "$1" = store ]; then cat > "$HOME/key"; else cat "$HOME/key"; fi`;
  await writeFile(path.join(programs, 'secret-tool'), keyStore, { mode: 0o755 });
  const first = await launch(signInVariables(sync.server.url, sync.member.credentials));
  await expect(first.page.getByRole('button', { name: 'User menu' })).toBeVisible();
  await first.quit();

  await writeFile(path.join(userData, 'locked'), '');
  const second = await launch();
  await expect(second.page.getByText('Unlock the key store')).toBeVisible();
  await rm(path.join(userData, 'locked'));
  await second.page.getByRole('button', { name: 'Reload Application' }).click();
  await expect(second.page.getByRole('button', { name: 'User menu' })).toBeVisible();
  await second.quit();
});

test('who signed in with an earlier version stays so, and the key leaves the files of the browser', async () => {
  const { accountID, accountSecret } = sync.owner.credentials;
  const app = await launch(signInVariables(sync.server.url, sync.owner.credentials));
  await expect(app.page.getByRole('button', { name: 'Settings' })).toBeVisible();
  await app.page.evaluate(async () => {
    localStorage.setItem('jazz-logged-in-secret', (await window.api.readSignIn()) ?? '');
    localStorage.setItem('invoice-view-mode', '"table"');
    await window.api.forgetSignIn();
    location.reload();
  });

  await expect(async () => {
    const page = await app.findPage();
    await expect(page.getByRole('button', { name: 'Settings' })).toBeVisible({ timeout: 5000 });
    expectValue(await page.evaluate(() => localStorage.getItem('invoice-view-mode'))).toBe('"table"');
    expectValue(await page.evaluate(() => localStorage.getItem('jazz-logged-in-secret'))).toBeNull();
    const record = await page.evaluate(() => window.api.readSignIn());
    expectValue(JSON.parse(record ?? '')).toMatchObject({ accountID, accountSecret });
  }).toPass();
  await app.quit();
  expectValue(await findTraces(userData, accountSecret.slice(-40))).toEqual([]);
});

test('what people do in a copy of the folder reaches the original, and the other way round', async () => {
  const { member, organization, group } = sync;
  for (const _id of ['A-1', 'A-2', 'A-3', 'A-4']) {
    const fields = { _id, documentId: _id, type: 'other', provider: 'local', date: new Date() } as const;
    organization.invoices.$jazz.set(_id, OtherDocument.create(fields, group));
  }
  const before = await launch(signInVariables(sync.server.url, member.credentials));
  await deleteDocument(before, 'A-1', 3);
  // Otherwise the framework would not go on in the same session anyway.
  const hasUnsafeSession = () =>
    before.page.evaluate(() => Object.keys(localStorage).some((key) => key.startsWith('jazz_session_dirty')));
  await expect.poll(hasUnsafeSession).toBe(false);
  await before.quit();

  const copy = `${userData}-copy`;
  // But for the mark of the running program.
  await cp(userData, copy, { recursive: true, filter: (file) => !file.endsWith('.sock') });
  const reconnect = await sync.interrupt();
  const env = { QUILLKITE_SYNC_SERVER_URL: sync.server.url };
  const apps = [await launch(env), await launchApp({ userData: copy, env })] as const;
  await deleteDocument(apps[0], 'A-2', 2);
  await deleteDocument(apps[1], 'A-3', 2);
  await reconnect();
  for (const { page } of apps) await expect(page.getByRole('option')).toHaveText([/A-4/]);
  await expectValue.poll(() => Object.keys(organization.invoices)).toEqual(['A-4']);
  await Promise.all(apps.map((app) => app.quit()));
  organization.invoices.$jazz.delete('A-4');
  await rm(copy, { recursive: true, force: true, maxRetries: 5 });
});

test('a deletion goes on after a kill, members are told of it, and a deleted account is gone from the disk', async () => {
  const { owner, member, organization, group } = sync;
  for (let index = 0; index < 600; index++) {
    const document = OtherDocument.create(
      { _id: `local||${index}`, type: 'other', provider: 'local', date: new Date() },
      group,
    );
    organization.invoices.$jazz.set(document._id, document);
  }
  await owner.account.$jazz.waitForAllCoValuesSync();
  const mates = await launchApp({ isNewcomer: true, env: signInVariables(sync.server.url, member.credentials) });
  await expect(mates.page.getByRole('option').first()).toBeVisible();

  const app = await launch(signInVariables(sync.server.url, owner.credentials));
  await expect(app.page.getByRole('option').first()).toBeVisible();
  await app.page.getByRole('button', { name: 'Settings' }).click();
  await app.page.getByRole('button', { name: 'Manage' }).click();
  const dialog = app.page.getByRole('dialog');
  await dialog.getByText('Your account').click();
  await dialog.getByRole('button', { name: /Action|Confirm/ }).dblclick();
  await expect.poll(() => Object.keys(organization.invoices).length).toBeLessThan(600);
  await app.kill();

  const later = await launch();
  await expect(async () => {
    await expect((await later.findPage()).getByText('Welcome to Quillkite')).toBeVisible({ timeout: 5000 });
  }).toPass();
  expectValue(Object.keys(organization.invoices)).toEqual([]);
  await expect(mates.page.getByText('This organization has been deleted')).toBeVisible();
  await later.quit();
  expectValue(await findTraces(userData, owner.credentials.accountID)).toEqual([]);
  await mates[Symbol.asyncDispose]();
});
