import type { BrowserNavigation } from '#main/browser/shared/browser-snapshot.ts';
import { browserProcedures, appProcedures } from '#renderer/browser/browser-procedures.ts';

function logFailure(error: unknown): void {
  console.warn('Collection browser action failed', error);
}

/** Nobody waits for these: the next snapshot shows what really happened. */
function send(call: Promise<unknown>): void {
  call.catch(logFailure);
}

/** What the user can do with the collection browser, from any page. */
export const browserActions = {
  async show(tabId?: string): Promise<{ success: boolean; reason?: string }> {
    try {
      return await browserProcedures.show(tabId === undefined ? undefined : { tabId });
    } catch (error) {
      logFailure(error);
      return { success: false };
    }
  },
  hide: () => send(browserProcedures.hide()),
  toggle: () => send(browserProcedures.toggle()),
  selectTab: (tabId: string) => send(browserProcedures.selectTab({ tabId })),
  closeTab: (tabId: string) => send(browserProcedures.closeTab({ tabId })),
  navigate: (tabId: string, action: BrowserNavigation, url?: string) =>
    send(browserProcedures.navigate({ tabId, action, url })),
  toggleDevTools: (tabId: string) => send(browserProcedures.toggleDevTools({ tabId })),
  confirmSignIn: (tabId: string) => send(browserProcedures.confirmSignIn({ tabId })),
  reportIssue: (tabId: string) => send(browserProcedures.reportIssue({ tabId })),
  cancelRun: (instanceId: string) => send(appProcedures.stopPlugin({ instanceId })),
  focusMainWindow: () => send(browserProcedures.focusMainWindow()),
};
