import { Effect } from 'effect';
import { z } from 'zod';
import { deleteDocumentsById, deleteModes, restoreDocumentsById } from '#main/actions/documents/delete-documents.ts';
import { demandWriter } from '#main/data/demand-writer.ts';
import { findDocument } from '#main/data/find-document.ts';
import { waitForSync } from '#main/data/wait-for-sync.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

const chosenDocuments = z.object({ orgId: z.string(), documentIds: z.array(z.string().min(1)).min(1).max(500) });

/** The `documents` namespace: what scripts do to documents. Pages change the records themselves. */
export function createDocumentsProcedures() {
  return {
    delete: procedure
      .input(chosenDocuments.extend({ mode: z.enum(deleteModes).default('trash') }))
      .handler(({ input }) => runMain(deleteDocumentsById(input))),

    restore: procedure.input(chosenDocuments).handler(({ input }) => runMain(restoreDocumentsById(input))),

    /** Null takes the note away. */
    setNote: procedure
      .input(z.object({ orgId: z.string(), documentId: z.string(), note: z.string().min(1).nullable() }))
      .handler(({ input: { orgId, documentId, note } }) =>
        runMain(
          Effect.gen(function* () {
            const { id, document } = yield* findDocument(orgId, documentId);
            yield* demandWriter(document);
            if (note === null) document.$jazz.delete('note');
            else document.$jazz.set('note', note);
            yield* waitForSync([document]);
            return { documentId: id, note };
          }),
        ),
      ),
  };
}
