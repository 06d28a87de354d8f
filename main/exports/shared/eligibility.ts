import { documentDay } from '#main/data/shared/document-day.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { DocumentType } from '#main/data/shared/document.ts';
import type { DatevDestination, ExportDestination } from '#main/data/shared/export-destination.ts';

/** In a DATEV destination's `documentTypeMapping`: documents of that kind are not sent. */
export const DATEV_SKIP_VALUE = '__skip__';

/** What decides which documents a destination gets. */
export type DestinationRules = Pick<
  ExportDestination,
  'type' | 'enabled' | 'manualOnly' | 'startDate' | 'documentTypes'
> &
  Partial<Pick<DatevDestination, 'documentTypeMapping'>>;

/** Whether documents go there by themselves. */
export const isAutomaticDestination = ({
  enabled,
  manualOnly,
}: Pick<DestinationRules, 'enabled' | 'manualOnly'>): boolean => enabled && manualOnly !== true;

/** DATEV's own name for a kind of document, where it has one. "Other" documents need one to be sent. */
export function datevDocumentTypeFor(
  { documentTypeMapping }: Pick<DestinationRules, 'documentTypeMapping'>,
  kind: DocumentType,
): { skip: boolean; datevDocumentType?: string } {
  const mapped = documentTypeMapping?.[kind];
  if (mapped === DATEV_SKIP_VALUE || (kind === 'other' && mapped === undefined)) return { skip: true };
  return mapped ? { skip: false, datevDocumentType: mapped } : { skip: false };
}

/** Whether a document belongs to a destination. What the user sends by hand may be of any kind and date. */
export function isEligibleForDestination(
  { type, date }: Pick<DocumentSummary, 'type' | 'date'>,
  destination: DestinationRules,
  { skipDateCheck = false } = {},
): boolean {
  const { enabled, manualOnly = false, documentTypes = [] } = destination;
  if (!enabled || !date) return false;
  if (!manualOnly && documentTypes.length > 0 && !documentTypes.includes(type)) return false;

  const isRefused = destination.type === 'datev' ? datevDocumentTypeFor(destination, type).skip : type === 'other';
  if (isRefused) return false;
  return manualOnly || skipDateCheck || !isBeforeStart(date, destination);
}

/** By the calendar. The date is a day as lists hold it, the start one as it is stored. */
export const isBeforeStart = (date: Date, { startDate }: Pick<DestinationRules, 'startDate'>): boolean =>
  startDate !== undefined && date < documentDay(startDate);
