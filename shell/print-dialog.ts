import { setTimeout as sleep } from 'node:timers/promises';
import { pathToFileURL } from 'node:url';
import type { PageBrowser } from '#shell/page-browser.ts';
import { type DevToolsSession, evaluate } from '#shell/protocol.ts';

export interface PrintOutcome {
  accepted: boolean;
  /** Why not, for people. */
  reason: string;
}

const windowSize = { width: 960, height: 720 };
const openLimitMs = 5000;
/** The viewer tells nobody when it has drawn. */
const drawingMs = 500;

export const isPrintDialog = (url: string) => url.startsWith('chrome://print');

/**
 * Shows a PDF in a window of its own with the browser's print dialog, and waits for the user's answer.
 * `onDialog` hears when the dialog is there.
 */
export async function printPdf(browser: PageBrowser, file: string, onDialog?: () => void): Promise<PrintOutcome> {
  const { id, session, start } = await browser.open('about:blank', windowSize);
  try {
    await start();
    const { errorText } = await session.send('Page.navigate', { url: pathToFileURL(file).href });
    if (errorText) return { accepted: false, reason: `The document did not open: ${errorText}` };
    await findTarget(session, (url) => url.startsWith('chrome-extension:'));
    await sleep(drawingMs);
    await evaluate(session, 'print()');
    const dialog = await findTarget(session, isPrintDialog);
    if (!dialog) return { accepted: false, reason: 'The print dialog did not open.' };
    onDialog?.();
    const accepted = await watchDialog(browser.attach(dialog));
    return { accepted, reason: accepted ? '' : 'cancelled' };
  } finally {
    session.send('Target.closeTarget', { targetId: id }).catch(() => undefined);
  }
}

async function findTarget(session: DevToolsSession, isWanted: (url: string) => boolean): Promise<string | undefined> {
  for (const end = Date.now() + openLimitMs; Date.now() < end; await sleep(20)) {
    // Without a filter of its own the list leaves the dialog out.
    const { targetInfos } = await session.send('Target.getTargets', { filter: [{}] });
    const found = targetInfos.find(({ url }) => isWanted(url));
    if (found) return found.targetId;
  }
  return undefined;
}

/**
 * The dialog is a page of the browser, whose messages are its private matter: it asks for settings and a preview first,
 * says "doPrint" when the user accepts, and just goes when not. One that says something else still prints.
 */
async function watchDialog(attached: Promise<DevToolsSession>): Promise<boolean> {
  const dialog = await attached;
  const messages: string[] = [];
  const closed = new Promise<void>((resolve) => dialog.once('detached', () => resolve()));
  dialog.on('Runtime.bindingCalled', ({ payload }) => messages.push(payload));
  await dialog.send('Runtime.addBinding', { name: 'shellTell' });
  await evaluate(dialog, reportMessages).catch((error: unknown) => console.warn(error));
  await closed;
  if (!messages.some((message) => /^get(InitialSettings|Preview)$/.test(message))) {
    console.warn('This version of the browser does not tell whether the user has printed; it is taken for granted.');
    return true;
  }
  // Anything else after it means that the user was back in the dialog.
  return messages.findLast((message) => message !== 'dialogClose') === 'doPrint';
}

const reportMessages = `{
  const send = chrome.send;
  chrome.send = (name, ...more) => { shellTell(name); send.call(chrome, name, ...more); };
}`;
