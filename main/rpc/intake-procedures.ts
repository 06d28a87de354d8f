import { z } from 'zod';
import { followScrapeEvents } from '#main/intake/scrape-event-bus.ts';
import type { ScrapeEvent } from '#main/intake/shared/scrape-event.ts';
import { busEventStream } from '#main/rpc/bus-event-stream.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { resumeImports, runImport } from '#main/rpc/running-imports.ts';

/** The part of the `app` namespace that takes documents in. */
export function createIntakeProcedures() {
  return {
    addLocalInvoice: procedure
      .input(z.object({ filepath: z.string(), organizationId: z.string() }))
      .handler(async ({ input: { filepath, organizationId } }) => {
        await runImport(filepath, organizationId);
        return { success: true };
      }),

    /** What happens to documents, from the subscription on. */
    scrapeProgress: busEventStream((push: (event: ScrapeEvent) => void) => {
      const unfollow = followScrapeEvents(push);
      resumeImports();
      return unfollow;
    }),
  };
}
