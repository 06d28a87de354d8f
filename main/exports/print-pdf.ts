import { setTimeout as sleep } from 'node:timers/promises';
import { describeFailure } from '#main/exports/describe-failure.ts';
import { fitSegment, sanitizeSegmentValue } from '#main/exports/shared/path-values.ts';
import type { Shell } from '#shell/shell.ts';

interface PrintPdfResult {
  readonly success: boolean;
  /** The user has closed the dialog. */
  readonly cancelled?: true;
  readonly error?: string;
}

/** Whoever has not cancelled by then is choosing a printer: the caller need not wait for that. */
const PRINT_HANDOFF_MS = 750;

/** The print job is named after the file. */
function printFileName(fileName = ''): string {
  const [name = ''] = fileName.split(/[/\\]/).slice(-1);
  return `${fitSegment(sanitizeSegmentValue(name.replace(/\.pdf$/i, ''))) || 'document'}.pdf`;
}

/** Opens the print dialog for a PDF. Answers once it is open, unless the user closes it at once. */
export async function printPdf(
  { contentBase64, fileName }: { contentBase64: string; fileName?: string | undefined },
  shell: Pick<Shell, 'printPdf'>,
): Promise<PrintPdfResult> {
  const print = async (onDialog: () => void): Promise<PrintPdfResult> => {
    try {
      const data = Buffer.from(contentBase64, 'base64');
      const { accepted, reason } = await shell.printPdf({ fileName: printFileName(fileName), data }, onDialog);
      if (accepted) return { success: true };
      if (/cancel/i.test(reason)) return { success: false, cancelled: true };
      console.error('[printPdf] Print dialog failed:', reason);
      return { success: false, error: reason.trim() || 'Print dialog was dismissed.' };
    } catch (error) {
      console.error('[printPdf] Print dialog flow failed', error);
      return describeFailure(error);
    }
  };

  return new Promise((answer) => {
    const handOver = () => void sleep(PRINT_HANDOFF_MS).then(() => answer({ success: true }));
    void print(handOver).then(answer);
  });
}
