import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { documentExportPath, uniqueExportFileName } from '#main/exports/shared/export-path.ts';
import { PatternPreview } from '#renderer/exports/patterns/pattern-preview.tsx';

const shownPathCount = 7;

interface FilePreviewProps {
  documents: readonly DocumentSummary[];
  organization: Parameters<typeof documentExportPath>[1];
  usePattern: boolean;
  includeCsv: boolean;
  zipName: string | undefined;
}

/** Which files an export will write into an empty folder, named by the same functions that name them then. */
export function FilePreview({ documents, organization, usePattern, includeCsv, zipName }: FilePreviewProps) {
  const hasCsv = includeCsv && documents.length > 0;
  const shown = documents.slice(0, hasCsv ? shownPathCount - 1 : shownPathCount);
  const used = new Set<string>();
  const paths = shown.map((document) => {
    try {
      return uniqueExportFileName(documentExportPath(document, organization, { usePattern }), used);
    } catch {
      return '';
    }
  });
  const all = hasCsv ? ['documents.csv', ...paths] : paths;
  return (
    <PatternPreview
      paths={zipName === undefined ? all : all.map((path) => `${zipName}/${path}`)}
      moreCount={documents.length - shown.length}
    />
  );
}
