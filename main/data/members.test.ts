import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { listMembers, removeMember } from '#main/data/shared/members.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { signIn, startTestSync } from '#main/data/test-sync.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
beforeAll(async () => {
  sync = await startTestSync();
});
afterAll(() => sync.close());

it('lets nobody who was removed come back with an earlier invite', async () => {
  const { group, organization, owner, member } = sync;
  const orgId = organization.$jazz.id;
  const invite = group.$jazz.createInvite('writer');
  const names = () => listMembers(group).map(({ id }) => id);
  expect(names()).toEqual([owner, member].map(({ account }) => account.$jazz.id));

  removeMember(group, member.account);
  expect(names()).toEqual([owner.account.$jazz.id]);
  await owner.account.$jazz.waitForAllCoValuesSync();
  const device = await signIn(sync.server.url, member.credentials);
  await expect(device.account.acceptInvite(orgId, invite, Organization)).rejects.toThrow("Can't add member");

  await device.account.acceptInvite(orgId, group.$jazz.createInvite('reader'), Organization);
  await vi.waitFor(() => expect(names()).toHaveLength(2), 60_000);
  await device.signOut();
});
