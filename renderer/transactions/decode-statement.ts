class NotCsvError extends Error {}

/**
 * Older character sets hold 128 letters each, under the same numbers. What tells them apart is the language that comes out.
 * Of equally likely ones the first counts.
 */
const alphabets: readonly (readonly [charset: string, letters: string])[] = [
  ['windows-1252', 'äöüßàâçéèêëîïôœùû'],
  ['windows-1252', 'áàâãçéêíñóôõúüªº'],
  ['windows-1252', 'àèéìíòóù'],
  ['windows-1252', 'åäöøæéëïüõ'],
  ['windows-1250', 'ąćęłńóśźż'],
  ['iso-8859-2', 'ąćęłńóśźż'],
  ['windows-1250', 'áčďéěíňóřšťúůýžäľĺôŕ'],
  ['iso-8859-2', 'áčďéěíňóřšťúůýžäľĺôŕ'],
  ['windows-1250', 'áéíóöőúüű'],
  ['windows-1250', 'čćđšž'],
  ['windows-1250', 'ăâîşţ'],
  ['windows-1257', 'ąčęėįšųūžāēģīķļņ'],
  ['windows-1254', 'çğıöşüâî'],
  ['windows-1253', 'αβγδεζηθικλμνξοπρστυφχψωςάέήίόύώ'],
  ['windows-1251', 'абвгдежзийклмнопрстуфхцчшщъыьэюяіїє'],
];

const isLetter = (byte = 0) => byte > 127 || /[a-z]/i.test(String.fromCharCode(byte));

const highBytes = Uint8Array.from({ length: 128 }, (_, index) => index + 128);

function findCharset(bytes: Uint8Array): string {
  const counts = new Uint32Array(128);
  let besideLatin = 0;
  for (const [index, byte] of bytes.entries()) {
    if (byte < 128) continue;
    const neighbours = [bytes[index - 1], bytes[index + 1]].filter((other) => isLetter(other));
    // One that stands alone is no letter but a sign: "£45".
    if (neighbours.length === 0) continue;
    counts[byte - 128] = (counts[byte - 128] ?? 0) + 1;
    besideLatin += neighbours.some((other = 0) => other < 128) ? 1 : -1;
  }
  // One "José" in a German file would speak for Greek, which has a letter under nearly every number.
  const isLatin = besideLatin >= 0;
  const likely = alphabets.filter(([, letters]) => /\p{Script=Latin}/u.test(letters) === isLatin);
  const rated = likely.map(([charset, letters]) => {
    const decoded = new TextDecoder(charset).decode(highBytes);
    const isKnown = (letter: string) => letters.includes(letter.toLowerCase()) || letter === 'İ';
    const score = counts.reduce((sum, count, index) => sum + (isKnown(decoded.charAt(index)) ? count : -count), 0);
    return { charset, score };
  });
  return rated.toSorted((a, b) => b.score - a.score)[0]?.charset ?? 'windows-1252';
}

/** Banks write Unicode with or without a mark, or the character set that their country had before. */
export function decodeStatement(bytes: Uint8Array): string {
  const startsWith = (...start: number[]) => start.every((byte, index) => bytes[index] === byte);
  if (startsWith(0xff, 0xfe) || (bytes[0] && bytes[1] === 0 && bytes[2] && bytes[3] === 0)) {
    return new TextDecoder('utf-16le').decode(bytes);
  }
  if (startsWith(0xfe, 0xff)) return new TextDecoder('utf-16be').decode(bytes);
  // Spreadsheet programs' own files, under whatever name, and all else that is no text.
  if (bytes.subarray(0, 1000).includes(0)) throw new NotCsvError('The file holds no text');
  const text = new TextDecoder().decode(bytes);
  // Some banks cut a text in the middle of a letter.
  const broken = text.match(/\uFFFD/g)?.length ?? 0;
  const isUnicode = broken === 0 || broken < (text.match(/[^\0-\u007F\uFFFD]/g)?.length ?? 0);
  return isUnicode ? text : new TextDecoder(findCharset(bytes)).decode(bytes);
}
