/*
 * Keeps one JSON file per address and hands back an account's credentials to whoever brings the
 * password that sealed them. Signing up creates the account, seals its credentials and writes the
 * file, all while the file's name is reserved. Signing in and changing the sign-in both begin by
 * unsealing that file. The set of reserved names lives in memory, so it guards only calls made
 * through the same opened object.
 */
import { createHash } from 'node:crypto';
import { rm } from 'node:fs/promises';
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

interface SignIn {
  readonly email: string;
  readonly password: string;
}

export type UserAccounts = ReturnType<typeof openUserAccounts>;

/** The people who have signed up: one file for each, whose credentials only the password opens. */
export function openUserAccounts(folder: string, maker: MainProcessAccount) {
  /** Files that are being written: of two people with the same address only one may get it. */
  const reserved = new Set<string>();
  const fileOf = (email: string) => {
    const name = createHash('sha256').update(email.toLowerCase()).digest('hex');
    return path.join(folder, `${name}.json`);
  };

  /** False when the address is taken. */
  const reserve = async (file: string, write: () => Promise<void>): Promise<boolean> => {
    // No await stands between this check and the add, so two calls cannot both pass. Returning
    // before the try also keeps the loser from releasing the winner's reservation.
    if (reserved.has(file)) return false;
    reserved.add(file);
    try {
      if (await readJsonFile(file, userFileSchema)) return false;
      await write();
      return true;
    } finally {
      reserved.delete(file);
    }
  };

  // The credentials stay JSON text here: signIn parses them, while changeSignIn seals the same
  // text again.
  const open = async ({ email, password }: SignIn) => {
    const user = await readJsonFile(fileOf(email), userFileSchema);
    const text = user && (await unseal(user.sealedCredentials, password));
    if (!user || text === undefined) return undefined;
    return { knownUserId: user.knownUserId, credentials: text };
  };

  return {
    /** Undefined when the address has an account already. */
    async signUp(name: string, { email, password }: SignIn): Promise<Credentials | undefined> {
      // Stays undefined when reserve refuses, since the callback then never runs. It is set only
      // after the file is written.
      let credentials: Credentials | undefined;
      await reserve(fileOf(email), async () => {
        const created = await createUserAccount(maker, name, email);
        const sealedCredentials = await seal(JSON.stringify(created.credentials), password);
        await writeJsonFile(fileOf(email), { email, knownUserId: created.knownUserId, sealedCredentials });
        ({ credentials } = created);
      });
      return credentials;
    },

    /** Undefined when the address is unknown or the password wrong. */
    async signIn(signIn: SignIn): Promise<Credentials | undefined> {
      const user = await open(signIn);
      return user && credentialsSchema.parse(JSON.parse(user.credentials));
    },

    async changeSignIn(current: SignIn, next: SignIn): Promise<'changed' | 'wrong-password' | 'address-taken'> {
      const user = await open(current);
      if (!user) return 'wrong-password';
      const { knownUserId, credentials } = user;
      const write = async () => {
        const sealedCredentials = await seal(credentials, next.password);
        await writeJsonFile(fileOf(next.email), { email: next.email, knownUserId, sealedCredentials });
      };
      // A change of password or of letter case keeps the file. Reserve would find that file and
      // report the address as taken.
      if (fileOf(current.email) === fileOf(next.email)) {
        await write();
        return 'changed';
      }
      if (!(await reserve(fileOf(next.email), write))) return 'address-taken';
      // The old file goes only after the new one is written, so a failed write leaves the old
      // sign-in working.
      await rm(fileOf(current.email));
      const knownUser = await KnownUser.load(knownUserId, { loadAs: maker });
      if (knownUser.$isLoaded) knownUser.$jazz.set('email', next.email);
      return 'changed';
    },
  };
}

async function createUserAccount(maker: MainProcessAccount, name: string, email: string) {
  // Filled inside onCreate, which is where the KnownUser comes into being.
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
  // Waits up to ten seconds for syncing, before signUp seals and writes anything.
  await maker.$jazz.waitForAllCoValuesSync({ timeout: 10_000 });
  return { credentials, knownUserId };
}
