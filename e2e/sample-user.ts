import { mkdir } from 'node:fs/promises';
import { Group } from 'jazz-tools';
import { createOrganization } from '#main/data/shared/organization.ts';
import { createAccount } from '#services/create-account.ts';
import { startSyncServer } from '#services/sync-server.ts';

/** Puts a user with an organization into the folder of the local services; the result signs the program in. */
export async function createSampleUser(folder: string): Promise<Record<string, string>> {
  await mkdir(folder, { recursive: true });
  const server = await startSyncServer({ folder });
  const { accountID, accountSecret } = await createAccount(server.url, 'Anna', async (account) => {
    const { root } = await account.$jazz.ensureLoaded({ resolve: { root: { organizations: true } } });
    root.organizations.$jazz.push(createOrganization({ name: 'Acme' }, Group.create({ owner: account })));
  });
  await server.close();
  return { QUILLKITE_DEV_ACCOUNT_ID: accountID, QUILLKITE_DEV_ACCOUNT_SECRET: accountSecret };
}
