/**
 * LZJB: a control byte precedes up to eight items and tells what each one is, lowest bit first. Clear: one
 * literal byte. Set: two bytes, `llllllDD dddddddd`, which copy l + 3 bytes from `DDdddddddd` bytes back.
 */
const ITEMS_PER_GROUP = 8;
const SHORTEST_COPY = 3;
const LONGEST_COPY = 66;
const FARTHEST_COPY = 1023;

export function compressLzjb(bytes: ArrayLike<number>): Uint8Array {
  const output: number[] = [];
  /** The position where each sequence of three bytes was last seen. */
  const seen = new Map<number, number>();
  let control = 0;
  let at = 0;
  for (let item = 0; at < bytes.length; item++) {
    const bit = item % ITEMS_PER_GROUP;
    if (bit === 0) control = output.push(0) - 1;

    const key = bytes[at] | (bytes[at + 1] << 8) | (bytes[at + 2] << 16);
    const earlier = seen.get(key) ?? Number.NEGATIVE_INFINITY;
    seen.set(key, at);
    const distance = at - earlier;
    const length = distance > FARTHEST_COPY ? 0 : matchLength(bytes, earlier, at);
    if (length < SHORTEST_COPY) {
      output.push(bytes[at++]);
      continue;
    }
    output[control] |= 1 << bit;
    output.push(((length - SHORTEST_COPY) << 2) | (distance >> 8), distance & 0xff);
    at += length;
  }
  return Uint8Array.from(output);
}

/** Stops at a copy from before the beginning, which only damaged data has, and returns the output so far. */
export function decompressLzjb(stream: Uint8Array): Uint8Array {
  const output: number[] = [];
  let control = 0;
  let at = 0;
  for (let item = 0; at < stream.length; item++) {
    const bit = item % ITEMS_PER_GROUP;
    if (bit === 0) control = stream[at++];
    if (at >= stream.length) break;
    if ((control & (1 << bit)) === 0) {
      output.push(stream[at++]);
      continue;
    }
    const head = stream[at++];
    const distance = ((head & 0b11) << 8) | stream[at++];
    if (distance === 0 || distance > output.length) break;
    // Byte by byte, since a copy may overlap its own output.
    for (let left = (head >> 2) + SHORTEST_COPY; left > 0; left--)
      output.push(output[output.length - distance]);
  }
  return Uint8Array.from(output);
}

function matchLength(bytes: ArrayLike<number>, earlier: number, at: number): number {
  const limit = Math.min(LONGEST_COPY, bytes.length - at);
  let length = 0;
  while (length < limit && bytes[earlier + length] === bytes[at + length]) length++;
  return length;
}
