import path from 'node:path';
import type { PrintedPdf, PrintOutcome } from '#shell/print-dialog.ts';
import type { TabSession } from '#shell/tabs/tab-session.ts';
import type { Tab } from '#shell/tabs/tab.ts';

export interface PrintRequest {
  tab: Tab;
  session: TabSession;
  /** Shows the print dialog. */
  printPdf: (pdf: PrintedPdf) => Promise<PrintOutcome>;
  /** Address of a PDF in the page that is to be printed alone. */
  pdf?: string;
}

/** The bytes of a blob are known only to the pages of its site. */
const readBlob = (address: string) =>
  `fetch(${JSON.stringify(address)}).then((answer) => answer.bytes()).then((bytes) => bytes.toBase64())`;

async function readPdf(tab: Tab, session: TabSession, address: string): Promise<Uint8Array> {
  const data = address.startsWith('blob:')
    ? Buffer.from(String(await tab.evaluate(readBlob(address))), 'base64')
    : (await session.fetchBytes(address)).data;
  // Some addresses give their document only once.
  if (!Buffer.from(data.subarray(0, 1024)).includes('%PDF-')) throw new Error('The site gave no PDF the second time');
  return data;
}

/** Prints what a tab shows: its page, or a PDF in it, of which a print of the page would have only the part in sight. */
export async function printPage({ tab, session, pdf, printPdf }: PrintRequest): Promise<PrintOutcome> {
  const data = pdf === undefined ? await tab.printToPdf() : await readPdf(tab, session, pdf);
  // The dialog's window shows the name. A PDF has no title.
  const title = tab.title || path.basename(new URL(tab.url).pathname, '.pdf');
  const name =
    title
      .replaceAll(/[^\p{L}\p{N} .-]+/gu, ' ')
      .trim()
      .slice(0, 60) || 'page';
  return printPdf({ fileName: `${name}.pdf`, data });
}
