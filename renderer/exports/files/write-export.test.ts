import { afterEach, expect, it, vi } from 'vitest';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { loadDocumentPdf } from '#renderer/exports/files/load-document-pdf.ts';
import { writeExport } from '#renderer/exports/files/write-export.ts';

const pieces: string[] = [];
vi.mock('#renderer/rpc.ts', () => ({
  rpcClient: {
    exports: {
      writeFile({ contentBase64 }: { contentBase64: string }) {
        pieces.push(contentBase64 === '' ? 'empty' : 'full');
        return Promise.resolve({ success: true });
      },
    },
  },
}));
vi.mock(import('#renderer/exports/files/load-document-pdf.ts'));
afterEach(() => vi.useRealTimers());

it('keeps an archive open while files are awaited that never come', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const large: unknown = { record: { exportedAt: new Date() }, blob: new Blob(['x'.repeat(5e6)]) };
  vi.mocked(loadDocumentPdf).mockImplementation(({ id }) => {
    if (id === 'broken') return Promise.reject(new Error('It cannot be read'));
    return Promise.resolve(id === 'large' ? (large as Awaited<ReturnType<typeof loadDocumentPdf>>) : undefined);
  });
  const documents = ['large', 'broken', 'late', 'later'].map((id): DocumentSummary => {
    return { id, key: id, type: 'invoice', provider: 'shop', addedAt: new Date(), hasPdf: true };
  });
  const problems: unknown[] = [];
  const work: unknown = {
    folder: '/books',
    documents,
    zipName: 'all.zip',
    onProgress: () => vi.setSystemTime(Date.now() + 30_000),
    onProblem: (error: unknown) => void problems.push(error),
  };
  const result = await writeExport(work as Parameters<typeof writeExport>[0]);
  expect(result).toMatchObject({ successful: 1 });
  expect(problems).toHaveLength(1);
  expect(pieces).toEqual(['full', 'empty', 'empty', 'empty', 'full', 'empty']);
});
