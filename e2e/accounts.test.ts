/*
 * Drives the real app from outside to check how accounts and organizations behave while sign-in,
 * access or the connection changes. Each test starts its own sync server, prepares records as the
 * owner, launches the app against that server and then acts through the page. Role changes and
 * outages come from the test's side of the server, so the app has to notice them while it runs.
 * Where the page cannot show a result, the tests ask the script connection, the shared records or
 * the files on disk.
 */
import { existsSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import path from 'node:path';
import { entropyToMnemonic } from '@scure/bip39';
import { wordlist } from '@scure/bip39/wordlists/english.js';
import { WasmCrypto } from 'cojson/crypto/WasmCrypto';
import { Group } from 'jazz-tools';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { findTraces } from '#e2e/find-traces.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { OtherDocument, PluginInstance, RunHistory } from '#main/data/shared/document.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { startTestSync, type TestMember } from '#main/data/test-sync.ts';
import { createAccount } from '#services/create-account.ts';

/**
 * With a member, the credentials go in through the environment and the app opens signed in.
 * Without one it only learns the server address and opens signed out.
 */
const launchAs = (syncServer: string, member?: TestMember) =>
  launchApp({
    parameters: ['--enable-cli'],
    isNewcomer: true,
    env: member ? signInVariables(syncServer, member.credentials) : { QUILLKITE_SYNC_SERVER_URL: syncServer },
  });

test('a passphrase signs in, and an account from the web site waits for the other one, and for a yes unless it was asked for', async () => {
  const sync = await startTestSync();
  const crypto = await WasmCrypto.create();
  // One seed serves both ends: it yields the secret Ada's account is created with, and further
  // down the words typed as her passphrase.
  const seed = crypto.newRandomSecretSeed();
  const ada = await createAccount(sync.server.url, 'Ada', undefined, crypto.agentSecretFromSecretSeed(seed));
  // await using disposes the app when the test's scope ends, even after a failed expectation.
  await using app = await launchAs(sync.server.url);
  const { page } = app;
  // The callback runs inside the page, and undefined means that no sign-in is waiting.
  const findPending = () => page.evaluate(async () => (await window.api.getPendingAuthCredentials())?.accountID);
  // The app hands out this state, and openLink sends it back with the credentials. That marks the
  // link as asked for, so no question is expected for it.
  const state = await (await connectAsScript(app.userData)).app.beginWebSignIn();
  const answer = new URLSearchParams({ credentials: JSON.stringify(sync.member.credentials), state });
  const openLink = () => app.startAgain(`quillkite://auth?${String(answer)}`);
  // Of a web site that does not bring the value back, or of a stranger.
  const openUnaskedLink = (credentials = sync.member.credentials) =>
    app.startAgain(`quillkite://auth?credentials=${encodeURIComponent(JSON.stringify(credentials))}`);
  const question = page.getByRole('dialog', { name: 'Sign in as Ben?' });

  // Opening a document while signed out has to lead to a request to sign in.
  await app.startAgain(path.resolve('e2e/invoices/invoice-0.pdf'));
  await expect(page.getByText('Sign in to add the documents')).toBeVisible();
  await openUnaskedLink();
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(question).toBeHidden();
  await expect.poll(findPending).toBeUndefined();
  // A page that opens one link after the other.
  await openUnaskedLink();
  await expect(page.getByText('Another link wants to sign you in')).toBeVisible();
  await expect(question).toBeHidden();
  await page.getByRole('button', { name: 'Sign in with passphrase' }).click();
  await page.getByRole('textbox').fill(entropyToMnemonic(seed, wordlist));
  // The connection is cut before the first submit, so the words are right and the only cause of
  // failure is the network.
  const reconnect = await sync.interrupt();
  const submit = page.getByRole('button', { name: 'Access Account' });
  await submit.click();
  await expect(page.getByText('Signing in needs an internet connection')).toBeVisible();
  await reconnect();
  // The whole block is retried. Once sign-in succeeds the button is gone and the click fails, so
  // that error is swallowed and the welcome text decides.
  await expect(async () => {
    // It may have gone through since the last look.
    await submit.click({ timeout: 1000 }).catch(() => undefined);
    await expect(page.getByText('Welcome, Ada!')).toBeVisible({ timeout: 5000 });
  }).toPass();
  await expect(page.getByText('Another link wants to sign you in')).toBeHidden();

  await openUnaskedLink();
  await expect(page.getByText('You are already signed in')).toBeVisible();
  await expect.poll(findPending).toBeUndefined();

  // Even a link that was asked for must not replace Ada while she is signed in. Ben's credentials
  // wait, and her logout then signs him in without another question.
  await openLink();
  await expect.poll(findPending).toBe(sync.member.credentials.accountID);
  await expect(page.getByText('Welcome, Ada!')).toBeVisible();
  await page.getByRole('button', { name: 'User menu' }).click();
  await page.getByRole('menuitem', { name: 'Logout' }).click();
  await expect(page.getByRole('button', { name: 'Ben' })).toBeVisible();
  // Ada has no organization.
  await expect(page.getByRole('option')).toHaveCount(1);
  await expect.poll(findPending).toBeUndefined();

  // The same link again, now with Ben signed in: nothing stays pending and he keeps his session.
  await openLink();
  await expect.poll(findPending).toBeUndefined();
  await expect(page.getByRole('button', { name: 'Ben' })).toBeVisible();

  await page.getByRole('button', { name: 'User menu' }).click();
  await page.getByRole('menuitem', { name: 'Logout' }).click();
  await expect(page.getByText('Welcome to Quillkite')).toBeVisible();
  await openUnaskedLink();
  await expect(question).toBeVisible();
  // The answer is for the account that was named.
  await openUnaskedLink(ada);
  // If the later link had replaced the credentials behind the open dialog, this click would sign
  // in Ada and no Ben button would appear.
  await question.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('button', { name: 'Ben' })).toBeVisible();
  await sync.close();
});

test('a deletion is done once everybody can see it, or said to have failed', async () => {
  const sync = await startTestSync();
  const { root } = await sync.owner.account.$jazz.ensureLoaded({ resolve: { root: { organizations: true } } });
  const torn = createOrganization({ name: 'Torn' }, Group.create({ owner: sync.owner.account }));
  // The raw write points vendors at a record that cannot be loaded, which makes deleting Torn
  // fail.
  torn.$jazz.raw.set('vendors', 'co_zNobodyHasThisRecord');
  root.organizations.$jazz.push(torn);
  // The app reads from the sync server, so both organizations must have arrived there before it
  // starts.
  await sync.owner.account.$jazz.waitForAllCoValuesSync();
  await using app = await launchAs(sync.server.url, sync.owner);
  const { page } = app;
  const dialog = page.getByRole('dialog');
  const confirm = dialog.getByRole('button', { name: /Action|Confirm/ });
  const failure = page.getByText('Failed to delete');
  const { mcp } = await connectAsScript(app.userData);
  // A server running for Acme lets the end of the test check that deleting the organization also
  // stops it.
  await mcp.startForOrg({ orgId: sync.organization.$jazz.id });

  await page.getByRole('region', { name: 'Acme' }).getByRole('link', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Manage' }).click();
  await dialog.getByText('Torn').click();
  await confirm.dblclick();
  await expect(failure).toBeVisible();
  // Only Torn was clicked, so the other box was already checked when the dialog opened. Both stay
  // checked after the failure, ready for another try.
  await expect(dialog.getByRole('checkbox', { checked: true })).toHaveCount(2);

  // This click clears Torn again and leaves Acme as the only one to delete.
  await dialog.getByText('Torn').click();
  const reconnect = await sync.interrupt();
  await confirm.dblclick();
  await expect(dialog.getByText('Deleting…')).toBeVisible();
  await expect(dialog.getByText('Deleting…')).toBeHidden();
  await expect(failure).toBeVisible();
  await reconnect();
  // The failure message did not undo the deletion: once the connection is back, the change reaches
  // the owner's copy, which shows the new name.
  await expect.poll(() => sync.organization.name).toBe('Deleted Organization');
  expect(await mcp.status()).toEqual({ running: false });
  await sync.close();
});

test('whoever may only read is told so, and who is removed on a settings page finds a way out', async () => {
  const sync = await startTestSync();
  const { group, organization } = sync;
  const rules = { detectRules: [], ignoreRules: [], acceptanceMode: 'manual_review', hasInteracted: false } as const;
  const vendor = Vendor.create({ ...rules, name: 'Nordwind', key: 'N', lastInvoiceReceivedAt: new Date() }, group);
  organization.vendors.$jazz.push(vendor);
  // This mail gives the inbox an entry whose vendor details the reader can open.
  const mail = { _id: 'mail||1', type: 'other', provider: 'mail', date: new Date(), vendor } as const;
  organization.unsortedInvoices.$jazz.set('mail||1', OtherDocument.create(mail, group));
  const { pluginInstances } = organization;
  if (pluginInstances?.$isLoaded) {
    const mailbox = { name: 'Mailbox', pluginId: 'mail', runHistory: RunHistory.create([], group) };
    pluginInstances.$jazz.push(PluginInstance.create(mailbox, group));
  }
  // The records above belong to this group, so one role decides what Ben may do with all of them.
  group.addMember(sync.member.account, 'reader');
  await using app = await launchAs(sync.server.url, sync.member);
  const { page } = app;
  const reason = page.getByText(/only read this organization/);
  await page.getByTestId('sidebar').getByRole('button', { name: 'Collect' }).click();
  await page.getByRole('button', { name: 'Run all', exact: true }).click();
  await expect(reason).toBeVisible();
  await page.getByRole('button', { name: 'Leave Collect' }).click();
  await page.getByRole('button', { name: 'Inbox' }).click();
  await page.getByRole('button', { name: 'Vendor details' }).click();
  const details = page.getByRole('dialog', { name: 'Vendor details' });
  await expect(details.getByRole('note')).toHaveText(/only read/);
  await expect(details.getByRole('button', { name: 'Save' })).toBeDisabled();
  await page.keyboard.press('Escape');
  // The same text is expected again after the next action, so it must be gone first or that check
  // would pass on the old message.
  await expect(reason).toBeHidden();
  await page.getByRole('button', { name: 'Add new' }).click();
  await page.getByRole('option', { name: /^Email/ }).click();
  await expect(reason).toBeVisible();
  await page.getByRole('button', { name: 'Settings' }).first().click();
  await expect(page.getByRole('note')).toHaveText(/only read/);
  const name = page.getByRole('textbox', { name: 'Name', exact: true });
  await expect(name).toBeDisabled();

  // The role rises while the settings page is open, and the field has to unlock without a reload.
  sync.group.addMember(sync.member.account, 'writer');
  await expect(name).toBeEnabled();
  await name.fill('Acme & Ben');
  // Leaving right after typing checks that the edit is kept: the new name must show elsewhere and
  // still be in the field on return.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Acme & Ben' })).toBeVisible();
  await page.goForward();
  await expect(name).toHaveValue('Acme & Ben');
  // Ben loses access while looking at this organization's settings, so the page must still offer a
  // button that leads away.
  sync.group.removeMember(sync.member.account);
  await page.getByRole('button', { name: 'Manage organizations' }).click();
  await expect(page.getByText('Welcome, Ben!')).toBeVisible();
  await sync.close();
});

test('a deleted account leaves nothing on the device', async () => {
  const sync = await startTestSync();
  await using app = await launchAs(sync.server.url, sync.member);
  const { page, userData } = app;
  await page.getByRole('button', { name: 'Settings' }).click();
  const mailboxes = path.join(userData, 'mailboxes');
  // mkdir without recursive throws if the folder exists, so the folder checked at the end is the
  // one made here.
  await mkdir(mailboxes);

  await page.getByRole('button', { name: 'Manage' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByText('Your account').click();
  // The wait is set up before the click, as the window could otherwise close before anyone
  // listens.
  const closed = page.waitForEvent('close');
  await dialog.getByRole('button', { name: /Action|Confirm/ }).dblclick();
  await closed;
  // Looking for the page can fail until the new window is there. The catch turns that into
  // undefined, so the poll goes on.
  await expect.poll(() => app.findPage().catch(() => undefined)).toBeDefined();
  await expect((await app.findPage()).getByText('Welcome to Quillkite')).toBeVisible();
  const { accountID } = sync.member.credentials;
  // Neither the account's ID nor the organization's may remain in the user data. The empty
  // mailboxes folder contains neither, so it needs its own check.
  for (const trace of [accountID, sync.organization.$jazz.id]) expect(await findTraces(userData, trace)).toEqual([]);
  expect(existsSync(mailboxes)).toBe(false);
  await sync.close();
});
