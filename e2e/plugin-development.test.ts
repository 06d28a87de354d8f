/*
 * Takes a plugin through a developer's round in the running app: stop at a breakpoint, try steps
 * in the paused window, save the mended one and run again to the end. One depth, inThirdTurn,
 * serves both as the breakpoint and as the place where the step is replaced. The run stays paused
 * while the file is saved, and is let go before the next one starts.
 */
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, test } from 'vitest';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import { replaceStepAtDepth } from '#main/plugin-format/step-path.ts';

const step = (index: number, length: number) => ({ type: 'step', index, length }) as const;
/**
 * From the outside in, counted from 0: the last of three steps, its third turn, and the only step
 * within. The item of that turn is "c".
 */
const inThirdTurn: StepDepth = [step(2, 3), { type: 'iteration', index: 2, length: 3 }, step(0, 1)];

test('a developer stops in the third turn of a list, mends the step there and saves it', async () => {
  await using portal = await startPortal({
    '/': (_request, response) => void response.setHeader('content-type', 'text/html').end('Invoices'),
  });
  const folder = await mkdtemp(path.join(tmpdir(), 'plugins-'));
  const file = path.join(folder, 'draft.json');
  // Throws for "c" alone, so the first two turns pass. The script stands before the action here,
  // and the saved file has to keep that order.
  const faulty = { script: "if ('{{item}}' === 'c') throw new Error('Not c')", action: 'runJs' };
  const open = { action: 'navigate', url: portal.url };
  const readPin = { script: "'{{config.pin}}'", action: 'extract', variable: 'pin' };
  const list = { forEach: [faulty], action: 'extractAll', script: "['a', 'b', 'c']" };
  const draft = {
    name: 'Draft',
    id: 'draft',
    configSchema: { pin: { type: 'password', title: 'PIN' } },
    getDocuments: [open, readPin, list],
    checkAuth: [],
    startAuth: [],
    userAgentOverride: true,
  };
  await writeFile(file, JSON.stringify(draft));
  await using scripted = await launchForScripts(folder);
  const { rpc } = scripted;
  const instanceId = await scripted.addIntegration('draft', { pin: 'horse 47' });
  const orgId = scripted.organization.$jazz.id;
  const run = (breakpoint?: StepDepth) =>
    rpc.dev.runPlugin({ orgId, instanceId, mode: 'getDocuments', keepBrowserOpen: false, breakpoint });

  // A pause, not a failure: the step that would throw hasn't run yet.
  expect(await run(inThirdTurn)).toMatchObject({ outcome: 'paused' });
  expect(await rpc.debugger.setBrowserVisibility({ instanceId, visible: true })).toEqual({ success: true });
  const mended = { action: 'runJs', script: "'{{item}}'.toUpperCase()" } as const;
  // A run tells no secret. What the step does with it tells enough.
  const state = { item: 'c', pin: '<redacted>' };
  // Split at the space, "horse 47" gives two words while "<redacted>" would give one. So the step
  // gets the real PIN, though the state holds only the placeholder.
  const usePin = { action: 'runJs', script: "'{{pin}}'.split(' ')" } as const;
  expect(await rpc.debugger.runInWindow({ pluginId: 'draft', instanceId, step: usePin, state })).toEqual([
    'horse',
    '47',
  ]);
  expect(await rpc.debugger.runInWindow({ pluginId: 'draft', instanceId, step: mended, state })).toBe('C');

  const entry = (await rpc.app.getPluginsFromDirectory()).find(({ plugin }) => plugin.id === 'draft');
  if (!entry || entry.error !== undefined) throw new Error('The plugin is not listed');
  const change = replaceStepAtDepth(entry.plugin, 'getDocuments', inThirdTurn, mended);
  if (!change.ok) throw new Error(change.error);
  await rpc.app.savePlugin({ plugin: change.plugin, lastUpdated: entry.lastUpdated });
  // Spreading the mended step over the faulty one changes the values but leaves the keys in place,
  // which matters as the file is compared as text.
  const getDocuments = [open, readPin, { ...list, forEach: [{ ...faulty, ...mended }] }];
  // Saving adds autofill at the end and keeps the remaining keys in their order.
  const expected = { ...draft, getDocuments, autofill: true };
  expect(await readFile(file, 'utf8')).toBe(`${JSON.stringify(expected, null, 2)}\n`);

  // Lets go of the paused run, as the next one uses the same instance.
  await rpc.debugger.next({ instanceId });
  expect(await run()).toMatchObject({ outcome: 'ok', warnings: [] });
  expect(await rpc.debugger.setBrowserVisibility({ instanceId: 'unknown', visible: true })).toEqual({
    success: false,
    error: 'No browser tab is open for this integration',
  });
  await rm(folder, { recursive: true });
});
