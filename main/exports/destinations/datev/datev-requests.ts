/*
 * Sends authorized requests to the DATEV documents service and reads the lists it offers. Every
 * request goes through executeDatevRequest, which gives back answers of any status; judging them
 * is left to the caller. The lists go through load, which turns a status from 300 on into an error
 * and parses the rest.
 */
import { Effect } from 'effect';
import { z } from 'zod';
import { readDatevSettings } from '#main/exports/destinations/datev/datev-settings.ts';
import { DeliveryError } from '#main/exports/destinations/delivery.ts';
import {
  sendPatiently,
  sendRequest,
  type ServiceAnswer,
  type ServiceRequest,
} from '#main/exports/destinations/service-request.ts';
import { parseJson } from '#main/system/parse-text.ts';

interface DatevRequest extends ServiceRequest {
  /** For messages, such as "DATEV upload". */
  readonly operation: string;
  readonly accessToken: string;
  /** Below the address of the accounting documents. */
  readonly path: string;
}

/** Sends a request, again while DATEV is busy, and gives its last answer. */
export const executeDatevRequest = Effect.fnUntraced(function* ({
  operation,
  accessToken,
  path,
  ...request
}: DatevRequest) {
  const { documentsUrl, clientId } = yield* Effect.promise(readDatevSettings);
  const { method = 'GET' } = request;
  // The caller's headers come last, so they win over the two set here if they have the same name.
  const headers = { Authorization: `Bearer ${accessToken}`, 'X-DATEV-Client-Id': clientId, ...request.headers };
  // This only describes the request. Each run of it sends anew and logs its own line, so repeated
  // attempts can be told apart by their request ids.
  const send = sendRequest(`${documentsUrl}${path}`, { ...request, headers }).pipe(
    Effect.mapError(({ message }) => new DeliveryError({ message: `${operation}: request failed: ${message}` })),
    Effect.tap((answer) => {
      const id = datevRequestId(answer);
      return Effect.logInfo(`DATEV ${method} ${path} -> ${answer.status}${id ? ` (request-id: ${id})` : ''}`);
    }),
  );
  return yield* sendPatiently(send, `DATEV ${operation}`);
});

/** DATEV's support asks for it. */
const datevRequestId = ({ headers }: ServiceAnswer): string | undefined =>
  ['x-datev-request-id', 'x-request-id', 'request-id', 'x-correlation-id']
    .map((name) => headers.get(name))
    .find((id) => id !== null) ?? undefined;

/**
 * Builds the error without raising it; callers yield it. Only the first 200 characters of the
 * answer are kept, as in "DATEV upload failed (422): … [request-id: abc]". The status goes along
 * for callers that decide by it.
 */
export function describeDatevFailure(operation: string, answer: ServiceAnswer): DeliveryError {
  const id = datevRequestId(answer);
  const { status, text } = answer;
  const message = `${operation} failed (${status}): ${text.slice(0, 200)}${id ? ` [request-id: ${id}]` : ''}`;
  return new DeliveryError({ message, statusCode: status });
}

const load = Effect.fnUntraced(function* (operation: string, accessToken: string, path: string) {
  const answer = yield* executeDatevRequest({ operation, accessToken, path });
  // Text that is not JSON comes out as undefined, which both callers check before they look at the
  // shape.
  return answer.status >= 300 ? yield* describeDatevFailure(operation, answer) : parseJson(answer.text);
});

const listSchema = z.array(z.record(z.string(), z.unknown()));
type DatevList = z.infer<typeof listSchema>;

/** The companies whose books the user may reach. */
export const listDatevClients = Effect.fn('listDatevClients')(function* (accessToken: string) {
  const clients = yield* load('Loading DATEV clients', accessToken, '/clients');
  if (clients === undefined) return yield* new DeliveryError({ message: 'DATEV clients response was not JSON' });
  // Entries may have any fields, but one entry that is no object makes the whole list invalid.
  const list = listSchema.safeParse(clients).data;
  return list ?? (yield* new DeliveryError({ message: 'Unexpected DATEV clients response format' }));
});

export const listDatevDocumentTypes = Effect.fn('listDatevDocumentTypes')(function* (
  accessToken: string,
  datevClientId: string,
) {
  // Encoding keeps an id with a slash or a question mark within its one path segment.
  const path = `/clients/${encodeURIComponent(datevClientId)}/document-types`;
  const types = yield* load('Loading DATEV document types', accessToken, path);
  if (types === undefined) return yield* new DeliveryError({ message: 'DATEV document types response was not JSON' });
  // Unlike the clients, JSON of another shape gives an empty list here, not an error.
  return listSchema.safeParse(types).data ?? ([] as DatevList);
});
