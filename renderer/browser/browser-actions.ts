import type { BrowserNavigation } from '#main/browser/shared/browser-snapshot.ts';
import { rpcClient } from '#renderer/rpc.ts';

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
      return await rpcClient.browser.show(tabId === undefined ? undefined : { tabId });
    } catch (error) {
      logFailure(error);
      return { success: false };
    }
  },
  hide: () => send(rpcClient.browser.hide()),
  toggle: () => send(rpcClient.browser.toggle()),
  selectTab: (tabId: string) => send(rpcClient.browser.selectTab({ tabId })),
  closeTab: (tabId: string) => send(rpcClient.browser.closeTab({ tabId })),
  navigate: (tabId: string, action: BrowserNavigation, url?: string) =>
    send(rpcClient.browser.navigate({ tabId, action, url })),
  toggleDevTools: (tabId: string) => send(rpcClient.browser.toggleDevTools({ tabId })),
  confirmSignIn: (tabId: string) => send(rpcClient.browser.confirmSignIn({ tabId })),
  answerQuestion: (tabId: string) => send(rpcClient.browser.answerQuestion({ tabId })),
  reportIssue: (tabId: string) => send(rpcClient.browser.reportIssue({ tabId })),
  cancelRun: (instanceId: string) => send(rpcClient.app.stopPlugin({ instanceId })),
};
