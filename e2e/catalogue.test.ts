import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';

test('the sample portal is found, added and listed, also after an answer that nobody can read', async () => {
  await using app = await launchApp();
  const { page } = app;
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
  await using app = await launchApp();
  const { page, userData } = app;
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
