import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { openUserBrowser } from '#e2e/user-browser.ts';
import { hasImapServer, imapServerMissing, startImapServer } from '#main/mail/test-imap-server.ts';
import { makeMail } from '#main/mail/test-mail.ts';
import { startMailServices } from '#services/mail-services/start-mail-services.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

const makeInvoiceMail = (sender: string) =>
  makeMail({
    from: `${sender} <billing@shop.test>`,
    date: new Date().toUTCString(),
    attachments: [{ name: 'invoice.pdf', content: createInvoicePdf([sender, 'Invoice 12', 'Total 49.00 EUR']) }],
  });

test('a mailbox is connected in the browser, and asks for that again only once it is really signed out', async () => {
  await using services = await startMailServices();
  const { google, gmail } = services;
  gmail.messages.push({ id: '18c1', labelIds: ['INBOX'], source: makeInvoiceMail('Nordwind') });
  gmail.messages.push({ id: '18c2', labelIds: ['Label_7'], source: makeInvoiceMail('Blattwerk') });
  const outlookFile = { name: 'winmail.dat', type: 'application/ms-tnef', content: 'invoice.pdf' };
  const closedMail = makeMail({ date: new Date().toUTCString(), attachments: [outlookFile] });
  gmail.messages.push({ id: '18c3', labelIds: ['INBOX'], source: closedMail });
  await using browser = await openUserBrowser();
  await using scripted = await launchForScripts('', services.env);
  const { app, rpc } = scripted;
  const { page } = app;
  await page.getByRole('button', { name: 'Add new' }).click();
  await page.getByRole('option', { name: 'Email' }).click();

  const settings = page.locator('#instance-settings');
  await settings.getByRole('button', { name: 'Sign in with Google' }).click();
  const signInPage = await browser.openPage(await app.takeOpenedLink());
  await signInPage.getByRole('link', { name: 'anna@acme.test' }).click();
  await expect(signInPage.getByText('You can now close this window.')).toBeVisible();
  await expect(settings.getByText('Logged in as anna@acme.test')).toBeVisible();

  /** The first page is closed in the browser, of which nobody tells the program. */
  const reconnectAtSecondTry = async (name: string) => {
    await settings.getByRole('button', { name }).click();
    await app.takeOpenedLink();
    await settings.getByRole('button', { name: 'Connecting…' }).click();
    const secondPage = await browser.openPage(await app.takeOpenedLink());
    await secondPage.getByRole('link', { name: 'anna@acme.test' }).click();
    await expect(page.getByText('Reconnected to Google')).toBeVisible();
  };
  await reconnectAtSecondTry('Reconnect');

  google.expireAccess();
  await settings.getByLabel('Mailboxes').click();
  await page.getByRole('checkbox', { name: 'Invoices' }).click();
  await page.keyboard.press('Escape');
  expect(google.refreshCount).toBe(1);
  const settingsAddress = page.url();
  await settings.getByRole('button', { name: 'Start' }).click();
  await expect(settings.getByText('2 documents found')).toBeVisible();
  await expect(settings.getByText('winmail.dat cannot be opened here.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Review incoming invoices')).toBeVisible();

  await page.getByRole('button', { name: 'Settings' }).first().click();
  await page.getByRole('link', { name: 'Vendors' }).click();
  await page.getByRole('row', { name: 'Nordwind' }).getByRole('button', { name: 'Edit' }).click();
  await page.getByText('Auto-accept', { exact: true }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'Settings' }).first().click();
  await expect(page.getByRole('option', { name: 'Nordwind' })).toHaveCount(2);

  const instanceId = new URLSearchParams(settingsAddress.split('?')[1]).get('instanceSettingsOpen') ?? '';
  const readSignIn = async () => (await rpc.app.getInstanceConfig({ instanceId }))['refreshToken'];
  const signIn = await readSignIn();
  await page.reload();
  await expect.poll(readSignIn).not.toBe(signIn);
  google.revoke();
  await page.goto(settingsAddress);
  await page.reload();
  await expect(settings.getByText('Your Google authentication has expired.')).toBeVisible();
  await reconnectAtSecondTry('Reconnect to Google (Gmail)');
  await expect(settings.getByText('Logged in as anna@acme.test')).toBeVisible();
});

test('any other mailbox is collected with its password, until one signs in instead', async ({ skip }) => {
  skip(!hasImapServer, imapServerMissing);
  const user = 'anna@gmail.test';
  await using services = await startMailServices(user);
  await using browser = await openUserBrowser();
  await using server = await startImapServer({ [user]: 'secret' });
  await server.append(user, 'INBOX', makeInvoiceMail('Nordwind'));
  await server.append(user, 'Invoices', makeInvoiceMail('Blattwerk'));
  await using scripted = await launchForScripts('', services.env);
  const { app } = scripted;
  const { page } = app;
  await page.getByRole('button', { name: 'Add new' }).click();
  await page.getByRole('option', { name: 'Email' }).click();
  const settings = page.locator('#instance-settings');
  await settings.getByRole('button', { name: 'Other email account' }).click();
  await settings.getByLabel('Email/Username').fill(user);
  await settings.getByLabel('Password').fill('wrong');
  await settings.getByLabel('IMAP Server').fill('127.0.0.1');
  await settings.getByLabel('IMAP Port').fill(String(server.port));
  await settings.getByRole('button', { name: 'Start' }).click();
  await expect(settings.getByText('Run failed')).toBeVisible();

  await settings.getByLabel('Password').fill('secret');
  await settings.getByRole('button', { name: 'Retry' }).click();
  await expect(settings.getByText('1 document found')).toBeVisible();

  await settings.getByLabel('Mailboxes').click();
  await page.getByRole('checkbox', { name: 'Invoices' }).click();
  await page.keyboard.press('Escape');
  await settings.getByRole('button', { name: 'Sign in with Google' }).click();
  const signInPage = await browser.openPage(await app.takeOpenedLink());
  await signInPage.getByRole('link', { name: user }).click();
  await expect(settings.getByText(`Logged in as ${user}`)).toBeVisible();
  await expect(settings.getByLabel('Mailboxes')).toHaveText('Inbox, Invoices');
  await settings.getByLabel('Mailboxes').click();
  await expect(page.getByRole('checkbox', { name: 'Invoices' })).toBeChecked();
});
