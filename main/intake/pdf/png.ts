/* oxlint-disable typescript/no-non-null-assertion -- the loops over millions of pixels stay within their arrays */
import { crc32, deflateSync } from 'node:zlib';
import { PNG } from 'pngjs';

/** Red, green, blue and alpha of each pixel, row by row. */
interface Picture {
  width: number;
  height: number;
  data: Uint8Array;
}

/** A picture that was just made is most often asked for next, in smaller sizes; reading it anew would take longer. */
let latest: { png: Uint8Array; picture: Picture } | undefined;

/** Kept for the next page: the collector lets buffers of this size pile up. */
let filteredRows = Buffer.alloc(0);

/** Unfiltered rows suit pages of text. Every byte saved is one less to encrypt, send and store for each member. */
export function encodePng(picture: Picture): Uint8Array {
  const { width, height, data } = picture;
  const rowLength = width * 4 + 1;
  if (filteredRows.length < rowLength * height) filteredRows = Buffer.alloc(rowLength * height);
  for (let row = 0; row < height; row++) {
    filteredRows[row * rowLength] = 0; // no filter
    filteredRows.set(data.subarray(row * width * 4, (row + 1) * width * 4), row * rowLength + 1);
  }
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 6, 0, 0, 0]); // 8 bits each of red, green, blue and alpha
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  const png = Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(filteredRows.subarray(0, rowLength * height))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
  latest = { png, picture };
  return png;
}

function chunk(type: string, content: Uint8Array): Buffer {
  const bytes = Buffer.alloc(content.length + 12);
  bytes.writeUInt32BE(content.length, 0);
  bytes.write(type, 4, 'latin1');
  bytes.set(content, 8);
  bytes.writeUInt32BE(crc32(bytes.subarray(4, -4)), content.length + 8);
  return bytes;
}

export const decodePng = (bytes: Uint8Array): Picture =>
  latest && Buffer.compare(latest.png, bytes) === 0 ? latest.picture : PNG.sync.read(Buffer.from(bytes));

/** Each new pixel is the average of the whole ones that it covers: thin lines and small print fade but never vanish. */
export function scaleDown(
  { width: fromWidth, height: fromHeight, data }: Picture,
  width: number,
  height: number,
): Picture {
  const scaled = new Uint8Array(width * height * 4);
  const columns = edges(fromWidth, width);
  const rows = edges(fromHeight, height);
  let target = 0;
  for (let row = 0; row < height; row++) {
    for (let column = 0; column < width; column++) {
      const [left, right, top, bottom] = [columns[column]!, columns[column + 1]!, rows[row]!, rows[row + 1]!];
      let [red, green, blue, alpha] = [0, 0, 0, 0];
      for (let y = top; y < bottom; y++) {
        let source = (y * fromWidth + left) * 4;
        for (let x = left; x < right; x++) {
          red += data[source++]!;
          green += data[source++]!;
          blue += data[source++]!;
          alpha += data[source++]!;
        }
      }
      const count = (right - left) * (bottom - top);
      scaled[target++] = red / count;
      scaled[target++] = green / count;
      scaled[target++] = blue / count;
      scaled[target++] = alpha / count;
    }
  }
  return { width, height, data: scaled };
}

/** Where each new pixel along one side begins among the old ones, and where the last one ends. */
const edges = (from: number, to: number) =>
  Int32Array.from({ length: to + 1 }, (_, index) => Math.floor((index * from) / to));
