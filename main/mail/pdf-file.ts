const pdfTypes = new Set(['application/pdf', 'application/x-pdf', 'application/acrobat', 'application/vnd.pdf']);

const isPdfMimeType = (type: string): boolean => pdfTypes.has(type.toLowerCase());

interface FileDescription {
  readonly type?: string | undefined;
  readonly name?: string | undefined;
}

/** By its type or its name: many programs get one of them wrong. */
export const isPdfFile = ({ type = '', name = '' }: FileDescription): boolean =>
  isPdfMimeType(type) || /\.pdf$/i.test(name);

const otherTypes =
  /^(?:audio|font|image|model|multipart|video|text\/(?!plain)|message\/(?!rfc822|global|partial)|application\/(?:ics|json|msword|pgp|rtf|vnd\.(?!ms-(?:outlook|tnef))|(?:x-)?pkcs7-signature|xml|zip))/i;
const otherNames =
  /\.(?:asc|avi|bmp|csv|docx?|gif|gz|heic|html?|ics|jpe?g|json|log|mov|mp[34]|od[pst]|p7s|png|pptx?|rar|rtf|sig|svg|tiff?|txt|vcf|wav|webp|xlsx?|xml|zip|7z)$/i;

/** Undefined when only what it holds can tell. */
export function looksLikePdf(file: FileDescription): boolean | undefined {
  const { type = '', name = '' } = file;
  if (isPdfFile(file)) return true;
  return !/pdf/i.test(type + name) && (otherTypes.test(type) || otherNames.test(name)) ? false : undefined;
}

/** Of several: one PDF is enough, and one doubt when there is none. */
export const anyPdf = (findings: readonly (boolean | undefined)[]): boolean | undefined =>
  findings.includes(true) || (findings.includes(undefined) ? undefined : false);
