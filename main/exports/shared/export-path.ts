import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { buildRelativeExportPath, type ExportPatterns } from '#main/exports/shared/path-pattern.ts';
import { documentTemplateContext } from '#main/exports/shared/template-variables.ts';
import { numberPath } from '#main/system/shared/number-path.ts';

const defaultFlatFilePattern = '{{vendor}}-{{invoiceId}}';

/** Where a document lies below the chosen folder. Fails for a path that would lead out of it. */
export function resolveExportFilePath(document: DocumentSummary, patterns?: Partial<ExportPatterns>): string {
  const path = buildRelativeExportPath(documentTemplateContext(document), patterns);
  if (path.split('/').includes('..')) throw new Error('Relative export path cannot traverse parent directories');
  return `${path}.pdf`;
}

/** For files that lie side by side: the folders of the pattern become part of the name. */
export const flattenFilePattern = (pattern: string): string =>
  pattern.replaceAll(/(\{\{.*?\}\})|[/\\]+/gs, (_text, placeholder?: string) => placeholder ?? '-');

/** The organization's patterns for one-time exports: with folders as they are stored, or all files in one folder. */
function resolveExportPatterns(patterns: ExportPatterns | undefined, structured: boolean): Partial<ExportPatterns> {
  if (structured) return patterns ?? {};
  const filePattern = patterns?.filePattern.trim() ?? '';
  return { filePattern: filePattern === '' ? defaultFlatFilePattern : flattenFilePattern(filePattern) };
}

export const documentExportPath = (
  document: DocumentSummary,
  organization: { readonly export?: ExportPatterns | undefined },
  { usePattern }: { usePattern: boolean },
): string => resolveExportFilePath(document, resolveExportPatterns(organization.export, usePattern));

export const flatExportFileName = (document: DocumentSummary, patterns: ExportPatterns | undefined): string =>
  resolveExportFilePath(document, resolveExportPatterns(patterns, false));

/** Numbers a path that is used, and uses the one that it gives. Many file systems don't tell "a" from "A". */
export function uniqueExportFileName(path: string, used: Set<string>): string {
  const unique = numberPath(path, (candidate) => used.has(candidate.toLowerCase()));
  used.add(unique.toLowerCase());
  return unique;
}
