import { readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { test } from 'vitest';
import { createPluginFolder } from '#e2e/create-plugin-folder.ts';
import { expect } from '#e2e/expect.ts';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';

const faulty = { action: 'runJs', script: "if ('{{item}}' === 'c') throw new Error('Not c')" };
const loop = { action: 'extractAll', script: "['a', 'b', 'c']", forEach: [faulty] };

test('a developer mends a step in the third turn of a loop, in the window', async () => {
  await using portal = await startPortal({
    '/': (_request, response) => void response.setHeader('content-type', 'text/html').end('Invoices'),
  });
  const open = { action: 'navigate', url: portal.url };
  const draft = {
    name: 'Draft',
    id: 'draft',
    getDocuments: [open, loop],
    checkAuth: [{ action: 'runJs', script: 'true' }],
    startAuth: [],
  };
  await using folder = await createPluginFolder(draft);
  const file = path.join(folder.path, 'draft.json');
  const readScript = async () => {
    const { getDocuments } = JSON.parse(await readFile(file, 'utf8')) as typeof draft;
    return (getDocuments[1] as typeof loop).forEach[0]?.script;
  };
  // A run that finds no document would be looked into.
  await using scripted = await launchForScripts(folder.path, { QUILLKITE_HEAL_AGENT_URL: 'off' });
  const { page } = scripted.app;
  const instanceId = await scripted.addIntegration('draft');
  await page.goto(`http://quillkite.localhost/#/org/${scripted.organization.$jazz.id}/instance/${instanceId}/settings`);

  const settings = page.getByTestId('page');

  await settings.getByRole('button', { name: 'Developer tools' }).click();
  await settings.getByRole('switch', { name: 'Keep browser window open' }).click();
  await settings.getByRole('button', { name: 'Get invoices' }).click();
  await settings.getByRole('button', { name: '3', exact: true }).click();
  const step = settings.getByRole('article').filter({ hasText: 'Not c' });
  await expect(step.getByText('Not c').first()).toBeVisible();
  await expect(settings.getByText('Run completed')).toBeVisible();

  await step.getByRole('button', { name: 'Run until here' }).click();
  await expect(settings.getByText('Paused on breakpoint')).toBeVisible();
  await step.getByRole('button', { name: 'throw new Error' }).click();
  const editor = page.getByRole('textbox', { name: 'script' });
  await editor.fill("'{{item}}'.toUpperCase(");
  const card = settings.getByRole('article').filter({ has: editor });
  await card.getByRole('button', { name: 'Format and save' }).click();
  await expect(page.getByText('Could not save the script')).toBeVisible();
  expect(await readScript()).toBe(faulty.script);

  await editor.fill("'{{item}}'.toUpperCase();");
  await card.getByRole('button', { name: 'Run step' }).click();
  await expect(card.getByText('"C"')).toBeVisible();

  const byHand = { ...loop, forEach: [{ action: 'runJs', script: "'by hand'" }] };
  await writeFile(file, JSON.stringify({ description: 'New', ...draft, getDocuments: [open, byHand] }));
  await card.getByRole('button', { name: 'Format and save' }).click();
  await expect(page.getByText('The file was changed by another program')).toBeVisible();
  await expect(card.getByText('This script was changed in the file as well')).toBeVisible();
  expect(await readScript()).toBe("'by hand'");
  await card.getByRole('button', { name: 'Format and save' }).dblclick();
  // The message is gone again so soon that a slow test may miss it.
  await expect.poll(readScript).toBe("'{{item}}'.toUpperCase()");
  expect(await readFile(file, 'utf8')).toMatch(
    /^\{\n  "description": "New",\n  "name": "Draft",\n  "id": "draft",\n  "getDocuments"/,
  );
  await expect(card.getByText('Unsaved changes')).toBeHidden();

  await settings.locator('footer').getByRole('button', { name: 'Continue' }).click();
  await expect(settings.getByText('Run completed')).toBeVisible();
  await settings.getByRole('button', { name: 'Start', exact: true }).click();
  await expect(card.getByText('Not c')).toBeHidden();
  await expect(settings.getByText('Run completed')).toBeVisible();

  // A fault in one method hides neither it nor the others.
  await writeFile(file, JSON.stringify({ ...draft, getDocuments: [open, { action: 'fly' }] }));
  await page.reload();
  await expect(settings.getByText(/Unknown step/)).toBeVisible();
  await expect(settings.locator('pre').filter({ hasText: '"fly"' })).toBeVisible();
  await settings.getByRole('tab', { name: 'Check authentication' }).click();
  await expect(settings.getByRole('article')).toContainText('true');
});
