import { z } from 'zod';
import type { CollectionBrowserSnapshot } from '#main/browser/shared/browser-snapshot.ts';
import type { CollectionBrowserManager } from '#main/browser/tabs/collection-browser-manager.ts';
import { busEventStream } from '#main/rpc/bus-event-stream.ts';
import { procedure } from '#main/rpc/procedure.ts';

const ofTab = procedure.input(z.object({ tabId: z.string() }));
const batchStatus = z.enum(['queued', 'checking', 'ready', 'active', 'scraping', 'completed', 'failed', 'skipped']);
const batchPhase = z.enum(['check-auth', 'start-auth', 'scrape']).optional();

interface Call {
  readonly context: { readonly collectionBrowser: CollectionBrowserManager };
}

/** For commands that have no answer: the next snapshot shows what they did. */
const command =
  (run: (browser: CollectionBrowserManager) => void) =>
  ({ context }: Call) => {
    run(context.collectionBrowser);
    return null;
  };
const tabCommand =
  (run: (browser: CollectionBrowserManager, tabId: string) => void) =>
  ({ input, context }: Call & { readonly input: { readonly tabId: string } }) => {
    run(context.collectionBrowser, input.tabId);
    return null;
  };

const streamTabIds = (event: 'answer-question' | 'report-issue' | 'sign-in-confirmed') =>
  busEventStream<string>((push, { collectionBrowser: { events } }) => {
    events.on(event, push);
    return () => events.off(event, push);
  });

/** The `browser` namespace: what pages see of the collection browser, and what the user does with it. */
export function createBrowserProcedures() {
  return {
    state: busEventStream<CollectionBrowserSnapshot>((push, { collectionBrowser: { events, snapshot } }) => {
      push(snapshot);
      events.on('state', push);
      return () => events.off('state', push);
    }),
    reportIssueRequests: streamTabIds('report-issue'),
    signInConfirmations: streamTabIds('sign-in-confirmed'),
    questionRequests: streamTabIds('answer-question'),

    show: procedure
      .input(z.object({ tabId: z.string().optional() }).optional())
      .handler(({ input, context }) => context.collectionBrowser.visibility.show(input)),
    hide: procedure.handler(command((browser) => browser.visibility.hide())),
    toggle: procedure.handler(command((browser) => browser.visibility.toggle())),
    focusMainWindow: procedure.handler(command((browser) => browser.visibility.focusMainWindow())),

    selectTab: ofTab.handler(tabCommand((browser, tabId) => browser.visibility.selectTab(tabId))),
    closeTab: ofTab.handler(tabCommand((browser, tabId) => browser.closeTab(tabId))),
    toggleDevTools: ofTab.handler(tabCommand((browser, tabId) => browser.toggleDevTools(tabId))),
    reportIssue: ofTab.handler(tabCommand((browser, tabId) => browser.reportIssue(tabId))),
    answerQuestion: ofTab.handler(tabCommand((browser, tabId) => browser.answerQuestion(tabId))),
    confirmSignIn: ofTab.handler(async ({ input: { tabId }, context }) => {
      await context.collectionBrowser.confirmSignIn(tabId);
      return null;
    }),
    navigate: procedure
      .input(
        z.object({
          tabId: z.string(),
          action: z.enum(['back', 'forward', 'reload', 'stop', 'url']),
          url: z.string().optional(),
        }),
      )
      .handler(({ input: { tabId, action, url }, context }) => {
        context.collectionBrowser.navigate(tabId, action, url);
        return null;
      }),

    claimEmbeddedSurface: procedure.handler(command((browser) => browser.visibility.claimEmbeddedSurface())),
    releaseEmbeddedSurface: procedure.handler(command((browser) => browser.visibility.releaseEmbeddedSurface())),

    setBatch: procedure
      .input(
        z.object({
          orgId: z.string(),
          batchRunId: z.string(),
          items: z.array(
            z.object({ instanceId: z.string(), label: z.string(), status: batchStatus, phase: batchPhase }),
          ),
        }),
      )
      .handler(({ input, context }) => {
        context.collectionBrowser.setBatch(input);
        return null;
      }),
    updateBatchItem: procedure
      .input(z.object({ instanceId: z.string(), status: batchStatus, phase: batchPhase }))
      .handler(({ input: { instanceId, status, phase }, context }) => {
        context.collectionBrowser.updateBatchItem(instanceId, status, phase);
        return null;
      }),
    finishBatch: procedure.input(z.object({ orgId: z.string() })).handler(({ input: { orgId }, context }) => {
      context.collectionBrowser.finishBatch(orgId);
      return null;
    }),
  };
}
