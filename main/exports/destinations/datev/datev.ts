import { createHash } from 'node:crypto';
import { Effect, Result } from 'effect';
import type { DatevDestination } from '#main/data/shared/export-destination.ts';
import { describeDatevFailure, executeDatevRequest } from '#main/exports/destinations/datev/datev-requests.ts';
import { datevTokenExpiry, refreshDatevToken } from '#main/exports/destinations/datev/datev-sign-in.ts';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { pdfForm } from '#main/exports/destinations/service-request.ts';
import { datevDocumentTypeFor } from '#main/exports/shared/eligibility.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';

/** Must never change: by it DATEV knows a document again that comes twice. */
const datevGuidNamespace = '6f0d1c52-3b0e-4a57-9d5e-8a4c2e7b91f3';

/** The same for a document on every device: a name-based UUID (RFC 4122, version 5). */
export function datevDocumentGuid(recordId: string): string {
  const namespace = Buffer.from(datevGuidNamespace.replaceAll('-', ''), 'hex');
  const bytes = createHash('sha1').update(namespace).update(recordId).digest().subarray(0, 16);
  bytes.writeUInt8((bytes.readUInt8(6) & 0x0f) | 0x50, 6);
  bytes.writeUInt8((bytes.readUInt8(8) & 0x3f) | 0x80, 8);
  return bytes.toString('hex').replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

const DATEV_TOKEN_REFRESH_MARGIN_MS = 60_000;
const otherDevicePauseMs = 2000;

const isDatevReauthError = (message: string): boolean => /invalid_grant|invalid_token|Unauthorized/.test(message);

/** All devices of the organization share the tokens, which are renewed when they are about to expire. */
const ensureDatevAccessToken = Effect.fn('ensureDatevAccessToken')(function* (destination: DatevDestination) {
  const { accessToken, refreshToken, tokenExpiresAt = 0, $jazz } = destination;
  if (tokenExpiresAt > Date.now() + DATEV_TOKEN_REFRESH_MARGIN_MS) return accessToken;
  const renewed = yield* Effect.result(refreshDatevToken(refreshToken));
  if (Result.isFailure(renewed)) {
    const { message } = renewed.failure;
    if (!isDatevReauthError(message)) {
      return yield* new DeliveryError({ message: `DATEV token refresh failed: ${message}` });
    }
    // Each refresh token works once: another device may have used it, and its new ones are on their way.
    yield* Effect.sleep(otherDevicePauseMs);
    if (destination.refreshToken !== refreshToken) return destination.accessToken;
    $jazz.set('needsReauth', true);
    return yield* new DeliveryError({
      message: 'DATEV authentication expired. Please reconnect the DATEV integration in Export settings.',
    });
  }
  const tokens = renewed.success;
  $jazz.applyDiff({
    accessToken: tokens.access_token,
    refreshToken: tokens.refresh_token ?? refreshToken,
    tokenExpiresAt: datevTokenExpiry(tokens) ?? destination.tokenExpiresAt,
    needsReauth: false,
  });
  return tokens.access_token;
});

export const exportToDatev: Deliver<'datev'> = Effect.fn('exportToDatev')(function* ({
  destination,
  document,
  pdf,
  filename,
}) {
  const { id, type, invoiceId, documentId } = document;
  const { skip, datevDocumentType } = datevDocumentTypeFor(destination, type);
  if (skip) return yield* new DeliveryError({ message: `Document type "${type}" is excluded from DATEV export` });
  const accessToken = yield* ensureDatevAccessToken(destination);

  const form = pdfForm('file', pdf, filename);
  const note = [documentVendorName(document), [invoiceId, documentId].find(Boolean)].filter(Boolean).join(' ');
  form.append('metadata', JSON.stringify({ note, document_type: datevDocumentType }));
  const guid = datevDocumentGuid(id);
  const { datevClientId } = destination;
  yield* Effect.logInfo(`DATEV: Uploading document ${guid} to client ${datevClientId}`);
  const answer = yield* executeDatevRequest({
    operation: 'DATEV upload',
    accessToken,
    method: 'PUT',
    path: `/clients/${encodeURIComponent(datevClientId)}/documents/${guid}`,
    headers: { Accept: 'application/json' },
    body: form,
  });
  // A clock that was ahead has noted too late an end for the sign-in: the next document renews it.
  if (answer.status === 401) destination.$jazz.set('tokenExpiresAt', 0);
  // It has arrived before: the program ended before it could take that down.
  if (answer.status === 409) yield* Effect.logInfo(`DATEV upload: document ${guid} already transferred, skipping`);
  else if (answer.status >= 300) return yield* describeDatevFailure('DATEV upload', answer);
  return guid;
});
