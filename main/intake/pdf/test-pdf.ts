interface PdfContent {
  text?: string;
  pageCount?: number;
  /** In points. */
  size?: [width: number, height: number];
  /** In bytes: what makes the file as large as a scan. */
  comment?: number;
}

/** For tests: a PDF whose pages all show the same text. */
export function makePdf({
  text = 'Invoice',
  pageCount = 1,
  size = [595, 842],
  comment = 0,
}: PdfContent = {}): Uint8Array {
  const drawing = `BT /F 12 Tf 20 100 Td (${text}) Tj ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pageCount}/Kids[${Array.from({ length: pageCount }, (_, page) => `${page + 5} 0 R`).join(' ')}]>>`,
    `<</Length ${drawing.length}>>stream\n${drawing}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
    ...Array.from(
      { length: pageCount },
      () => `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${size.join(' ')}]/Contents 3 0 R/Resources<</Font<</F 4 0 R>>>>>>`,
    ),
  ];
  let file = `%PDF-1.7\n${'%\n'.repeat(comment / 2)}`;
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  return Buffer.from(
    `${file}${index}trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`,
  );
}
