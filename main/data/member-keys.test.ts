import { Group } from 'jazz-tools';
import { expect, it, vi } from 'vitest';
import { MainProcessAccount } from '#main/data/shared/account.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { needsNewKey, renewKey } from '#main/data/shared/member-keys.ts';
import { removeMember } from '#main/data/shared/members.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { signIn, startTestSync, type TestMember } from '#main/data/test-sync.ts';
import { createAccount } from '#services/create-account.ts';

it('lets all members read everything after two admins have decided without knowing of each other', async () => {
  const sync = await startTestSync();
  const { owner, member: ben, organization } = sync;
  const join = async (name: string) => signIn(sync.server.url, await createAccount(sync.server.url, name));
  const [carl, dora, emil] = await Promise.all([join('Carl'), join('Dora'), join('Emil')]);

  const orgId = organization.$jazz.id;
  const see = async ({ account }: TestMember) => {
    const seen = await Organization.load(orgId, { loadAs: account, resolve: { invoices: true } });
    if (!seen.$isLoaded) throw new Error('Its members must find the organization');
    const group = await Group.load(sync.group.$jazz.id, { loadAs: account });
    if (!group.$isLoaded) throw new Error('Its members must find the group');
    const find = async (person: TestMember) => {
      const found = await MainProcessAccount.load(person.account.$jazz.id, { loadAs: account });
      if (!found.$isLoaded) throw new Error('Everybody finds everybody');
      return found;
    };
    return { group, invoices: seen.invoices, carl: await find(carl), dora: await find(dora), emil: await find(emil) };
  };
  sync.group.addMember(ben.account, 'admin');
  sync.group.addMember(carl.account, 'writer');
  sync.group.addMember(dora.account, 'writer');
  const forAnna = await see(owner);
  await sync.group.$jazz.waitForSync();
  const forBen = await see(ben);
  expect([needsNewKey(forAnna.group), needsNewKey(forBen.group)]).toEqual([false, false]);
  const addDocument = ({ invoices, group }: typeof forAnna, _id: string) =>
    invoices.$jazz.set(_id, OtherDocument.create({ _id, type: 'other', provider: 'local', date: new Date() }, group));

  const reconnect = await sync.interrupt();
  removeMember(forBen.group, forBen.dora);
  forBen.group.addMember(forBen.carl, 'admin');
  addDocument(forBen, 'by-ben');
  removeMember(forAnna.group, forAnna.carl);
  addDocument(forAnna, 'by-anna');
  await reconnect();
  await vi.waitFor(() => expect(needsNewKey(forAnna.group)).toBe(true), 60_000);

  renewKey(forAnna.group);
  expect(needsNewKey(forAnna.group)).toBe(false);
  forAnna.group.addMember(forAnna.emil, 'reader');
  for (const person of [carl, emil]) {
    await vi.waitFor(async () => expect((await see(person)).invoices.$jazz.raw.keys()).toHaveLength(2), 60_000);
  }
  await Promise.all([carl, dora, emil].map(({ signOut }) => signOut()));
  await sync.close();
});
