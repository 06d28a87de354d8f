import type { Document, DocumentType } from '#main/data/shared/document.ts';
import type { DatevDestination, ExportDestination } from '#main/data/shared/export-destination.ts';

/** In a DATEV destination's `documentTypeMapping`: documents of that kind are not sent. */
export const DATEV_SKIP_VALUE = '__skip__';

/** Whether documents go there by themselves. */
export const isAutomaticDestination = ({ enabled, manualOnly }: ExportDestination): boolean =>
  enabled && manualOnly !== true;

/** DATEV's own name for a kind of document, where it has one. "Other" documents need one to be sent. */
export function datevDocumentTypeFor(
  { documentTypeMapping }: Pick<DatevDestination, 'documentTypeMapping'>,
  kind: DocumentType,
): { skip: boolean; datevDocumentType?: string } {
  const mapped = documentTypeMapping?.[kind];
  if (mapped === DATEV_SKIP_VALUE || (kind === 'other' && mapped === undefined)) return { skip: true };
  return mapped ? { skip: false, datevDocumentType: mapped } : { skip: false };
}

/** Whether a document belongs to a destination. What the user sends by hand may be of any kind and date. */
export function isEligibleForDestination(
  document: Document,
  destination: ExportDestination,
  { skipDateCheck = false } = {},
): boolean {
  const { enabled, manualOnly = false, documentTypes = [], startDate } = destination;
  // Records of other versions may lack what is required today.
  const date = document.date as Date | undefined;
  if (!enabled || !date) return false;
  if (!manualOnly && documentTypes.length > 0 && !documentTypes.includes(document.type)) return false;

  const isRefused =
    destination.type === 'datev' ? datevDocumentTypeFor(destination, document.type).skip : document.type === 'other';
  if (isRefused) return false;
  return manualOnly || skipDateCheck || !startDate || date >= startDate;
}
