/*
 * Runs one plugin for each entry of billingSteps against a local portal and checks that the stored
 * invoices hold their own files. The setup writes the plugins as JSON into a temporary folder and
 * starts the app on it; each case then adds an integration for one list, runs it twice and reads
 * the PDFs back from the organization's data. Portal, folder and app are shared by the cases.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll, beforeAll, test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchForScripts, type ScriptedApp } from '#e2e/launch-for-scripts.ts';
import { billingSteps, createBillingPages } from '#e2e/portal/billing-pages.ts';
import { type Portal, startPortal } from '#e2e/portal/start-portal.ts';

let folder: string;
let portal: Portal;
let scripted: ScriptedApp;

beforeAll(async () => {
  portal = await startPortal(createBillingPages());
  folder = await mkdtemp(path.join(tmpdir(), 'plugins-'));
  for (const [id, step] of Object.entries(billingSteps)) {
    // The id names the plugin, its file and the portal's page alike: the plugin "open" begins at
    // `${portal.url}/open`.
    const getDocuments = [{ action: 'navigate', url: `${portal.url}/${id}` }, step];
    const plugin = { id, name: id, checkAuth: [{ action: 'runJs', script: 'true' }], startAuth: [], getDocuments };
    await writeFile(path.join(folder, `${id}.json`), JSON.stringify(plugin));
  }
  scripted = await launchForScripts(folder);
});
afterAll(async () => {
  await scripted[Symbol.asyncDispose]();
  await portal[Symbol.asyncDispose]();
  await rm(folder, { recursive: true });
});

/** What each stored document is called, and what its file says. */
async function readFiles(pluginId: string) {
  const { invoices } = await scripted.organization.$jazz.ensureLoaded({
    resolve: { invoices: { $each: { pdf: true } } },
  });
  const documents = Object.values(invoices).filter(({ provider }) => provider === pluginId);
  const entries = documents.map(async ({ documentId, pdf }) => {
    const text = await pdf?.toBlob()?.text();
    // The number comes from the text in the PDF, so a mix-up shows as A-101 leading to A-103. A
    // document without a file yields undefined.
    return [documentId ?? '', /Invoice ([\w-]+)/.exec(text ?? '')?.[1]] as const;
  });
  return Object.fromEntries<unknown>(await Promise.all(entries));
}

/**
 * own(101, 103) gives A-101: A-101 and A-103: A-103, the shape that readFiles returns.
 */
const own = (...numbers: number[]) => Object.fromEntries(numbers.map((number) => [`A-${number}`, `A-${number}`]));

test.each([
  { list: 'open', atFirst: own(101, 103, 106, 107), atLast: own(101, 103, 104, 106, 107) },
  { list: 'pages', atFirst: own(101, 102, 103), atLast: own(101, 102, 103, 104, 105, 106, 107) },
  {
    list: 'frame',
    atFirst: own(101, 103, 104, 105, 106, 107),
    atLast: own(101, 102, 103, 104, 105, 106, 107),
  },
])(
  'each invoice of the list "$list" has its own file, and a run that lacks one says so',
  async ({ list, atFirst, atLast }) => {
    const instanceId = await scripted.addIntegration(list);
    const orgId = scripted.organization.$jazz.id;
    const run = () =>
      scripted.rpc.dev.runPlugin({ orgId, instanceId, mode: 'start', startDate: '2026-01-01', keepBrowserOpen: false });

    // One failure can hold back more than one invoice: "pages" ends its first run without 104 to
    // 107.
    expect(await run()).toMatchObject({ outcome: 'partial', documentResult: { failed: 1 } });
    await expect.poll(() => readFiles(list)).toEqual(atFirst);
    expect(await run()).toMatchObject({ outcome: 'ok', documentResult: { failed: 0 } });
    await expect.poll(() => readFiles(list)).toEqual(atLast);
  },
);
