import type { DevToolsSession } from '#shell/protocol.ts';

/**
 * Lets scripts of ours in all pages of the session call `name` with a text. A new page has the function only a moment
 * after its start: with an enabled runtime it would be there at once, but pages can notice that.
 */
export async function hearPages(
  session: DevToolsSession,
  name: string,
  hear: (text: string) => void,
  executionContextName?: string,
): Promise<void> {
  session.on('Runtime.bindingCalled', ({ name: called, payload }) => {
    if (called === name) hear(payload);
  });
  session.on('Page.frameNavigated', () => {
    session.tell('Runtime.removeBinding', { name });
    session.tell('Runtime.addBinding', { name, executionContextName });
  });
  await session.send('Runtime.addBinding', { name, executionContextName });
}
