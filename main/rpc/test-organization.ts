import type { DesktopAccess } from '#main/browser/desktop.ts';
import { createTestDesktop } from '#main/browser/test-desktop.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { connectRpc } from '#main/rpc/connect-rpc.ts';
import { runMain, startMainRuntime } from '#main/rpc/main-runtime.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';

/** For tests: a signed-in client of the procedures, with an organization as the main process sees it. */
export async function startTestOrganization(desktop: Partial<DesktopAccess> = {}) {
  const sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url }));
  startMainRuntime(createTestDesktop(desktop));
  const rpc = connectRpc();
  const orgId = sync.organization.$jazz.id;
  const signIn = async () => {
    await rpc.exports.setJazzCredentials(sync.owner.credentials);
    return runMain(MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, documentCollections)));
  };
  let organization = await signIn();
  return {
    rpc,
    orgId,
    /** As the latest sign-in has it: an earlier one sends nothing more. */
    get organization() {
      return organization;
    },
    async signInAgain() {
      organization = await signIn();
    },
    /** Another member, who may write. */
    member: sync.member,
    interrupt: () => sync.interrupt(),
    addDocument(documentId: string, fields: { provider?: string; invoiceId?: string } = {}) {
      const key = `instance||${documentId}`;
      const required = { _id: key, type: 'other', provider: 'shop', date: new Date() } as const;
      const document = OtherDocument.create({ ...required, documentId, ...fields }, organization.$jazz.owner);
      organization.invoices.$jazz.set(key, document);
      return document.$jazz.id;
    },
    /** The organization on another member's device. */
    async openAsOther() {
      const resolve = { invoices: { $each: true } } as const;
      const opened = await Organization.load(orgId, { loadAs: sync.member.account, resolve });
      if (!opened.$isLoaded) throw new Error('unreachable');
      return opened;
    },
    /** Signs in another member, who may change nothing. */
    async signInReader() {
      sync.group.addMember(sync.member.account, 'reader');
      await sync.group.$jazz.waitForSync();
      await rpc.exports.setJazzCredentials(sync.member.credentials);
    },
    async close() {
      await runMain(MainJazzClient.use((jazz) => jazz.close));
      await sync.close();
    },
  };
}
