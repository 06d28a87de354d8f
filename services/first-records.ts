import { randomBytes } from 'node:crypto';
import path from 'node:path';
import { Group } from 'jazz-tools';
import { z } from 'zod';
import { credentialsSchema, SharedSecrets } from '#main/data/shared/account.ts';
import { createAccount } from '#services/create-account.ts';
import { readJsonFile, writeJsonFile } from '#services/json-file.ts';
import type { SyncServer } from '#services/sync-server.ts';

const firstRecordsSchema = z.object({
  /** The services' own account. */
  maker: credentialsSchema,
  sharedSecretsId: z.string(),
});
export type FirstRecords = z.infer<typeof firstRecordsSchema>;

/**
 * What the services need before anybody signs up. Made at the first start, and for a sync server that has lost them;
 * the file holds secrets.
 */
export async function loadFirstRecords(
  folder: string,
  syncServer: Pick<SyncServer, 'url' | 'holds'>,
): Promise<FirstRecords> {
  const file = path.join(folder, 'first-records.json');
  const stored = await readJsonFile(file, firstRecordsSchema);
  if (stored && [stored.maker.accountID, stored.sharedSecretsId].every(syncServer.holds)) return stored;
  const records = await createFirstRecords(syncServer.url);
  await writeJsonFile(file, records);
  return records;
}

async function createFirstRecords(syncServer: string): Promise<FirstRecords> {
  let sharedSecretsId = '';
  const maker = await createAccount(syncServer, 'Quillkite', async (account) => {
    const everyone = Group.create({ owner: account }).makePublic();
    const latestBuildHash = randomBytes(32).toString('hex');
    sharedSecretsId = SharedSecrets.create({ latestBuildHash }, everyone).$jazz.id;
  });
  return { maker, sharedSecretsId };
}
