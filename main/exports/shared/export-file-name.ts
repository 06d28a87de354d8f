const slug = (text: string): string =>
  text
    .normalize('NFKD')
    .replaceAll(/\p{Mark}/gu, '')
    .toLowerCase()
    .replaceAll(/[^\p{Letter}\p{Number}]+/gu, '-')
    .replaceAll(/^-+|-+$/g, '');

/** What a document is called where no pattern names it: "invoice-acme-inc-2024-001.pdf". */
export function documentExportFileName(vendorName: string, displayId: string): string {
  // Numbers often begin with the word that stands there already.
  const parts = [slug(vendorName), slug(displayId).replace(/^inv(oice)?-/, '')];
  return `${['invoice', ...parts].filter(Boolean).join('-').slice(0, 200)}.pdf`;
}
