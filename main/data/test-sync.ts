import { cpSync } from 'node:fs';
import { mkdtemp, rename, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { Group } from 'jazz-tools';
import { startWorker } from 'jazz-tools/worker';
import { type Credentials, MainProcessAccount } from '#main/data/shared/account.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { SyncSocket } from '#main/data/sync-socket.ts';
import { createAccount } from '#services/create-account.ts';
import { findFreePort } from '#services/find-free-port.ts';
import { writeJsonFile } from '#services/json-file.ts';
import { startSyncServer } from '#services/sync-server.ts';

export type TestMember = Awaited<ReturnType<typeof signIn>>;

/**
 * For tests: an organization on a sync server of its own, with two members on two devices.
 *
 * `owner` made it and `member` may write. Give a record that a member creates the organization's `group` as its
 * owner, and `loadAs: member.account` to everything that is loaded.
 */
export async function startTestSync() {
  const folder = await mkdtemp(path.join(tmpdir(), 'quillkite-sync-'));
  // It must get the same one after an interruption.
  await writeJsonFile(path.join(folder, 'sync-port.json'), await findFreePort());
  let server = await startSyncServer({ folder });
  const { url } = server;
  const [owner, member] = await Promise.all(
    ['Anna', 'Ben'].map(async (name) => signIn(url, await createAccount(url, name))),
  );
  if (!owner || !member) throw new Error('unreachable');

  const group = Group.create({ owner: owner.account });
  group.addMember(member.account, 'writer');
  const organization = createOrganization({ name: 'Acme' }, group);
  for (const { account } of [owner, member]) {
    const { root } = await account.$jazz.ensureLoaded({ resolve: { root: { organizations: true } } });
    root.organizations.$jazz.push(organization);
    await account.$jazz.waitForAllCoValuesSync();
  }

  return {
    server: { url, holds: (id: string) => server.holds(id) },
    owner,
    member,
    group,
    /** As the owner sees it. */
    organization,
    /** Cuts everybody off; the returned function brings the server back. */
    async interrupt() {
      await server.close();
      return async () => {
        server = await startSyncServer({ folder });
      };
    },
    /** Copies what the server has by now; the returned function sets it back to that. */
    backUp() {
      const backup = `${folder}-backup`;
      cpSync(folder, backup, { recursive: true });
      return async () => {
        await server.close();
        await rm(folder, { recursive: true });
        await rename(backup, folder);
        server = await startSyncServer({ folder });
      };
    },
    async close() {
      await Promise.all([owner.signOut(), member.signOut()]);
      await server.close();
      await rm(folder, { recursive: true });
    },
  };
}

/** A further device of an account. */
export async function signIn(syncServer: string, credentials: Credentials) {
  const node = await startWorker({
    ...credentials,
    AccountSchema: MainProcessAccount,
    syncServer,
    WebSocket: SyncSocket,
    skipInboxLoad: true,
    asActiveAccount: false,
  });
  return { account: node.worker, credentials, signOut: () => node.shutdownWorker() };
}
