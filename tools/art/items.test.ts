import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { beforeAll, expect, test } from 'vitest';
import { toLook } from '#assets/merge/art/brush';
import { everyday } from '#assets/merge/art/everyday';
import { trades } from '#assets/merge/art/trades/index';
import { compose } from './compose';
import { fontFile } from './fonts';

/** Pixels across: as small as an item gets on a phone. */
const size = 40;
const cellColour = '#fdf1d8';
const emptyCell = Uint8Array.from([1, 3, 5], (at) => Number.parseInt(cellColour.slice(at, at + 2), 16));

interface Seen {
  name: string;
  pixels: Uint8Array;
  /** How much of the cell differs visibly from an empty one. */
  weight: number;
}

/** Returns 0 for the same colour, and 1 for two that nobody could confuse. */
function apart(a: Uint8Array, b: Uint8Array, i: number, j: number) {
  const [red, green, blue] = [a[i]! - b[j]!, a[i + 1]! - b[j + 1]!, a[i + 2]! - b[j + 2]!];
  return Math.min(1, Math.sqrt(red * red + green * green + blue * blue) / 120);
}

function mean(pixels: Uint8Array, measure: (at: number) => number) {
  let sum = 0;
  for (let at = 0; at < pixels.length; at += 4) sum += measure(at);
  return sum / size ** 2;
}

const items: Seen[] = [];

beforeAll(async () => {
  const font = { loadSystemFonts: false, fontFiles: [await fontFile(join(tmpdir(), 'art-fonts'))] };
  // `box` is the line of closed cells, which look alike on purpose.
  const { box: _, ...free } = everyday;
  for (const [line, row] of Object.entries({ ...free, ...trades }))
    for (const [index, entry] of row.entries()) {
      const svg = compose({ width: 160, height: 160, look: toLook(entry) });
      const { pixels } = new Resvg(svg, {
        font,
        background: cellColour,
        fitTo: { mode: 'width', value: size },
      }).render();
      const weight = mean(pixels, (at) => apart(pixels, emptyCell, at, 0));
      items.push({ name: `${line} ${index + 1}`, pixels, weight });
    }
});

test('every item that belongs to no event is clearly visible on its cell', () => {
  expect(items.filter(({ weight }) => weight < 0.1).map(({ name }) => name)).toEqual([]);
});

test('no two items that belong to no event look alike', () => {
  const alike: string[] = [];
  for (const [i, a] of items.entries())
    for (const b of items.slice(i + 1)) {
      const difference = mean(a.pixels, (at) => apart(a.pixels, b.pixels, at, at));
      // Measured against the smaller item, as two small ones differ in few pixels of the cell.
      if (difference / Math.min(a.weight, b.weight) < 0.42) alike.push(`${a.name} = ${b.name}`);
    }
  expect(alike).toEqual([]);
});
