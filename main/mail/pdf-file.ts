const pdfTypes = new Set(['application/pdf', 'application/x-pdf', 'application/acrobat', 'application/vnd.pdf']);

const isPdfMimeType = (type: string): boolean => pdfTypes.has(type.toLowerCase());

/** By its type or its name: many programs get one of them wrong. */
export const isPdfFile = ({
  type = '',
  name = '',
}: {
  type?: string | undefined;
  name?: string | undefined;
}): boolean => isPdfMimeType(type) || /\.pdf$/i.test(name);
