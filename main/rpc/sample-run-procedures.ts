import { ORPCError } from '@orpc/server';
import { z } from 'zod';
import type { BrowserTabHandle } from '#main/browser/tabs/tab-broker.ts';
import { initialPluginRunState, type PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { isPackaged } from '#main/settings/build-kind.ts';

const developmentProcedure = procedure.use(({ next }) => {
  if (isPackaged) throw new ORPCError('NOT_FOUND');
  return next();
});

const statuses = [
  'check-auth',
  'start-auth',
  'needs-dynamic-configuration',
  'scraping',
  'success',
  'needs-auth',
  'error',
  'cancelled',
] as const satisfies PluginRunStatus[];

/** Runs without a plugin, to try the collection browser while developing. They do nothing but hold a tab. */
export function createSampleRunProcedures() {
  const handles = new Map<string, BrowserTabHandle>();
  const ofRun = developmentProcedure.input(z.object({ id: z.string() }));

  return {
    start: developmentProcedure
      .input(
        z.object({
          id: z.string(),
          title: z.string(),
          url: z.string(),
          contextId: z.string().optional(),
          /** Pages that the site opens get windows of their own. */
          allowsWindows: z.boolean().default(false),
        }),
      )
      .handler(({ input: { id, title, url, contextId = id, allowsWindows }, context }) => {
        const handle = context.collectionBrowser.acquireTab({ uniqueId: id, contextId, title, homepage: url });
        handles.set(id, handle);
        if (allowsWindows) handle.tab.onPopup(() => 'child');
        // The page itself shows what went wrong.
        handle.tab.load(url).catch(() => undefined);
        handle.window.once('closed', () => handles.delete(id));
        return null;
      }),

    report: developmentProcedure
      .input(
        z.object({
          id: z.string(),
          status: z.enum(statuses),
          documentsFound: z.number().default(0),
          error: z.string().nullable().default(null),
        }),
      )
      .handler(({ input: { id, status, documentsFound, error }, context }) => {
        const documentResult = { ...initialPluginRunState.documentResult, new: documentsFound };
        context.collectionBrowser.onPluginStatus({ [id]: { ...initialPluginRunState, status, error, documentResult } });
        return null;
      }),

    askForSignIn: ofRun.handler(({ input: { id } }) => {
      const handle = handles.get(id);
      handle?.window.once('sign-in-confirmed', () => handle.hide());
      handle?.show('sign-in');
      return null;
    }),

    end: ofRun.handler(({ input: { id }, context }) => {
      const handle = handles.get(id);
      if (handle) context.collectionBrowser.releaseTab(id, handle);
      return null;
    }),
  };
}
