import { afterAll, beforeAll, expect, it } from 'vitest';
import { Organization } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
beforeAll(async () => {
  sync = await startTestSync();
});
afterAll(() => sync.close());

it('reaches the other member', async () => {
  const seen = await Organization.load(sync.organization.$jazz.id, {
    loadAs: sync.member.account,
    resolve: { preferences: true, invoices: true },
  });
  expect(seen.$isLoaded && seen.preferences).toMatchObject({ autoReportIssues: true });
});
