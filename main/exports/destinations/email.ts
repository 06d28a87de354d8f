/*
 * Sends documents by mail through the web API, signed with a token of the current Jazz account.
 * sendExportEmail does the sending for any attachment; the delivery of a single document fills in
 * its fields from the destination and the document. The recipient and texts travel as JSON beside
 * the file in one multipart form.
 */
import { Effect } from 'effect';
import { generateAuthToken } from 'jazz-tools';
import { z } from 'zod';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { type Deliver, type Delivery, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { sendRequest } from '#main/exports/destinations/service-request.ts';
import { defaultEmailSubject, renderEmailTemplate } from '#main/exports/shared/email-template.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';
import { documentTemplateContext } from '#main/exports/shared/template-variables.ts';
import { getServiceAddresses } from '#main/settings/service-addresses.ts';
import { parseJson } from '#main/system/parse-text.ts';

const answerSchema = z.object({
  success: z.boolean().nullish(),
  messageId: z.string().nullish(),
  error: z.string().nullish(),
});

/**
 * What one mail needs, whatever is attached. The content type describes the attachment and travels
 * with it, not among the JSON parameters.
 */
interface ExportEmail {
  readonly organizationId: string;
  readonly recipientEmail: string;
  readonly subject: string;
  readonly attachment: Uint8Array;
  readonly contentType: string;
  readonly filename: string;
  readonly body: string;
  readonly metadata: Readonly<Record<string, unknown>>;
}

/** Has the maker's web API send a mail, and gives its id. */
export const sendExportEmail = Effect.fn('sendExportEmail')(
  function* (email: ExportEmail) {
    const { recipientEmail, subject, body, filename, organizationId: orgId, metadata, attachment, contentType } = email;
    // The account is needed for the token below, so without a signed-in account nothing is sent.
    const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
    const { webApi } = yield* Effect.promise(getServiceAddresses);
    if (!webApi) return yield* new DeliveryError({ message: 'The service that sends mails cannot be reached' });

    const form = new FormData();
    // The copy puts the bytes into a plain buffer of their own, as Blob parts need, even if the
    // attachment is a view into a larger one.
    form.append('attachmentBlob', new Blob([new Uint8Array(attachment)], { type: contentType }), filename);
    form.append('params', JSON.stringify({ recipientEmail, subject, body, filename, orgId, metadata }));
    yield* Effect.logInfo('Email: Sending to', recipientEmail);
    // The leading slash makes the path start at the root of the host, so a path within webApi
    // itself is dropped.
    const { status, text } = yield* sendRequest(new URL('/api/export/email', webApi).href, {
      method: 'POST',
      headers: { Authorization: `Jazz ${generateAuthToken(account)}` },
      body: form,
    });
    yield* Effect.logInfo('Email: Response status:', status);
    if (status !== 200) return yield* new DeliveryError({ message: `Email send failed: ${text}`, statusCode: status });
    const answer = answerSchema.safeParse(parseJson(text)).data;
    // Status 200 is not enough: the body must say that it succeeded. An unreadable body yields no
    // data and so counts as a failure.
    if (answer?.success !== true) {
      return yield* new DeliveryError({ message: [answer?.error].find(Boolean) ?? 'Email send failed' });
    }
    // A mail without an id is still a success; null becomes undefined, as deliveries expect.
    return answer.messageId ?? undefined;
  },
  Effect.mapError(({ message }) => new DeliveryError({ message })),
);

/** One mail for one document. */
export const exportToEmail: Deliver<'email'> = ({ organizationId, destination, document, pdf, filename }) =>
  sendExportEmail({
    organizationId,
    recipientEmail: destination.recipientEmail,
    subject: emailSubject(destination, defaultEmailSubject, { ...documentTemplateContext(document), documentCount: 1 }),
    attachment: pdf,
    contentType: 'application/pdf',
    filename,
    body: '',
    metadata: { invoiceId: document.invoiceId, vendor: documentVendorName(document) },
  });

/**
 * An empty subject field counts like a missing one, so the mail gets the fallback. The chosen text
 * is a template either way, and its variables are filled from the values.
 */
export const emailSubject = ({ subject }: Delivery<'email'>['destination'], fallback: string, values: object): string =>
  renderEmailTemplate(subject === undefined || subject === '' ? fallback : subject, values);
