import { z } from 'zod';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { beginImports, listUnfinishedImports, runImport } from '#main/intake/running-imports.ts';
import { scrapeEventBus } from '#main/intake/scrape-event-bus.ts';
import type { ScrapeEvent } from '#main/intake/shared/scrape-event.ts';
import { unreadDocuments, unreadDocumentSchema } from '#main/intake/unread-documents.ts';
import { busEventStream } from '#main/rpc/bus-event-stream.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { settings } from '#main/settings/settings.ts';

const localFileSchema = z.object({
  /** Of the document. The same file given again under it is stored once. */
  id: z.string().regex(/^[\da-f]{10}$/),
  filepath: z.string(),
  organizationId: z.string(),
});

/** So often a document is read in vain before it is left to the user. */
const readingTries = 3;

/** The part of the `app` namespace that takes documents in. */
export function createIntakeProcedures() {
  return {
    addLocalInvoice: procedure
      .input(localFileSchema.partial({ id: true }))
      .handler(async ({ input }) => ({ success: await runMain(runImport(input)) })),

    /** For a page that is about to show a file which may not have reached the server yet. */
    giveFileToPage: procedure.input(z.object({ fileId: z.string() })).handler(async ({ input }) => {
      await runMain(MainJazzClient.use((jazz) => jazz.giveFileToPage(input.fileId)));
      return null;
    }),

    /** What the main process has still to send to the sync server. */
    unsentChanges: procedure
      .input(z.object({ accountID: z.string().regex(/^co_z\w+$/) }))
      .handler(({ input }) => runMain(MainJazzClient.use((jazz) => jazz.listUnsentChanges(input.accountID)))),

    /** Call it before people hear that the files are being added: no end of the program keeps them out then. */
    beginImports: procedure.input(z.array(localFileSchema)).handler(async ({ input }) => {
      await runMain(beginImports(input));
      return null;
    }),

    /** Files that the account has begun to import and that are not stored yet: give them to `addLocalInvoice` again. */
    unfinishedImports: procedure
      .input(z.object({ accountID: z.string() }))
      .handler(({ input: { accountID } }) => runMain(listUnfinishedImports(accountID))),

    /** Documents whose reading the account has begun and that are not read yet. */
    unreadDocuments: procedure.input(z.object({ accountID: z.string() })).handler(({ input }) => {
      // Earlier versions kept them there.
      const earlier = settings.get('unreadDocuments') ?? [];
      if (earlier.length > 0) settings.delete('unreadDocuments');
      const own = [...unreadDocuments.all.values()].filter(({ accountID }) => accountID === input.accountID);
      return [...earlier, ...own].map(({ organizationId, documentJazzId, pdfJazzId }) => {
        return { organizationId, documentJazzId, pdfJazzId };
      });
    }),

    /** Call it before a document is read. Answers what the document said when that was asked for the first time. */
    beginReading: procedure.input(unreadDocumentSchema).handler(async ({ input }) => {
      const known = unreadDocuments.all.get(input.documentJazzId);
      if (!known) await unreadDocuments.add(input.documentJazzId, input);
      return (known ?? input).before;
    }),

    /** Call it when the values are stored, or could not be found. Those are tried again at the next start, a few times. */
    endReading: procedure
      .input(z.object({ documentJazzId: z.string(), isRead: z.boolean() }))
      .handler(async ({ input: { documentJazzId, isRead } }) => {
        const document = unreadDocuments.all.get(documentJazzId);
        if (!document) return null;
        const failures = document.failures + 1;
        if (isRead || failures === readingTries) unreadDocuments.finish(documentJazzId);
        else await unreadDocuments.add(documentJazzId, { ...document, failures });
        return null;
      }),

    /** What happens to documents, from the subscription on. */
    scrapeProgress: busEventStream((push: (event: ScrapeEvent) => void) => {
      scrapeEventBus.on('event', push);
      return () => void scrapeEventBus.off('event', push);
    }),
  };
}
