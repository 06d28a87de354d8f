import { ManagedRuntime } from 'effect';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { removeMember } from '#main/data/shared/members.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
let runtime: ManagedRuntime.ManagedRuntime<MainJazzClient, never>;
beforeEach(async () => {
  sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url }));
  runtime = ManagedRuntime.make(MainJazzClient.layer);
});
afterEach(async () => {
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.close));
  await sync.close();
});
const use = <A, E>(call: Parameters<typeof MainJazzClient.use<A, E, never>>[0]) =>
  runtime.runPromise(MainJazzClient.use(call));

it('refuses at once while nobody is signed in', async () => {
  const loading = use((jazz) => jazz.loadOrganization('co_z1', true));
  await expect(loading).rejects.toMatchObject({ _tag: 'JazzCredentialsNotSet' });
});

it('works as whoever signed in last', async () => {
  await use((jazz) => jazz.setCredentials(sync.owner.credentials));
  const organization = await use((jazz) => jazz.loadOrganization(sync.organization.$jazz.id, { invoices: true }));
  organization.$jazz.set('name', 'Renamed by the owner');
  expect(organization.invoices.$isLoaded).toBe(true);

  await use((jazz) => jazz.setCredentials(sync.member.credentials));
  const account = await use((jazz) => jazz.getAccount);
  expect(account.$jazz.id).toBe(sync.member.credentials.accountID);
  const seen = await Organization.load(organization.$jazz.id, { loadAs: account });
  await vi.waitFor(() => expect(seen).toMatchObject({ name: 'Renamed by the owner' }), 60_000);
});

// Others are tried for a minute.
it('tells a removed member so at once', { timeout: 30_000 }, async () => {
  await use((jazz) => jazz.setCredentials(sync.member.credentials));
  const { id } = sync.organization.$jazz;
  const load = () => use((jazz) => jazz.loadOrganization(id, { invoices: true }));
  await load();
  removeMember(sync.group, sync.member.account);
  await expect.poll(() => load().then(String, String)).toContain('no longer a member');
});
