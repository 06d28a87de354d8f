/*
 * Helps tests that kill the program: one function starts it as a given member, and the other signs
 * in as a new device to see which documents have reached the server whole.
 */
import { launchApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { signIn, type startTestSync, type TestMember } from '#main/data/test-sync.ts';

type Sync = Awaited<ReturnType<typeof startTestSync>>;

export const launchAs = (sync: Sync, { credentials }: TestMember, userData: string, env?: Record<string, string>) =>
  launchApp({
    userData,
    parameters: ['--enable-cli'],
    env: { ...signInVariables(sync.server.url, credentials), ...env },
  });

/** The texts of all whole documents, as a device gets them that has none yet. */
export async function receiveTexts(sync: Sync, collection: 'invoices' | 'unsortedInvoices'): Promise<string[]> {
  const device = await signIn(sync.server.url, sync.member.credentials);
  const organization = await Organization.load(sync.organization.$jazz.id, {
    loadAs: device.account,
    resolve: { [collection]: { $each: { pdf: true, pdfExtracted: true, $onError: 'catch' } } },
  });
  await device.signOut();
  if (!organization.$isLoaded) return [];
  return Object.values(organization[collection]).flatMap((document) => {
    // The chain yields its last value, so isWhole is the extracted text itself. A document without
    // a PDF or with an empty text is left out.
    const isWhole = document.$isLoaded && document.pdf?.toBlob() && document.pdfExtracted?.text;
    return isWhole ? [isWhole.trim()] : [];
  });
}
