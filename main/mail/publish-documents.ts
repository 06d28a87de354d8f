import { Effect } from 'effect';
import { getMailSender } from '#main/data/shared/document-rules.ts';
import type { KnownMails } from '#main/mail/known-mails.ts';
import { type IdentifiedMail, publishPdfAttachments } from '#main/mail/publish-attachments.ts';
import { publishReceiptPage } from '#main/mail/publish-receipt-page.ts';
import type { ReadMail } from '#main/mail/read-mail.ts';
import { currentTranslator } from '#main/settings/translator.ts';

/** Hands on the documents that a mail holds or leads to, and remembers a mail without any. */
export const publishDocuments = Effect.fnUntraced(function* (
  mail: ReadMail,
  message: IdentifiedMail,
  known: KnownMails,
) {
  const { receiptLink, pdfs, lockedFiles } = mail;
  const { folder, uid } = message;
  const publishPdfs = Effect.as(publishPdfAttachments(mail, message, known), pdfs.length > 0);
  const hasDocument = yield* receiptLink
    ? publishReceiptPage(receiptLink, mail, message, known).pipe(
        // Some mails bring the same receipt as a file, which stays when its page is gone.
        Effect.catchIf(
          () => pdfs.length > 0,
          ({ message: reason }) => Effect.andThen(Effect.logWarning(reason), publishPdfs),
        ),
        Effect.tapError(() => {
          folder.rememberFailure(uid);
          const { subject } = mail.metadata;
          const { address = '' } = getMailSender(mail.metadata);
          return Effect.logInfo(`Email subject: ${subject || 'unknown'}`, `Email from: ${address || 'unknown'}`);
        }),
      )
    : publishPdfs;
  if (lockedFiles.length > 0) {
    folder.rememberFailure(uid);
    const file = lockedFiles.join(', ');
    return yield* Effect.fail(new Error(currentTranslator()('integrations.lockedMailFile', { file })));
  }
  if (!hasDocument) folder.rememberEmpty(uid);
});
