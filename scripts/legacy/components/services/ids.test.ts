import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { generateId, hash } from './ids';

test('digests are standard SHA-256, except that an empty text has an empty one', () => {
  const texts = [
    'a',
    'Übergröße 🏡',
    // Lengths around the end of a block.
    ...[54, 55, 56, 63, 64, 65, 119, 1000].map((length) => 'x'.repeat(length)),
  ];
  for (const text of texts) expect(hash(text)).toBe(createHash('sha256').update(text).digest('hex'));
  expect(hash('')).toBe('');
});

test('uids have twenty hexadecimal digits and never repeat', () => {
  const ids = Array.from({ length: 200 }, () => generateId());
  expect(new Set(ids).size).toBe(200);
  expect(ids.every((id) => /^[0-9a-f]{20}$/.test(id))).toBe(true);
});
