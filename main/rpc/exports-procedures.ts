import { Buffer } from 'node:buffer';
import { Effect } from 'effect';
import { z } from 'zod';
import { describeFailure } from '#main/exports/describe-failure.ts';
import { listDatevClients, listDatevDocumentTypes } from '#main/exports/destinations/datev/datev-requests.ts';
import { testPaperlessConnection } from '#main/exports/destinations/paperless.ts';
import { exportInvoiceFile } from '#main/exports/export-invoice-file.ts';
import { ExportProgressService, exportSyncEvents } from '#main/exports/export-progress-service.ts';
import { printPdf } from '#main/exports/print-pdf.ts';
import type { ExportSyncState } from '#main/exports/shared/export-sync.ts';
import { syncAllUnsynced } from '#main/exports/sync-all-unsynced.ts';
import { testWebhook } from '#main/exports/test-webhook.ts';
import { busEventStream } from '#main/rpc/bus-event-stream.ts';
import { type MainServices, runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { menuText } from '#main/settings/language.ts';
import { writeFilePiece, writeWholeFile } from '#main/system/write-file.ts';

/** Forms show what went wrong beside their fields. */
const answer = <Result extends object | void, E>(work: Effect.Effect<Result, E, MainServices>) =>
  runMain(work).then((result) => ({ success: true as const, ...(result as Result & object) }), describeFailure);

/** The `exports` namespace: what pages and scripts need to send documents to other places. */
export function createExportsProcedures() {
  return {
    /** Sends what is due, or the listed documents. A second call for the same destination waits for the first. */
    syncAllUnsynced: procedure
      .input(
        z.object({
          organizationId: z.string(),
          destinationId: z.string(),
          invoiceIds: z.array(z.string()).optional(),
          force: z.boolean().optional(),
        }),
      )
      .handler(({ input }) => runMain(syncAllUnsynced(input))),

    /** The syncs that run now, then every change. */
    onSyncStateChange: busEventStream<ExportSyncState>((push) => {
      let isTold = false;
      const tell = (state: ExportSyncState) => {
        isTold = true;
        push(state);
      };
      exportSyncEvents.on('sync-state-changed', tell);
      const tellCurrent = ExportProgressService.use(({ getCurrentState }) =>
        // A change that came meanwhile has said it all.
        Effect.map(getCurrentState, (state) => (isTold ? undefined : tell(state))),
      );
      void runMain(tellCurrent);
      return () => void exportSyncEvents.off('sync-state-changed', tell);
    }),

    selectFilesystemDirectory: procedure
      .input(z.object({ exportAsZip: z.boolean().optional() }).optional())
      .handler(async ({ input, context }) => {
        const question = input?.exportAsZip
          ? { title: menuText('selectZipFolder'), button: menuText('exportZipHere') }
          : { title: menuText('selectExportFolder'), button: menuText('choose') };
        return (await context.shell.chooseFolder(question)) ?? null;
      }),

    /**
     * Replaces a file that is there. With `besideOthers` it replaces none: it takes the next free name, or the equal file
     * that is there if it is not one of these. The answer tells where it lies.
     * A file too large for one call comes in pieces, and is there after the last.
     */
    writeFile: procedure
      .input(
        z.object({
          filePath: z.string(),
          contentBase64: z.string(),
          piece: z.object({ transferId: z.string(), position: z.int().nonnegative(), isLast: z.boolean() }).optional(),
          besideOthers: z.array(z.string()).optional(),
        }),
      )
      .handler(async ({ input: { filePath, contentBase64, piece, besideOthers } }) => {
        const content = Buffer.from(contentBase64, 'base64');
        try {
          const written = piece
            ? writeFilePiece(filePath, content, piece, besideOthers)
            : writeWholeFile(filePath, content, besideOthers);
          return { success: true as const, filePath: await written };
        } catch (error) {
          return describeFailure(error);
        }
      }),

    printPdf: procedure
      .input(z.object({ contentBase64: z.string(), fileName: z.string().optional() }))
      .handler(({ input, context }) => printPdf(input, context.shell)),

    /** Sends one of the organization's documents. */
    testWebhook: procedure
      .input(
        z.object({
          url: z.string(),
          headers: z.record(z.string(), z.string()).optional(),
          organizationId: z.string(),
        }),
      )
      .handler(({ input }) => answer(testWebhook(input))),

    testPaperless: procedure
      .input(z.object({ url: z.string(), apiToken: z.string() }))
      .handler(({ input: { url, apiToken } }) => answer(testPaperlessConnection(url, apiToken))),

    listDatevClients: procedure
      .input(z.object({ accessToken: z.string() }))
      .handler(({ input: { accessToken } }) =>
        answer(Effect.map(listDatevClients(accessToken), (clients) => ({ clients }))),
      ),

    listDatevDocumentTypes: procedure
      .input(z.object({ accessToken: z.string(), datevClientId: z.string() }))
      .handler(({ input: { accessToken, datevClientId } }) =>
        answer(Effect.map(listDatevDocumentTypes(accessToken, datevClientId), (documentTypes) => ({ documentTypes }))),
      ),

    /** Saves one document of any collection, also of the trash. */
    exportInvoiceFile: procedure
      .input(
        z.object({
          organizationId: z.string(),
          invoiceId: z.string(),
          filePath: z.string(),
          overwrite: z.boolean().default(false),
          dryRun: z.boolean().default(false),
        }),
      )
      .handler(({ input }) => runMain(exportInvoiceFile(input))),
  };
}
