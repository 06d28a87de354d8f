/* oxlint-disable typescript/no-non-null-assertion -- the loops over millions of pixels stay within their arrays */
import { PNG } from 'pngjs';

/** Red, green, blue and alpha of each pixel, row by row. */
export interface Picture {
  width: number;
  height: number;
  data: Uint8Array;
}

/** Unfiltered rows and quick compression suit pages of text: half the time of the best settings, little more space. */
export function encodePng({ width, height, data }: Picture): Uint8Array {
  const pixels = Buffer.from(data.buffer, data.byteOffset, data.byteLength);
  const png = Object.assign(new PNG(), { width, height, data: pixels });
  return PNG.sync.write(png, { colorType: 6, filterType: 0, deflateLevel: 3, deflateStrategy: 0 });
}

export const decodePng = (bytes: Uint8Array): Picture => PNG.sync.read(Buffer.from(bytes));

/** Each new pixel is the average of those it covers, so thin lines and small print fade but never vanish. */
export function scaleDown(
  { width: fromWidth, height: fromHeight, data }: Picture,
  width: number,
  height: number,
): Picture {
  const result = new Uint8ClampedArray(width * height * 4);
  const columns = spans(fromWidth, width);
  const line = new Float32Array(fromWidth * 4);
  let target = 0;
  for (const { first, weights } of spans(fromHeight, height)) {
    line.fill(0);
    for (const [index, weight] of weights.entries()) {
      const row = data.subarray((first + index) * line.length);
      for (let x = 0; x < line.length; x++) line[x]! += weight * row[x]!;
    }
    for (const column of columns) {
      let [red, green, blue, alpha] = [0, 0, 0, 0];
      let source = column.first * 4;
      for (let index = 0; index < column.weights.length; index++) {
        const weight = column.weights[index]!;
        red += weight * line[source++]!;
        green += weight * line[source++]!;
        blue += weight * line[source++]!;
        alpha += weight * line[source++]!;
      }
      result[target++] = red;
      result[target++] = green;
      result[target++] = blue;
      result[target++] = alpha;
    }
  }
  return { width, height, data: new Uint8Array(result.buffer) };
}

/** For each new pixel along one side: the old ones that it covers, and how much each of them counts. */
function spans(from: number, to: number): { first: number; weights: Float32Array }[] {
  const size = from / to;
  return Array.from({ length: to }, (_, index) => {
    const [start, end] = [index * size, (index + 1) * size];
    const first = Math.floor(start);
    const count = Math.min(from, Math.ceil(end)) - first;
    const covered = (pixel: number) => Math.min(pixel + 1, end) - Math.max(pixel, start);
    return { first, weights: Float32Array.from({ length: count }, (__, offset) => covered(first + offset) / size) };
  });
}
