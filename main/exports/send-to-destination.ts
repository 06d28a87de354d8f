import { Effect } from 'effect';
import type { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { ExportDestination } from '#main/data/shared/export-destination.ts';
import { type Deliver, type Delivery, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { exportToFilesystem } from '#main/exports/destinations/filesystem.ts';

export interface DestinationExportResult {
  readonly success: boolean;
  /** What the destination answered. */
  readonly messageId?: string | undefined;
  readonly error?: string | undefined;
}

const notYet = () => Effect.fail(new DeliveryError({ message: 'This destination cannot be used yet' }));

const adapters: { readonly [Type in ExportDestination['type']]: Deliver<Type> } = {
  email: notYet,
  sevdesk: notYet,
  lexware: notYet,
  datev: notYet,
  buchhaltungsbutler: notYet,
  filesystem: exportToFilesystem,
  webhook: notYet,
  paperless: notYet,
};

/** Never fails: whatever is wrong with a document stands in its result, and the next one follows. */
export const sendToDestination = (delivery: Delivery): Effect.Effect<DestinationExportResult, never, MainJazzClient> =>
  (adapters[delivery.destination.type] as Deliver<ExportDestination['type']>)(delivery).pipe(
    Effect.match({
      onSuccess: (messageId) => ({ success: true, messageId }),
      onFailure: ({ message }) => ({ success: false, error: message }),
    }),
  );
