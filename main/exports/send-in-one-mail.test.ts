import { Effect } from 'effect';
import { expect, it, vi } from 'vitest';
import * as pdfs from '#main/data/load-pdf.ts';
import { EmailDestination } from '#main/data/shared/export-destination.ts';
import { startTestExport } from '#main/exports/test-export.ts';
import { getServiceAddresses, setServiceAddresses } from '#main/settings/service-addresses.ts';
import { startExportServices } from '#services/export-services/start-export-services.ts';

/** In megabytes, of the documents in their order: synced for real, they would take minutes. */
const sizes = [16, 31, 13, 5];
const loadNext = () => Effect.sync(() => new Uint8Array((sizes.shift() ?? 0) * 1024 ** 2));

it('sends what no single mail can carry in several ones, and names what is too large for any', async () => {
  using _ = vi.spyOn(pdfs, 'loadPdf').mockImplementation(loadNext);
  const test = await startTestExport();
  const services = await startExportServices();
  setServiceAddresses(Promise.resolve({ ...(await getServiceAddresses()), webApi: services.url }));
  for (const name of ['first', 'huge', 'second', 'third']) await test.addInvoice(name);
  const destinationId = test.addDestination(
    EmailDestination.create(
      { type: 'email', enabled: true, recipientEmail: 'books@example.com', sendAllDocumentsInSingleEmail: true },
      test.group,
    ),
  );
  const subjects: string[] = [];
  for (const messageId of ['1', '2']) {
    services.answerNext('/email', async (request) => {
      const { subject } = JSON.parse((await request.formData()).get('params') as string) as { subject: string };
      subjects.push(subject);
      return Response.json({ success: true, messageId });
    });
  }
  const { results } = await test.rpc.exports.syncAllUnsynced({ organizationId: test.organizationId, destinationId });
  expect(subjects).toEqual(['Quillkite export (2 documents)', 'Quillkite export (1 documents)']);
  expect(results.flatMap(({ error }) => error ?? [])).toEqual([
    'ZIP is too large to email after Base64 encoding (42MB)',
  ]);
  services.close();
  await test.close();
});
