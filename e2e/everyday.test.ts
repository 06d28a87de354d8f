import { once } from 'node:events';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { test } from 'vitest';
import { WebSocketServer } from 'ws';
import { expect } from '#e2e/expect.ts';
import { shareApp } from '#e2e/share-app.ts';

const findApp = shareApp();

test('the sample portal is found, added and listed, also after an answer that nobody can read', async () => {
  const { page } = findApp();
  const add = page.getByRole('button', { name: 'Add new' });
  await add.click();
  await page.getByPlaceholder('Search plugins').fill('demo');
  await page.getByRole('option', { name: 'Sample Portal' }).click();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Start' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('navigation').getByText('Sample Portal')).toBeVisible();

  await page.route('**/plugins.json*', (route) => route.fulfill({ json: { encrypted: 'AAAA', iv: '', authTag: '' } }));
  const refreshed = page.waitForResponse('**/plugins.json*');
  await page.evaluate(() => window.dispatchEvent(new Event('focus')));
  await refreshed;
  await add.click();
  await expect(page.getByRole('option', { name: 'Sample Portal' })).toBeVisible();
  await page.reload();
  await add.click();
  await expect(page.getByRole('option', { name: 'Sample Portal' })).toBeVisible();
});

test('a request for a missing plugin that the maker refuses can be sent again', async () => {
  const { page, userData } = findApp();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('link', { name: 'Plugins' }).click();
  await page.getByPlaceholder('Search plugins').fill('Nordwind');
  await page.getByRole('button', { name: 'Request new plugin' }).click();
  const website = page.getByRole('textbox', { name: 'Website' });
  await website.fill('nordwind.example');
  await page.getByRole('textbox', { name: 'Password' }).fill('countess');

  await page.route('**/api/insert', (route) => route.fulfill({ status: 500, json: {} }));
  await page.getByRole('button', { name: 'Submit request' }).click();
  await expect(page.getByText('Could not send the request')).toBeVisible();
  await expect(website).toHaveValue('nordwind.example');

  await page.unroute('**/api/insert');
  await page.getByRole('button', { name: 'Submit request' }).click();
  await expect(page.getByText('Thanks for requesting')).toBeVisible();
  await expect(website).toBeHidden();
  const received = await readFile(path.join(userData, 'services/received/records.jsonl'), 'utf8');
  expect(received).toContain('"name":"Nordwind","website":"nordwind.example"');
});

test('what goes wrong is said, and another try is possible', async () => {
  const { page } = findApp();

  await page.route('**/api/insert', (route) => route.abort());
  await page.getByRole('button', { name: 'Share feedback' }).click();
  await page.getByLabel('Feedback', { exact: true }).fill('It works offline.');
  await page.keyboard.press('Control+Enter');
  await expect(page.getByText('Failed to send feedback')).toBeVisible();
  await page.unroute('**/api/insert');
  await page.getByRole('button', { name: 'Send feedback' }).click();
  await expect(page.getByText('Thank you for your feedback!')).toBeVisible();

  await page.evaluate(() => (location.hash = '/org/co_zNobodyHasThisRecord'));
  await expect(page.getByText('Failed to load organization')).toBeVisible();
  await page.getByRole('button', { name: 'Manage organizations' }).click();
  await page.getByRole('button', { name: 'Join Existing Organization' }).click();
  const invite = 'https://example.com/invite#/invite/co_zUnknown/inviteSecret_zUnknown';
  await page.getByLabel('Invite link').fill(invite);
  await page.getByRole('button', { name: 'Accept Invite' }).click();
  await expect(page.getByText('Failed to accept invite')).toBeVisible();
  await expect(page.getByLabel('Invite link')).toHaveValue(invite);
  await page.getByRole('button', { name: 'Go Back' }).click();
  await expect(page.getByRole('link', { name: 'Select Organization' })).toHaveCount(1);

  await page.getByRole('button', { name: 'User menu' }).click();
  await page.getByRole('menuitem', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'Sign in with passphrase' }).click();
  const passphrase = page.getByRole('textbox');
  await passphrase.fill('twenty four words that are none');
  await page.getByRole('button', { name: 'Access Account' }).click();
  await expect(page.getByText('Make sure your passphrase is correct')).toBeVisible();
  await expect(passphrase).toHaveValue('');
  await expect(passphrase).toBeEnabled();
});

test('a page that fails is reported and offers a way out', async () => {
  const { page, userData } = findApp();
  const readReports = () => readFile(path.join(userData, 'services/received/feedback.jsonl'), 'utf8').catch(() => '');

  await page.route('**/vendors-settings-page*', (route) => route.abort());
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('link', { name: 'Vendors' }).click();
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  await expect.poll(readReports).toContain('Global error: Failed to fetch dynamically imported module');
  await page.unroute('**/vendors-settings-page*');
  await page.getByRole('button', { name: 'Reload application' }).click();
  await expect(page.getByRole('heading', { name: 'Vendors' })).toBeVisible();

  await page.evaluate(() => void Promise.reject(new WebAssembly.RuntimeError('unreachable')));
  await expect(page.getByRole('alert')).toContainText('unreachable');
  await page.getByRole('button', { name: 'Clear session & reload' }).click();
  await expect(page.getByText('Welcome to Quillkite')).toBeVisible();
  expect(await readReports()).not.toContain('unreachable');
});

test('pages reach services on this machine', async () => {
  const service = createServer((_request, response) => {
    response.setHeader('access-control-allow-origin', '*').end('answer');
  });
  new WebSocketServer({ server: service }).on('connection', (socket) => socket.send('message'));
  await once(service.listen(0, '127.0.0.1'), 'listening');

  const received = findApp().page.evaluate(
    async (address) => {
      const socket = new WebSocket(`ws://${address}`);
      const message = new Promise((resolve, reject) => {
        socket.addEventListener('message', ({ data }) => resolve(data));
        socket.addEventListener('error', reject);
      });
      return [await (await fetch(`http://${address}`)).text(), await message];
    },
    `127.0.0.1:${(service.address() as AddressInfo).port}`,
  );
  expect(await received).toEqual(['answer', 'message']);
  service.close();
});

test('settings hold at once, the keyboard leads back to the documents, and signing out forgets the organization', async () => {
  const { page } = findApp();
  await page.getByRole('button', { name: 'Settings' }).click();

  const name = page.getByRole('textbox', { name: 'Name', exact: true });
  await name.fill('Acme Europe');
  await name.press('Tab');
  await page.getByRole('combobox', { name: 'Language' }).click();
  await page.getByRole('option', { name: 'Deutsch' }).click();
  // The keyboard belongs to the field until the page has it.
  await page.getByRole('heading', { name: 'Einstellungen', exact: true }).click();

  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Acme Europe' })).toBeVisible();

  await page.getByRole('button', { name: 'Anna' }).click();
  await page.getByRole('menuitem', { name: 'Abmelden' }).click();
  await expect(page).toHaveURL(/#\/welcome/);
  expect(await page.evaluate(() => localStorage.getItem('lastSelectedOrganization'))).toBeNull();
});
