import { rpcClient } from '#renderer/rpc.ts';

/**
 * Stores how the user wants something to be shown. The browser writes its storage seconds late, and a killed program
 * would show it as before, so the main process keeps it too.
 */
export function keepView(key: string, value: string): void {
  localStorage.setItem(key, value);
  rpcClient.app.keepView({ key, value }).catch((error: unknown) => {
    console.warn('The next start may show an earlier view', error);
  });
}

/** Before a page reads them. */
export async function restoreViews(): Promise<void> {
  for (const [key, value] of Object.entries(await window.api.getKeptViews())) localStorage.setItem(key, value);
}
