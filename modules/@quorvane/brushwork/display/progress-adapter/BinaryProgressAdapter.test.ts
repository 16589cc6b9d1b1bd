import { expect, test } from 'vitest';
import { BinaryProgressAdapter } from './BinaryProgressAdapter';

const adapter = new BinaryProgressAdapter();
const base64 = (...bytes: number[]): string => Buffer.from(bytes).toString('base64');
const zeros = (length: number): number[] => new Array(length).fill(0);

/** Players' saves hold such texts, so they must stay readable. See `lzjb.ts` for the format. */
test.each([
  ['a control byte precedes every eight literals', [1, 2, 3, 4, 5, 6, 7, 8, 9], 'AAECAwQFBgcIAAk='],
  ['a run of equal pixels is stored as a copy of its own beginning', zeros(10), 'AgAYAQ=='],
  ['a repeated pattern is stored once and then copied', [0, 0, 1, 0, 0, 1, 0, 0, 1], 'CAAAAQwD'],
  ['a run of 72 equal pixels takes two copies', zeros(1 + 66 + 5), base64(0b110, 0, 63 << 2, 1, 2 << 2, 66)],
])('%s', (_name, pixels, text) => {
  expect(adapter.compressSync(pixels)).toBe(text);
  expect([...adapter.decompressSync(text)]).toEqual(pixels);
});

test('a copy can refer back up to 1023 bytes', () => {
  const noise = Array.from({ length: 1023 }, (_, i) => (i * i * 7 + (i >> 3)) & 0xff);
  const literals: number[] = [];
  for (let i = 0; i < 1016; i += 8) literals.push(0, ...noise.slice(i, i + 8));
  // The last group has seven literals and a copy of 3 bytes from 1023 bytes back.
  const text = base64(...literals, 0b1000_0000, ...noise.slice(1016), 0b11, 0xff);
  expect([...adapter.decompressSync(text)]).toEqual([...noise, ...noise.slice(0, 3)]);
});

test('a picture is the same after saving and loading, and a blank one makes a short text', async () => {
  let seed = 1;
  const random = (): number => {
    seed = (seed * 48271) % 2147483647;
    return seed / 2147483647;
  };
  for (const share of [0, 0.01, 0.3, 0.5, 1]) {
    const pixels = Array.from({ length: 97 * 41 }, () => (random() < share ? 1 : 0));
    const text = await adapter.compress(pixels);
    expect(text).toBe(adapter.compressSync(pixels));
    expect(text.length % 4).toBe(0);
    expect([...(await adapter.decompress(text))]).toEqual(pixels);
  }
  expect(adapter.compressSync(zeros(10_000)).length).toBeLessThan(500);
});

test('a damaged text is read up to the damage, and one that is not Base64 is refused', async () => {
  // Two literals, then a copy from before the beginning.
  expect([...adapter.decompressSync(base64(0b100, 5, 6, 0, 3, 9))]).toEqual([5, 6]);
  // A literal, then a copy that lacks its second byte.
  expect([...adapter.decompressSync(base64(0b10, 5, 0))]).toEqual([5]);
  expect(() => adapter.decompressSync('%')).toThrow();
  await expect(adapter.decompress('%')).rejects.toThrow();
});
