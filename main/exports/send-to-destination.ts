import { Cause, Effect } from 'effect';
import type { ExportDestination } from '#main/data/shared/export-destination.ts';
import { describeFailure } from '#main/exports/describe-failure.ts';
import { createDestinationMask } from '#main/exports/destination-secrets.ts';
import { exportToBuchhaltungsButler } from '#main/exports/destinations/buchhaltungsbutler.ts';
import { exportToDatev } from '#main/exports/destinations/datev/datev.ts';
import {
  type Deliver,
  type Delivery,
  DeliveryError,
  type DestinationSettings,
} from '#main/exports/destinations/delivery.ts';
import { exportToEmail } from '#main/exports/destinations/email.ts';
import { exportToFilesystem } from '#main/exports/destinations/filesystem.ts';
import { exportToLexware } from '#main/exports/destinations/lexware.ts';
import { exportToPaperless } from '#main/exports/destinations/paperless.ts';
import { readPage } from '#main/exports/destinations/service-request.ts';
import { exportToSevDesk } from '#main/exports/destinations/sevdesk.ts';
import { exportToWebhook } from '#main/exports/destinations/webhook.ts';
import { cutText } from '#main/logging/cut-text.ts';

export interface DestinationExportResult {
  readonly success: boolean;
  /** What the destination answered. */
  readonly messageId?: string | undefined;
  readonly error?: string | undefined;
}

interface Adapter<Type extends ExportDestination['type']> {
  readonly deliver: Deliver<Type>;
  readonly name: string;
  /** For all requests of one document together. */
  readonly limitSeconds: number;
  /** It knows a document again that comes twice, or can be asked whether it has it. */
  readonly recognizes?: true;
}

const adapters: { readonly [Type in ExportDestination['type']]: Adapter<Type> } = {
  email: { deliver: exportToEmail, name: 'Email', limitSeconds: 30 },
  sevdesk: { deliver: exportToSevDesk, name: 'SevDesk', limitSeconds: 30, recognizes: true },
  lexware: { deliver: exportToLexware, name: 'Lexware', limitSeconds: 30, recognizes: true },
  datev: { deliver: exportToDatev, name: 'DATEV', limitSeconds: 60, recognizes: true },
  buchhaltungsbutler: { deliver: exportToBuchhaltungsButler, name: 'BuchhaltungsButler', limitSeconds: 30 },
  filesystem: { deliver: exportToFilesystem, name: 'Folder', limitSeconds: Infinity, recognizes: true },
  webhook: { deliver: exportToWebhook, name: 'Webhook', limitSeconds: 30 },
  paperless: { deliver: exportToPaperless, name: 'Paperless', limitSeconds: 30, recognizes: true },
};

export const recognizesDocuments = (type: ExportDestination['type']): boolean => adapters[type].recognizes === true;

/** Every member's device keeps what is stored of an answer, for each document. */
const longestText = 2000;

/** Never fails: what is wrong stands in the result, without the destination's secrets. */
export const settleDelivery = Effect.fnUntraced(function* <Requirements>(
  destination: DestinationSettings,
  delivering: Effect.Effect<string | undefined, DeliveryError, Requirements>,
): Effect.fn.Return<DestinationExportResult, never, Requirements> {
  const { name, limitSeconds } = adapters[destination.type];
  const { success, messageId, error } = yield* delivering.pipe(
    Effect.timeoutOrElse({
      duration: limitSeconds * 1000,
      orElse: () => new DeliveryError({ message: `${name} export timed out after ${limitSeconds} seconds` }),
    }),
    Effect.map((answer): DestinationExportResult => ({ success: true, messageId: answer })),
    Effect.catchCause((cause) => {
      if (Cause.hasInterruptsOnly(cause)) return Effect.interrupt;
      return Effect.succeed<DestinationExportResult>(describeFailure(Cause.squash(cause)));
    }),
  );
  const show = (text: string | undefined) => text && cutText(createDestinationMask(destination)(text), longestText);
  return success ? { success, messageId: show(messageId) } : { success, error: show(error && readPage(error)) };
});

export const sendToDestination = Effect.fn('sendToDestination')(function* (delivery: Delivery) {
  const { destination, document } = delivery;
  const { type } = destination;
  const { deliver } = adapters[type] as Adapter<typeof type>;
  const result = yield* settleDelivery(destination, deliver(delivery));
  if (!result.success) yield* Effect.logError(`Failed to export invoice ${document.id} to ${type}: ${result.error}`);
  return result;
});
