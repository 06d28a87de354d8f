import { os } from '@orpc/server';
import { co, Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { expect, it, vi } from 'vitest';
import { z } from 'zod';
import { AppAccount } from '#main/data/shared/account.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { answerCalls } from '#renderer/answer-calls.ts';
import { writeExport } from '#renderer/exports/files/write-export.ts';

const pieces: string[] = [];
const writeFile = os.input(z.custom<{ filePath: string; contentBase64: string }>()).handler(({ input }) => {
  pieces.push(input.contentBase64 === '' ? 'empty' : 'full');
  return { success: true, filePath: input.filePath };
});
answerCalls({ app: { giveFileToPage: os.handler(() => null) }, exports: { writeFile } });

it('keeps an archive open while files are awaited that never come', async () => {
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  const owner = Group.create({ owner: account });
  const pdf = await co.fileStream().createFromBlob(new Blob(['x'.repeat(5e6)]), { owner });
  const date = new Date();
  const large = OtherDocument.create({ _id: 'large', type: 'other', provider: 'shop', date, pdf }, owner);
  const summarize = (id: string, hasPdf = false): DocumentSummary => {
    return { id, key: id, type: 'other', provider: 'shop', addedAt: date, hasPdf };
  };
  const broken = {
    ...summarize('broken'),
    get hasPdf(): boolean {
      throw new Error('It cannot be read');
    },
  };

  vi.useFakeTimers({ toFake: ['Date'] });
  const problems: unknown[] = [];
  const result = await writeExport({
    account,
    folder: '/books',
    documents: [summarize(large.$jazz.id, true), broken, summarize('late'), summarize('later')],
    patterns: undefined,
    usePattern: false,
    includeCsv: false,
    zipName: 'all.zip',
    onProgress: () => vi.setSystemTime(Date.now() + 30_000),
    onProblem: (error) => void problems.push(error),
  });
  expect(result).toMatchObject({ successful: 1 });
  expect(problems).toHaveLength(1);
  expect(pieces).toEqual(['full', 'empty', 'empty', 'empty', 'full', 'empty']);
});
