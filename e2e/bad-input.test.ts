import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';

test('what goes wrong is said, and another try is possible', async () => {
  await using app = await launchApp();
  const { page } = app;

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
