import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { FilesystemDestination } from '#main/data/shared/export-destination.ts';
import { syncAllUnsynced } from '#main/exports/sync-all-unsynced.ts';
import { startTestExport } from '#main/exports/test-export.ts';

let test: Awaited<ReturnType<typeof startTestExport>>;
let folder: string;
beforeAll(async () => {
  test = await startTestExport();
  folder = await mkdtemp(path.join(tmpdir(), 'quillkite-folder-'));
});
afterAll(async () => {
  await test.close();
  await rm(folder, { recursive: true });
});

it('writes what is due, and nothing twice', async () => {
  const { organizationId } = test;
  await test.addDocument('INV-1');
  await test.addDocument('INV-2');
  const destinationId = test.addDestination(
    FilesystemDestination.create({ type: 'filesystem', enabled: true, directoryPath: folder }, test.group),
  );
  const result = await test.run(syncAllUnsynced({ organizationId, destinationId }));
  expect(result).toMatchObject({ success: 2, failed: 0, firstTimeExportCount: 2 });
  expect(await readdir(path.join(folder, 'Unknown Vendor'))).toEqual(['INV-1.pdf', 'INV-2.pdf']);
  expect(await readFile(path.join(folder, 'Unknown Vendor', 'INV-1.pdf'), 'utf8')).toBe('PDF of INV-1');
  const again = await test.run(syncAllUnsynced({ organizationId, destinationId }));
  expect(again).toMatchObject({ success: 0, alreadyCompleted: 2 });
});
