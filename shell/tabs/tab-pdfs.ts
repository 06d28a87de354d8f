import type { Protocol } from 'devtools-protocol';
import type { DevToolsSession } from '#shell/protocol.ts';

/** Tells whether a PDF that a site is about to show is wanted as a file. */
export type WantsPdf = () => Promise<boolean>;

/** Makes the browser hold the answers that may be PDFs until they are passed on. */
export const pdfPatterns: Protocol.Fetch.RequestPattern[] = [{ resourceType: 'Document', requestStage: 'Response' }];

/**
 * PDFs that sites show in place of a page. Their addresses may give them only once, or something else the next time, so
 * each is taken from the answer itself.
 */
export class TabPdfs {
  /** Absent while nobody works in the tab. */
  wantsFile: WantsPdf | undefined;
  private shown: { url: string; data: Uint8Array } | undefined;
  private readonly isDocument: (url: string) => boolean;

  constructor(isDocument: (url: string) => boolean) {
    this.isDocument = isDocument;
  }

  /** For sessions whose requests nobody else holds: those of frames, and of workers that answer in the server's place. */
  follow(session: DevToolsSession, patterns = pdfPatterns): void {
    session.on('Fetch.requestPaused', (answer) => void this.pass(session, answer));
    session.tell('Fetch.enable', { patterns });
  }

  /** What the tab has been given under an address that shows a PDF. */
  findShown(url: string): Uint8Array | undefined {
    return this.shown?.url === url.replace(/#.*/, '') ? this.shown.data : undefined;
  }

  async pass(session: DevToolsSession, answer: Protocol.Fetch.RequestPausedEvent): Promise<void> {
    const { requestId, request, responseStatusCode: responseCode = 0, responseHeaders = [] } = answer;
    const find = (wanted: string) => responseHeaders.find(({ name }) => name.toLowerCase() === wanted)?.value ?? '';
    const disposition = find('content-disposition');
    const isShown =
      responseCode === 200 && /^application\/pdf/i.test(find('content-type')) && !/^attachment/i.test(disposition);
    if (isShown && this.wantsFile && this.isDocument(request.url)) {
      if (await this.wantsFile()) {
        const others = responseHeaders.filter(({ name }) => name.toLowerCase() !== 'content-disposition');
        const value = `attachment${disposition.replace(/^[^;]*/, '')}`;
        // The page then stays as it is.
        session.tell('Fetch.continueResponse', {
          requestId,
          responseCode,
          responseHeaders: [...others, { name: 'Content-Disposition', value }],
        });
        return;
      }
      const body = await session.send('Fetch.getResponseBody', { requestId }).catch(() => undefined);
      this.shown = body && {
        url: request.url,
        data: Buffer.from(body.body, body.base64Encoded ? 'base64' : 'utf8'),
      };
    }
    session.tell('Fetch.continueRequest', { requestId });
  }
}
