import { mkdir } from 'node:fs/promises';
import { Group } from 'jazz-tools';
import { createOrganization, type Organization } from '#main/data/shared/organization.ts';
import { createAccount } from '#services/create-account.ts';
import { startSyncServer } from '#services/sync-server.ts';

export type SampleUser = Awaited<ReturnType<typeof createSampleUser>>;

/** Puts a user with an organization into the folder of the local services; the result signs the program in. */
export async function createSampleUser(folder: string, addRecords?: (organization: Organization) => unknown) {
  await mkdir(folder, { recursive: true });
  const server = await startSyncServer({ folder });
  const { accountID, accountSecret } = await createAccount(server.url, 'Anna', async (account) => {
    const { root } = await account.$jazz.ensureLoaded({ resolve: { root: { organizations: true } } });
    const organization = createOrganization({ name: 'Acme' }, Group.create({ owner: account }));
    await addRecords?.(organization);
    root.organizations.$jazz.push(organization);
  });
  await server.close();
  return { QUILLKITE_DEV_ACCOUNT_ID: accountID, QUILLKITE_DEV_ACCOUNT_SECRET: accountSecret };
}
