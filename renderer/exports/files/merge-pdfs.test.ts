import { decodePDFRawStream, PDFArray, PDFDocument, PDFRawStream } from '@cantoo/pdf-lib';
import { expect, it } from 'vitest';
import { mergePdfBlobs } from '#renderer/exports/files/merge-pdfs.ts';

async function makePdf(text: string, isProtected: boolean): Promise<Blob> {
  const pdf = await PDFDocument.create();
  pdf.addPage().drawText(text);
  if (isProtected) pdf.encrypt({ ownerPassword: 'owner', userPassword: '' });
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

it('prints all pages in their order, also those of protected files', async () => {
  const merged = await mergePdfBlobs([await makePdf('A', false), await makePdf('B', true)]);
  const pages = readPages(await PDFDocument.load(await merged.arrayBuffer()));
  expect(pages).toEqual([expect.stringContaining('<41> Tj'), expect.stringContaining('<42> Tj')]);
});
