import { expect, test } from 'vitest';
import { addSheet, freeMemory, removeSheet } from './textureMemory';

/**
 * Puts sheets of 2048 × 2048 on the card, which take some 22 MB each. `ages` has the seconds since each was
 * drawn.
 */
function sheetsOnCard(ages: Readonly<Record<string, number>>) {
  const now = 1e6;
  const unloaded: string[] = [];
  const sheets = Object.entries(ages).map(([name, age]) => {
    const sheet = {
      name,
      pixelWidth: 2048,
      pixelHeight: 2048,
      _gcLastUsed: now - age * 1000,
      unload() {
        unloaded.push(name);
        removeSheet(sheet);
      },
    };
    addSheet(sheet);
    return sheet;
  });
  return {
    /** Returns the names of the sheets that this unloads, in order. */
    drawFrame() {
      freeMemory(now);
      return unloaded.splice(0);
    },
    clear: () => sheets.forEach(removeSheet),
  };
}

/** Twelve sheets that were just drawn. There is room for one more. */
const RECENT = Object.fromEntries(Array.from({ length: 12 }, (_, i) => [`new ${i}`, 0]));

test.each([
  ['no sheet while there is room', { a: 900 }, []],
  ['the sheets drawn longest ago, but no more than needed', { a: 40, b: 900, c: 30, d: 20 }, ['b', 'a', 'c']],
  ['no sheet drawn in the last ten seconds', { a: 9, b: 8, c: 7 }, []],
])('freeing memory unloads %s', (_, ages, gone) => {
  const card = sheetsOnCard({ ...RECENT, ...ages });
  expect(card.drawFrame()).toEqual(gone);
  card.clear();
});
