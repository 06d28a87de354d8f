import { stat } from 'node:fs/promises';
import { setTimeout as sleep } from 'node:timers/promises';
import { referencedId } from '#main/data/referenced-id.ts';
import { ExportStatusMap } from '#main/data/shared/export-destination.ts';
import { listExportedNames } from '#main/exports/export-status.ts';
import type { SyncRun } from '#main/exports/sync-run.ts';
import { toSystemPath } from '#main/system/write-file.ts';

/** Whoever writes a file takes that down a moment later. By then everybody has heard of it. */
const newMs = 60_000;
/** So long they are waited for whose file has just come. */
const patienceMs = 5000;
const pollMs = 250;

/**
 * Tells whether a file belongs to other documents, as the records of all folder destinations say: some have the same
 * content and the same name, and two destinations may share a folder.
 */
export function createOwnerSearch(run: Pick<SyncRun, 'account' | 'listDestinations'>) {
  let owners = new Map<string, Set<string>>();
  let readAt = 0;
  return async (file: string, documentId: string): Promise<boolean> => {
    const { mtimeMs } = await stat(toSystemPath(file));
    const end = Date.now() - mtimeMs < newMs ? Date.now() + patienceMs : 0;
    for (;;) {
      if (readAt - mtimeMs < newMs) {
        readAt = Date.now();
        owners = await readOwners(run);
      }
      const known = owners.get(file.toLowerCase());
      if (known) return !known.has(documentId);
      if (Date.now() > end) return false;
      await sleep(pollMs);
    }
  };
}

async function readOwners({ account, listDestinations }: Pick<SyncRun, 'account' | 'listDestinations'>) {
  const owners = new Map<string, Set<string>>();
  for (const destination of listDestinations()) {
    if (destination.type !== 'filesystem') continue;
    const statuses = await ExportStatusMap.load(referencedId(destination, 'exports') ?? '', { loadAs: account });
    if (!statuses.$isLoaded) continue;
    for (const [name, id] of await listExportedNames(statuses, account)) {
      owners.set(name, (owners.get(name) ?? new Set()).add(id));
    }
  }
  return owners;
}
