/** The last bytes say where everything lies. What programs have appended may follow. */
const isWhole = async (blob: Blob) => (await blob.slice(-1024).text()).includes('%%EOF');

interface Problems {
  /** Hears which files are missing. */
  readonly onUnreadable: (blob: Blob, error: unknown) => void;
  /** Hears which ones break off: their last pages may be missing. */
  readonly onCutOff: (blob: Blob) => void;
}

/** All pages in one file. */
export async function mergePdfBlobs(blobs: readonly Blob[], { onUnreadable, onCutOff }: Problems): Promise<Blob> {
  const [first, ...others] = blobs;
  if (first && others.length === 0 && (await isWhole(first))) return first;
  const { PDFDocument } = await import('@cantoo/pdf-lib');
  const merged = await PDFDocument.create();
  for (const blob of blobs) {
    try {
      // Files that are protected against changes open with an empty password; otherwise their pages print empty.
      const source = await PDFDocument.load(await blob.arrayBuffer(), { password: '' });
      const pages = await merged.copyPages(source, source.getPageIndices());
      // That is left of a file that was cut off.
      if (pages.length === 0) throw new Error('The PDF has no pages');
      for (const page of pages) merged.addPage(page);
      if (!(await isWhole(blob))) onCutOff(blob);
    } catch (error) {
      onUnreadable(blob, error);
    }
  }
  return new Blob([new Uint8Array(await merged.save())], { type: 'application/pdf' });
}

export const getMergedPdfFileName = (count: number): string => (count <= 1 ? 'document.pdf' : `documents-${count}.pdf`);
