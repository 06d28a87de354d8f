import { decodePDFRawStream, PDFArray, PDFDocument, PDFRawStream } from '@cantoo/pdf-lib';
import { expect, it } from 'vitest';
import { mergePdfBlobs } from '#renderer/exports/files/merge-pdfs.ts';

async function makePdf(text: string, userPassword?: string): Promise<Blob> {
  const pdf = await PDFDocument.create();
  for (const letter of text) pdf.addPage().drawText(letter);
  if (userPassword !== undefined) pdf.encrypt({ ownerPassword: 'owner', userPassword });
  return new Blob([new Uint8Array(await pdf.save())]);
}

/** What draws the pages. */
function readPages(pdf: PDFDocument): string[] {
  return pdf.getPages().map(({ node }) => {
    const contents = node.Contents();
    const streams =
      contents instanceof PDFArray ? contents.asArray().map((part) => pdf.context.lookup(part)) : [contents];
    return streams
      .filter((stream) => stream instanceof PDFRawStream)
      .map((stream) => new TextDecoder().decode(decodePDFRawStream(stream).decode()))
      .join('');
  });
}

it('prints all pages in their order, also those of protected files, and tells which ones it cannot read', async () => {
  const damaged = (await makePdf('C')).slice(0, 300);
  const locked = await makePdf('D', 'secret');
  const unreadable: Blob[] = [];
  const cutOff: Blob[] = [];
  const problems = {
    onUnreadable: (blob: Blob) => void unreadable.push(blob),
    onCutOff: (blob: Blob) => void cutOff.push(blob),
  };
  const print = async (...blobs: Blob[]) => {
    const merged = await mergePdfBlobs(blobs, problems);
    return readPages(await PDFDocument.load(await merged.arrayBuffer()));
  };
  const pages = await print(await makePdf('A'), damaged, locked, await makePdf('B', ''));
  expect(pages).toEqual([expect.stringContaining('<41> Tj'), expect.stringContaining('<42> Tj')]);
  expect(unreadable).toEqual([damaged, locked]);

  // Of one that breaks off, what there is.
  expect(cutOff).toEqual([]);
  const long = await makePdf('ABCDEFGH');
  const broken = long.slice(0, long.size * 0.6);
  const left = await print(broken);
  expect(left[0]).toContain('<41> Tj');
  expect(left.length).toBeLessThan(8);
  expect(cutOff).toEqual([broken]);
});
