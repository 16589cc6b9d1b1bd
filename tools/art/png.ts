import { crc32, deflateSync } from 'node:zlib';

/** Straight or premultiplied RGBA, four bytes a pixel, rows from the top. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8Array;
}

/** In place: renderers multiply colours with the alpha, files hold them plain. */
export function unmultiply(data: Uint8Array) {
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]!;
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = i; channel < i + 3; channel++)
      data[channel] = Math.min(255, Math.round((data[channel]! * 255) / alpha));
  }
}

function chunk(type: string, data: Uint8Array) {
  const text = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const size = Buffer.alloc(4);
  const sum = Buffer.alloc(4);
  size.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(text));
  return Buffer.concat([size, text, sum]);
}

function paeth(left: number, up: number, corner: number) {
  const guess = left + up - corner;
  const [byLeft, byUp, byCorner] = [guess - left, guess - up, guess - corner].map(Math.abs) as [
    number,
    number,
    number,
  ];
  if (byLeft <= byUp && byLeft <= byCorner) return left;
  return byUp <= byCorner ? up : corner;
}

/** Each row is written as differences to its neighbours, by the rule that leaves the smallest ones. */
function filterRows({ width, height, data }: Pixels) {
  const length = width * 4;
  const rows = Buffer.alloc(height * (length + 1));
  const none = new Uint8Array(length);
  const tries = [0, 1, 2, 4].map((rule) => ({ rule, bytes: new Uint8Array(length) }));
  for (let y = 0; y < height; y++) {
    const row = data.subarray(y * length, (y + 1) * length);
    const above = y ? data.subarray((y - 1) * length, y * length) : none;
    let best = tries[0]!;
    let least = Number.POSITIVE_INFINITY;
    for (const attempt of tries) {
      const { rule, bytes } = attempt;
      let sum = 0;
      for (let i = 0; i < length; i++) {
        const left = i < 4 ? 0 : row[i - 4]!;
        const up = above[i]!;
        const guess =
          rule === 0 ? 0 : rule === 1 ? left : rule === 2 ? up : paeth(left, up, i < 4 ? 0 : above[i - 4]!);
        const difference = (row[i]! - guess) & 255;
        bytes[i] = difference;
        sum += difference < 128 ? difference : 256 - difference;
      }
      if (sum < least) {
        least = sum;
        best = attempt;
      }
    }
    rows[y * (length + 1)] = best.rule;
    rows.set(best.bytes, y * (length + 1) + 1);
  }
  return rows;
}

/** A PNG file of straight pixels. */
export function encodePng(pixels: Pixels): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(pixels.width, 0);
  header.writeUInt32BE(pixels.height, 4);
  header.set([8, 6, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(filterRows(pixels), { level: 6 })),
    chunk('IEND', new Uint8Array()),
  ]);
}
