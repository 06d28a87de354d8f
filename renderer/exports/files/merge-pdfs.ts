/** All pages in one file. */
export async function mergePdfBlobs(blobs: readonly Blob[]): Promise<Blob> {
  const [first, ...others] = blobs;
  if (first && others.length === 0) return first;
  const { PDFDocument } = await import('@cantoo/pdf-lib');
  const merged = await PDFDocument.create();
  for (const blob of blobs) {
    // Files that are protected against changes open with an empty password; otherwise their pages print empty.
    const source = await PDFDocument.load(await blob.arrayBuffer(), { password: '' });
    for (const page of await merged.copyPages(source, source.getPageIndices())) merged.addPage(page);
  }
  return new Blob([new Uint8Array(await merged.save())], { type: 'application/pdf' });
}

export const getMergedPdfFileName = (count: number): string => (count <= 1 ? 'document.pdf' : `documents-${count}.pdf`);
