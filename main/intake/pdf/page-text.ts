import type { Pdfium } from '#main/intake/pdf/pdfium.ts';

/** Far more than people print on a page. A record takes a megabyte, in which a character may need six bytes. */
const maxCharacters = 120_000;

/** What a page says, as words. */
export function readPageText(engine: Pdfium, page: number): string {
  const textPage = engine.FPDFText_LoadPage(page);
  try {
    const count = Math.min(engine.FPDFText_CountChars(textPage), maxCharacters);
    if (count <= 0) return '';
    const text = readCharacters(engine, textPage, count);
    return text
      .replaceAll(/[^\r\n]+/g, (line, start: number) =>
        loneLetters.test(line) ? joinLetters(engine, textPage, { line, start }) : line,
      )
      .trim();
  } finally {
    engine.FPDFText_ClosePage(textPage);
  }
}

function readCharacters({ memory, FPDFText_GetText: getText }: Pdfium, textPage: number, count: number): string {
  const address = memory.allocate((count + 1) * 2);
  try {
    getText(textPage, 0, count, address);
    return new TextDecoder('utf-16le').decode(memory.read(address, count * 2));
  } finally {
    memory.free(address);
  }
}

const loneLetters = /(?<!\S)\S \S(?!\S)/;

interface Gap {
  readonly width: number;
  readonly lineHeight: number;
  /** Where the engine has put a space for it. */
  readonly space: number | undefined;
}

/** Takes the spaces for words that the engine sees in between the letters of text that is set wide, like "T O T A L". */
function joinLetters(engine: Pdfium, textPage: number, { line, start }: { line: string; start: number }): string {
  const indexOf = (at: number) => engine.FPDFText_GetCharIndexFromTextIndex(textPage, start + at);
  const gaps: Gap[] = [];
  for (let at = 1; at < line.length; at++) {
    const isSpaced = line[at - 1] === ' ';
    if (line[at] === ' ' || (isSpaced && engine.FPDFText_IsGenerated(textPage, indexOf(at - 1)) !== 1)) continue;
    const [before, after] = [at - (isSpaced ? 2 : 1), at].map((place) => readBox(engine, textPage, indexOf(place)));
    if (before && after) {
      const lineHeight = after.top - after.bottom;
      gaps.push({ width: after.left - before.right, lineHeight, space: isSpaced ? at - 1 : undefined });
    }
  }
  const letterGap = gaps.map(({ width }) => width).toSorted((a, b) => a - b)[gaps.length >> 1] ?? 0;
  // Letters that stand further apart are columns.
  const isOfWord = ({ width, lineHeight }: Gap) =>
    letterGap > lineHeight * 0.03 && letterGap < lineHeight * 0.8 && width < letterGap + lineHeight * 0.12;
  const needless = new Set(gaps.filter(isOfWord).map(({ space }) => space));
  return Array.from({ length: line.length }, (_, at) => (needless.has(at) ? '' : line[at])).join('');
}

function readBox({ memory, FPDFText_GetLooseCharBox: getBox }: Pdfium, textPage: number, index: number) {
  const address = memory.allocate(16);
  try {
    if (!getBox(textPage, index, address)) return undefined;
    const [left = 0, top = 0, right = 0, bottom = 0] = new Float32Array(memory.read(address, 16).buffer);
    return { left, top, right, bottom };
  } finally {
    memory.free(address);
  }
}
