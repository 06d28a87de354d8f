/*
 * Offers two works that bring PDFs into an organization, eight through the script connection or
 * forty dropped on the page, and one check that both share. Each PDF shows a number of its own as
 * its total. That number is what is promised, and the check looks for it again in the text of the
 * documents that a fresh sign-in receives, so a document counts once the sync server can hand it
 * out.
 */
import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import { dragFiles } from '#e2e/drop-files.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { signIn } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import type { BegunWork, Program, Sync } from '#scripts/bench/kills/begun-work.ts';

/**
 * Raised before the first await of each file, so files made at the same time, by either work, get
 * different totals.
 */
let count = 0;

/** Each has a total of its own, by which it is known: AI has to find it. */
async function createFiles({ app }: Program, length: number) {
  const create = async () => {
    const total = `${++count}`;
    const filepath = path.join(app.userData, `${total}.pdf`);
    await writeFile(filepath, makePdf({ text: `Total: ${total}.00`, size: [200, 200] }));
    return { total, filepath };
  };
  return Promise.all(Array.from({ length }, create));
}

/** As a device gets them that has none yet. */
async function receiveDocuments({ server, member, organization }: Sync) {
  const device = await signIn(server.url, member.credentials);
  const received = await Organization.load(organization.$jazz.id, {
    loadAs: device.account,
    resolve: { invoices: { $each: { pdf: true, pdfExtracted: true, $onError: 'catch' } } },
  });
  await device.signOut();
  if (!received.$isLoaded) return [];
  return Object.values(received.invoices).flatMap((document) => {
    if (!document.$isLoaded || !document.pdf?.toBlob()) return [];
    // Without extracted text there is no total: the document is left out, and if it was promised
    // it counts as missing.
    const [, total] = /Total: (\d+)/.exec(document.pdfExtracted?.text ?? '') ?? [];
    return total ? [{ total, isRead: document.amount === Number(total) }] : [];
  });
}

async function findFaults(sync: Sync, promised: readonly string[]) {
  const documents = await receiveDocuments(sync);
  const totals = new Set(documents.map(({ total }) => total));
  // Of the totals 7, 9, 7 the last is doubled, as the first 7 lies at index 0, before its own
  // index 2.
  return {
    'missing or incomplete': promised.filter((total) => !totals.has(total)),
    doubled: documents.flatMap(({ total }, index) =>
      documents.findIndex((other) => other.total === total) < index ? [total] : [],
    ),
    'not read': documents.flatMap(({ total, isRead }) => (isRead ? [] : [total])),
  };
}

export const addDocumentsByScript: BegunWork = {
  name: 'documents added by a script',
  async begin(program, promise) {
    const { script, organizationId } = program;
    const files = await createFiles(program, 8);
    const add = async ({ total, filepath }: (typeof files)[number]) => {
      // Promised one by one, each as soon as its own call has returned.
      await script.app.addLocalInvoice({ filepath, organizationId });
      promise(total);
    };
    await Promise.all(files.map(add));
  },
  findFaults,
};

export const dropDocuments: BegunWork = {
  name: 'documents dropped at once',
  async begin(program, promise) {
    const { page } = program.app;
    const files = await createFiles(program, 40);
    const drop = await dragFiles(
      page,
      files.map(({ filepath }) => filepath),
    );
    await drop();
    await page.getByText('Adding 40 documents').waitFor();
    promise(...files.map(({ total }) => total));
    await page.getByText('40 documents added').waitFor();
  },
  findFaults,
};
