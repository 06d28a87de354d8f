import { Data, type Effect } from 'effect';
import type { CoMap } from 'jazz-tools';
import type { Desktop } from '#main/browser/desktop.ts';
import type { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { DatevDestination, ExportDestination } from '#main/data/shared/export-destination.ts';
import type { ExportedDocument } from '#main/exports/exported-document.ts';
import type { ExportPatterns } from '#main/exports/shared/path-pattern.ts';

/** They decide what is sent, not how. */
type Choices = 'enabled' | 'manualOnly' | 'startDate' | 'documentTypes' | 'exports' | 'name';

/** DATEV's tokens are renewed in its record; all others only read theirs, so forms can try settings out. */
export type DestinationSettings<Type extends ExportDestination['type'] = ExportDestination['type']> =
  Type extends 'datev' ? DatevDestination : Omit<Extract<ExportDestination, { type: Type }>, keyof CoMap | Choices>;

/** One document on its way to one destination. */
export interface Delivery<Type extends ExportDestination['type'] = ExportDestination['type']> {
  readonly organizationId: string;
  readonly destination: DestinationSettings<Type>;
  readonly document: ExportedDocument;
  readonly pdf: Uint8Array;
  /** For every destination but folders, which have patterns. */
  readonly filename: string;
  readonly patterns?: Partial<ExportPatterns> | undefined;
  /** An earlier attempt has failed or was cut off: the destination may have the document nevertheless. */
  readonly mayHaveArrived: boolean;
  /** Whether the destination has another document under this name: the path of its file, or its number there. */
  readonly isTaken: (name: string) => boolean;
  /** For folders: whether a file that is there belongs to other documents than this one, whoever has written it. */
  readonly isOfOthers?: (file: string, documentId: string) => Promise<boolean>;
}

/** Why a destination did not take a document, in the words that the user reads. */
export class DeliveryError extends Data.TaggedError('DeliveryError')<{
  readonly message: string;
  /** The HTTP status that caused it. */
  readonly statusCode?: number | undefined;
}> {}

/** Hands a document over, and gives what the destination answered: the id, name or path under which it has it. */
export type Deliver<Type extends ExportDestination['type']> = (
  delivery: Delivery<Type>,
) => Effect.Effect<string | undefined, DeliveryError, Desktop | MainJazzClient>;
