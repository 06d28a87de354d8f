import { readFile } from 'node:fs/promises';
import { Effect, ManagedRuntime } from 'effect';
import { afterAll, describe, expect, it } from 'vitest';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { decodePng } from '#main/intake/pdf/png.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';

const runtime = ManagedRuntime.make(PdfAnalysis.layer);
afterAll(() => runtime.dispose());

const analyze = (bytes: Uint8Array) => runtime.runPromise(PdfAnalysis.use((pdf) => pdf.analyzePdf(bytes)));
const fixture = (name: string) => readFile(new URL(name, import.meta.url));

/** Sides of the picture, and whether anything is drawn on it. */
async function pictureOf(bytes: Uint8Array) {
  const { imageResult } = await analyze(bytes);
  if (!imageResult) return undefined;
  const { width, height, data } = decodePng(imageResult);
  return { width, height, isBlank: data.every((value) => value === 255) };
}

describe('analyzePdf', () => {
  it('reads text, pages and kind', async () => {
    expect(await analyze(makePdf({ text: 'Receipt 12,50 EUR', pageCount: 2000, size: [200, 120] }))).toMatchObject({
      extractResult: { textContent: 'Receipt 12,50 EUR', isReceipt: true, amount: '12.50 EUR' },
      pageCount: 2000,
    });
  });

  it('reads words whose letters are set wide, and no more than a record can take', async () => {
    const kerned = Array.from('Total 12,50 EUR', (letter) => `(${letter}) -250`).join(' ');
    const { extractResult } = await analyze(makePdf({ text: `) Tj [${kerned}] TJ (` }));
    expect(extractResult).toMatchObject({ textContent: 'Total 12,50 EUR', amount: '12.50 EUR' });
    const long = await analyze(makePdf({ text: `${'Invoice '.repeat(1000)}) Tj (`.repeat(20) }));
    expect(long.extractResult.textContent).toHaveLength(119_999);
  });

  it.each([
    { name: 'draws an A4 page at 300 dpi', size: [595.28, 842], width: 2480, height: 3508 },
    { name: 'draws a poster smaller', size: [5000, 2500], width: 4096, height: 2048 },
    { name: 'draws a strip of no height', size: [3000, 0.1], width: 4096, height: 1 },
  ])('$name', async ({ size: [across = 0, up = 0], width, height }) => {
    expect(await pictureOf(makePdf({ size: [across, up] }))).toEqual({ width, height, isBlank: height === 1 });
  });

  it('reads a file that is protected against editing, without a picture', async () => {
    const file = await fixture('protected-against-editing.pdf');
    expect(await analyze(file)).toMatchObject({
      extractResult: { textContent: 'Invoice of a protected file' },
      imageResult: undefined,
    });
  });

  it.each([
    { name: 'an empty file', read: () => new Uint8Array(), message: 'PDF data was empty' },
    { name: 'a file that is no PDF', read: () => Buffer.from('hello'), message: 'Failed to load PDF document' },
    {
      name: 'a file with a password',
      read: () => fixture('needs-password.pdf'),
      message: 'Failed to load PDF document',
    },
  ])('refuses $name', async ({ read, message }) => {
    await expect(analyze(await read())).rejects.toThrow(message);
  });

  it('goes on after a run was stopped in the middle of a page', async () => {
    const stopped = PdfAnalysis.use((pdf) => pdf.analyzePdf(makePdf())).pipe(Effect.timeoutOption('20 millis'));
    await runtime.runPromise(stopped);
    expect(await analyze(makePdf({ text: 'Next' }))).toMatchObject({ extractResult: { textContent: 'Next' } });
  });
});
