import { createHash } from 'node:crypto';
import path from 'node:path';
import { Group } from 'jazz-tools';
import { z } from 'zod';
import {
  AppAccount,
  type Credentials,
  credentialsSchema,
  KnownUser,
  type MainProcessAccount,
} from '#main/data/shared/account.ts';
import { readJsonFile, writeJsonFile } from '#services/json-file.ts';
import { seal, unseal } from '#services/web-api/seal.ts';

const userFileSchema = z.object({ email: z.string(), knownUserId: z.string(), sealedCredentials: z.string() });

export type UserAccounts = ReturnType<typeof openUserAccounts>;

/** The people who have signed up: one file for each, whose credentials only the password opens. */
export function openUserAccounts(folder: string, maker: MainProcessAccount) {
  /** Addresses that sign up at this moment: of two at the same time only one may get an account. */
  const signingUp = new Set<string>();
  const fileOf = (email: string) => {
    const name = createHash('sha256').update(email.toLowerCase()).digest('hex');
    return path.join(folder, `${name}.json`);
  };

  return {
    /** Undefined when the address has an account already. */
    async signUp(name: string, email: string, password: string): Promise<Credentials | undefined> {
      const file = fileOf(email);
      if (signingUp.has(file)) return undefined;
      signingUp.add(file);
      try {
        if (await readJsonFile(file, userFileSchema)) return undefined;
        const { credentials, knownUserId } = await createUserAccount(maker, name, email);
        const sealedCredentials = await seal(JSON.stringify(credentials), password);
        await writeJsonFile(file, { email, knownUserId, sealedCredentials });
        return credentials;
      } finally {
        signingUp.delete(file);
      }
    },

    /** Undefined when the address is unknown or the password wrong. */
    async signIn(email: string, password: string): Promise<Credentials | undefined> {
      const user = await readJsonFile(fileOf(email), userFileSchema);
      const text = user && (await unseal(user.sealedCredentials, password));
      return text === undefined ? undefined : credentialsSchema.parse(JSON.parse(text));
    },
  };
}

async function createUserAccount(maker: MainProcessAccount, name: string, email: string) {
  let knownUserId = '';
  const { credentials } = await AppAccount.createAs(maker, {
    creationProps: { name },
    onCreate: async (account, creator) => {
      const group = Group.create({ owner: account });
      group.addMember(creator, 'admin');
      const { profile } = await account.$jazz.ensureLoaded({ resolve: { profile: true } });
      const knownUser = KnownUser.create({ email, organizations: [] }, group);
      profile.$jazz.set('serverState', knownUser);
      knownUserId = knownUser.$jazz.id;
    },
  });
  await maker.$jazz.waitForAllCoValuesSync({ timeout: 10_000 });
  return { credentials, knownUserId };
}
