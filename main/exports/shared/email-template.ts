import Mustache from 'mustache';

export const defaultEmailSubject = 'Invoice {{invoiceId}} from {{vendor}}';
/** Where all documents go in one mail. */
export const defaultZipEmailSubject = 'Quillkite export ({{documentCount}} documents)';
export const zipAttachmentName = 'quillkite-export.zip';

/** The subject of a mail as it is previewed and sent: plain text in one line. A template that is not finished stays. */
export function renderEmailTemplate(template: string, values: object): string {
  try {
    const text = Mustache.render(template, values, undefined, { escape: String });
    return text.replaceAll(/\s+/g, ' ').trim();
  } catch {
    return template;
  }
}
