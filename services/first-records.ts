import { randomBytes } from 'node:crypto';
import { readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { Group } from 'jazz-tools';
import { z } from 'zod';
import { credentialsSchema, SharedSecrets } from '#main/data/shared/account.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { createAccount } from '#services/create-account.ts';

const firstRecordsSchema = z.object({
  /** The services' own account. */
  maker: credentialsSchema,
  sharedSecretsId: z.string(),
  /** Somebody to work as until people can sign up. */
  user: credentialsSchema,
});
export type FirstRecords = z.infer<typeof firstRecordsSchema>;

/** What the services need before anybody signs in. Made at the first start; the file holds secrets. */
export async function loadFirstRecords(folder: string, syncServer: string) {
  const file = path.join(folder, 'first-records.json');
  try {
    return { ...firstRecordsSchema.parse(JSON.parse(await readFile(file, 'utf8'))), areNew: false };
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
  }
  const records = await createFirstRecords(syncServer);
  await writeFile(`${file}.new`, JSON.stringify(records), { mode: 0o600 });
  await rename(`${file}.new`, file);
  return { ...records, areNew: true };
}

async function createFirstRecords(syncServer: string): Promise<FirstRecords> {
  let sharedSecretsId = '';
  const maker = await createAccount(syncServer, 'Quillkite', async (account) => {
    const everyone = Group.create({ owner: account }).makePublic();
    const latestBuildHash = randomBytes(32).toString('hex');
    sharedSecretsId = SharedSecrets.create({ latestBuildHash }, everyone).$jazz.id;
  });
  const user = await createAccount(syncServer, 'Anna', async (account) => {
    const { root } = await account.$jazz.ensureLoaded({ resolve: { root: { organizations: true } } });
    root.organizations.$jazz.push(createOrganization({ name: 'Acme' }, Group.create({ owner: account })));
  });
  return { maker, sharedSecretsId, user };
}
