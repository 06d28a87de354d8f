import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { documentExportPath } from '#main/exports/shared/export-path.ts';
import { PatternPreview } from '#renderer/exports/patterns/pattern-preview.tsx';

const shownPathCount = 7;

interface FilePreviewProps {
  documents: readonly DocumentSummary[];
  organization: Parameters<typeof documentExportPath>[1];
  usePattern: boolean;
  includeCsv: boolean;
  zipName: string | undefined;
}

/** Which files an export will write, named by the same function that names them then. */
export function FilePreview({ documents, organization, usePattern, includeCsv, zipName }: FilePreviewProps) {
  const hasCsv = includeCsv && documents.length > 0;
  const shown = documents.slice(0, hasCsv ? shownPathCount - 1 : shownPathCount);
  const paths = shown.map((document) => {
    try {
      return documentExportPath(document, organization, { usePattern });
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
