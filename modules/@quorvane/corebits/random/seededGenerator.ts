const BYTES = 256;
const MASK = BYTES - 1;
const FRACTION_BYTES = 6;

/**
 * The seedrandom generator: numbers in [0, 1) from an ARC4 key stream. Saved boards and order lists rely on a
 * seed always giving the same numbers, so nothing here may change.
 */
export function seededGenerator(seed: string): () => number {
  const nextByte = keyStream(keyOf(seed));
  const read = (count: number): number => {
    let value = 0;
    for (let i = 0; i < count; i++) value = value * BYTES + nextByte();
    return value;
  };
  read(BYTES); // skipped: the first bytes of the stream reveal the key

  return () => {
    let numerator = read(FRACTION_BYTES);
    let denominator = BYTES ** FRACTION_BYTES;
    // The last byte read. Kept apart, as the sum would have more bits than a number can hold.
    let lowest = 0;
    // Adds bytes until the fraction has the 53 bits that a number can hold, then drops the bits beyond them.
    while (numerator < 2 ** 52) {
      numerator = (numerator + lowest) * BYTES;
      denominator *= BYTES;
      lowest = nextByte();
    }
    while (numerator >= 2 ** 53) {
      numerator /= 2;
      denominator /= 2;
      lowest >>>= 1;
    }
    return (numerator + lowest) / denominator;
  };
}

/** Folds a text of any length into at most 256 key bytes. */
function keyOf(seed: string): number[] {
  const key: number[] = [];
  let smear = 0;
  for (let i = 0; i < seed.length; i++) {
    smear ^= (key[i & MASK] ?? 0) * 19;
    key[i & MASK] = (smear + seed.charCodeAt(i)) & MASK;
  }
  return key.length ? key : [0];
}

function keyStream(key: readonly number[]): () => number {
  const box = Array.from({ length: BYTES }, (_, i) => i);
  const swap = (a: number, b: number): void => {
    [box[a], box[b]] = [box[b]!, box[a]!];
  };
  for (let i = 0, j = 0; i < BYTES; i++) {
    j = (j + key[i % key.length]! + box[i]!) & MASK;
    swap(i, j);
  }
  let i = 0;
  let j = 0;
  return () => {
    i = (i + 1) & MASK;
    j = (j + box[i]!) & MASK;
    swap(i, j);
    return box[(box[i]! + box[j]!) & MASK]!;
  };
}
