import { setTimeout as sleep } from 'node:timers/promises';
import { pathToFileURL } from 'node:url';
import type { Protocol } from 'devtools-protocol';
import { isPrintDialog, type PageBrowser } from '#shell/page-browser.ts';
import { type DevToolsSession, evaluate } from '#shell/protocol.ts';

/** The print job is called like the file. */
export interface PrintedPdf {
  readonly fileName: string;
  readonly data: Uint8Array;
}

export interface PrintOutcome {
  accepted: boolean;
  /** Why not, for people. */
  reason: string;
}

const windowSize = { width: 960, height: 720 };
const openLimitMs = 10_000;
/** The viewer tells nobody when it has drawn. Before that it prints nothing. */
const drawingMs = 500;

/** One after another: the dialog of a window is known by being the next one. */
let lastOpening: Promise<unknown> = Promise.resolve();

/**
 * Shows a PDF in a window of its own with the browser's print dialog, and waits for the user's answer.
 * `onDialog` hears when the dialog is there.
 */
export async function printPdf(browser: PageBrowser, file: string, onDialog?: () => void): Promise<PrintOutcome> {
  const { id, session, start } = await browser.open('about:blank', windowSize);
  try {
    await start();
    const opening = lastOpening.then(() => openDialog(session, file));
    lastOpening = opening.catch(() => undefined);
    const { dialog, reason } = await opening;
    if (dialog === undefined) return { accepted: false, reason };
    onDialog?.();
    const accepted = await watchDialog(browser.attach(dialog));
    return { accepted, reason: accepted ? '' : 'cancelled' };
  } finally {
    session.send('Target.closeTarget', { targetId: id }).catch(() => undefined);
  }
}

/** Gives the dialog's target, or why there is none. */
async function openDialog(session: DevToolsSession, file: string): Promise<{ dialog?: string; reason: string }> {
  const findContent = await expectTarget(session, ({ type, url }) => type === 'iframe' && url.startsWith('file:'));
  const { errorText } = await session.send('Page.navigate', { url: pathToFileURL(file).href });
  if (errorText) return { reason: `The document did not open: ${errorText}` };
  await findContent();
  await sleep(drawingMs);
  const findDialog = await expectTarget(session, ({ url }) => isPrintDialog(url));
  await evaluate(session, 'print()');
  const dialog = await findDialog();
  return { ...(dialog !== undefined && { dialog }), reason: 'The print dialog did not open.' };
}

/** What it gives waits for the first one that is not there yet. */
async function expectTarget(session: DevToolsSession, isWanted: (target: Protocol.Target.TargetInfo) => boolean) {
  const listTargets = async () => {
    // Without a filter of its own the list leaves the dialog out.
    const { targetInfos } = await session.send('Target.getTargets', { filter: [{}] });
    return targetInfos.filter(isWanted).map(({ targetId }) => targetId);
  };
  const others = new Set(await listTargets());
  return async (): Promise<string | undefined> => {
    for (const end = Date.now() + openLimitMs; Date.now() < end; await sleep(20)) {
      const found = (await listTargets()).find((id) => !others.has(id));
      if (found) return found;
    }
    return undefined;
  };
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
