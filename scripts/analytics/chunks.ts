/** Events stored on the device: their JSON, joined by commas. */
interface Chunk {
  readonly key: string;
  readonly data: string;
}

/** The characters that the brackets around a batch take. */
const BRACKETS = 2;

/** Returns the keys of the chunks for one request. A chunk that is too long for any request goes alone. */
export function pickBatch(chunks: readonly Chunk[], bodyLimit: number): string[] {
  const room = bodyLimit - BRACKETS;
  const keys: string[] = [];
  let total = 0;
  for (const { key, data } of chunks) {
    if (total >= room) break;
    const comma = total > 0 ? 1 : 0;
    const isAlone = total === 0 && data.length >= room;
    if (!isAlone && total + comma + data.length > room) continue;
    keys.push(key);
    total += comma + data.length;
  }
  return keys;
}

/** Returns the keys of as many chunks from the start as it takes to free `excess`, but at least one. */
export function oldestKeys(chunks: readonly Chunk[], excess: number): string[] {
  let freed = 0;
  const last = chunks.findIndex(({ data }) => {
    freed += data.length;
    return freed >= excess;
  });
  return chunks.slice(0, last < 0 ? chunks.length : last + 1).map(({ key }) => key);
}

/** A key holds the chunk's creation time and a counter for chunks made in the same millisecond. */
export const compareChunkKeys =
  (separator: string) =>
  (a: Chunk, b: Chunk): number => {
    const [timeA = 0, countA = 0] = a.key.split(separator).map(Number);
    const [timeB = 0, countB = 0] = b.key.split(separator).map(Number);
    return timeA - timeB || countA - countB;
  };
