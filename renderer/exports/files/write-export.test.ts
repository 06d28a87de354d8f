import type { Account } from 'jazz-tools';
import { afterEach, expect, it, vi } from 'vitest';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { Document } from '#main/data/shared/document.ts';
import { loadDocumentPdf } from '#renderer/exports/files/load-document-pdf.ts';
import { writeExport } from '#renderer/exports/files/write-export.ts';

const pieces: string[] = [];
vi.mock('#renderer/rpc.ts', () => {
  const writeFile = ({ contentBase64 }: { contentBase64: string }) => {
    pieces.push(contentBase64 === '' ? 'empty' : 'full');
    return Promise.resolve({ success: true });
  };
  return { rpcClient: { exports: { writeFile } } };
});
vi.mock(import('#renderer/exports/files/load-document-pdf.ts'));
afterEach(() => vi.useRealTimers());

it('keeps an archive open while files are awaited that never come', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.mocked(loadDocumentPdf).mockImplementation(async ({ id }) => {
    if (id === 'broken') throw new Error('It cannot be read');
    return id === 'large'
      ? { record: { exportedAt: new Date() } as Document, blob: new Blob(['x'.repeat(5e6)]) }
      : undefined;
  });
  const documents = ['large', 'broken', 'late', 'later'].map((id): DocumentSummary => {
    return { id, key: id, type: 'invoice', provider: 'shop', addedAt: new Date(), hasPdf: true };
  });
  const onProblem = vi.fn();
  const result = await writeExport({
    folder: '/books',
    documents,
    patterns: undefined,
    usePattern: false,
    includeCsv: false,
    zipName: 'all.zip',
    account: {} as Account,
    onProgress: () => vi.setSystemTime(Date.now() + 30_000),
    onProblem,
  });
  expect(result).toMatchObject({ successful: 1 });
  expect(onProblem).toHaveBeenCalledOnce();
  expect(pieces).toEqual(['full', 'empty', 'empty', 'empty', 'full', 'empty']);
});
