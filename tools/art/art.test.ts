import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { describe, expect, test } from 'vitest';
import { compose } from './compose';
import { drawPictures } from './draw';
import { drawSheet, smoothColours } from './drawSheet';
import { fontFile } from './fonts';
import type { Job } from './jobs';
import { joinSets } from './join';
import { needOf } from './needs';
import { pack, packTightly } from './pack';
import { readTrim, render } from './render';
import { solidParts } from './solidParts';

const folder = mkdtempSync(join(tmpdir(), 'art-'));
const picture = { width: 8, height: 8, svg: '<svg/>' };

describe('sheets', () => {
  test('hold every picture, with enough space between them', () => {
    const items = Array.from({ length: 400 }, (_, i) => ({
      width: 40 + ((i * 37) % 190),
      height: 30 + ((i * 53) % 170),
    }));
    items.push({ width: 2048, height: 1152 });
    // When a frame is scaled to a quarter, its edge is mixed with 5 pixels around it. One more is the
    // neighbour's repeated border.
    const apart = 5 + 1;
    const sheets = pack(items);
    expect(new Set(sheets.flatMap(({ places }) => places.map(({ item }) => item))).size).toBe(items.length);
    for (const { places, width, height } of sheets) {
      expect(Math.max(width, height)).toBeLessThanOrEqual(2048);
      for (const [i, a] of places.entries()) {
        expect(a.x + a.item.width).toBeLessThanOrEqual(width);
        expect(a.y + a.item.height).toBeLessThanOrEqual(height);
        const touching = places
          .slice(i + 1)
          .filter(
            (b) =>
              a.x < b.x + b.item.width + apart &&
              b.x < a.x + a.item.width + apart &&
              a.y < b.y + b.item.height + apart &&
              b.y < a.y + a.item.height + apart,
          );
        expect(touching).toEqual([]);
      }
    }
  });

  test('are no more than needed, even if the pictures come in a bad order', () => {
    const sizes = [
      [1000, 300],
      [1000, 1500],
      [2000, 200],
      [1000, 1500],
    ];
    const items = sizes.map(([width = 0, height = 0]) => ({ width, height }));
    const [sheet, ...more] = packTightly(items);
    expect(more).toEqual([]);
    expect(sheet!.places).toHaveLength(items.length);
  });

  test('show a trimmed picture with its own colours, half transparent ones too', async () => {
    const svg =
      '<svg xmlns="http://www.w3.org/2000/svg" width="40" height="30"><path d="M10 5h20v10H10z" fill="#c86432" fill-opacity=".5"/></svg>';
    const file = join(folder, 'picture');
    writeFileSync(file, render({ svg, stretches: false }, []));
    const trim = readTrim(file);
    expect(trim).toEqual({ width: 20, height: 10, left: 10, top: 5, wholeWidth: 40, wholeHeight: 30 });
    const sheet = await drawSheet({ width: 64, height: 64, frames: [{ ...trim, file, x: 7, y: 9 }] });
    const shown = await sharp(sheet).raw().toBuffer();
    const at = (x: number, y: number) => [...shown.subarray((y * 64 + x) * 4, (y * 64 + x) * 4 + 4)];
    for (const [i, value] of at(17, 14).entries())
      expect(Math.abs(value - [200, 100, 50, 128][i]!)).toBeLessThanOrEqual(3);
    expect(at(40, 40)[3]).toBe(0);
  });

  test('give a nearly clear pixel its neighbour’s colour, as far as nobody can see it', () => {
    const pixels = new Uint8Array([74, 32, 54, 12, 64, 43, 64, 12, 200, 32, 54, 12, 64, 43, 64, 255]);
    smoothColours(pixels);
    expect([...pixels.subarray(4, 8)]).toEqual([74, 32, 54, 12]);
    // With an opacity of 12 / 255, nobody sees that 200 has come nearer to 74 by 127.5 / 12.
    expect(pixels[8]).toBe(189);
    expect([...pixels.subarray(12)]).toEqual([64, 43, 64, 255]);
  });
});

test('a pair of chairs is solid in two places', () => {
  const svg =
    '<svg xmlns="http://www.w3.org/2000/svg" width="160" height="32"><path d="M0 0h40v32H0zM120 0h40v32h-40z"/></svg>';
  const file = join(folder, 'chairs');
  writeFileSync(file, render({ svg, stretches: false }, []));
  expect(solidParts(file)).toEqual([
    { x: 0, y: 0, width: 40, height: 32 },
    { x: 120, y: 0, width: 40, height: 32 },
  ]);
});

test('texts in pictures are drawn in the font of the game', async () => {
  const svg =
    '<svg xmlns="http://www.w3.org/2000/svg" width="90" height="40"><text y="30" font-size="30" font-family="Nunito">12</text></svg>';
  expect(() => render({ svg, stretches: false }, [])).toThrow('the picture is empty');
  const fonts = [await fontFile(folder)];
  expect(() => render({ svg, stretches: false }, fonts)).not.toThrow();
});

test('a picture is drawn again when a file that it shows has changed, and only then', async () => {
  const own = join(folder, 'salt & pepper.svg');
  const sets = joinSets([
    {
      bundle: 'cafe',
      pictures: { cup: { ...picture, svg: `<image href="${own.replace('&', '&amp;')}"/>` } },
    },
  ]);
  const drawn = new Set<string>();
  const run = async ({ file }: Job) => {
    drawn.add(file);
    return { error: 'not really drawn' };
  };
  for (const text of ['old', 'new', 'new']) {
    writeFileSync(own, text);
    await expect(drawPictures(sets, folder, { run, close() {} })).rejects.toThrow();
  }
  expect(drawn.size).toBe(2);
});

test('missing recipes and doubled addresses are named', () => {
  const sets = [
    { bundle: 'resources', pictures: { 'ui/cup': picture }, needed: ['ui/cup', 'ui/saucer'] },
    { bundle: 'resources', pictures: { 'ui/cup': picture }, skeletons: { 'ui/cup': { bones: [] } } },
  ];
  let errors: unknown[] = [];
  try {
    joinSets(sets);
  } catch (error) {
    errors = (error as AggregateError).errors;
  }
  expect(errors).toEqual([
    'resources/ui/cup: two recipes',
    'resources/ui/saucer: no recipe',
    'resources/ui/cup: a picture and a skeleton',
  ]);
});

test.each([
  ['an emoji', 'teapott', 'unknown emoji "teapott"'],
  ['a shape', ':crat', 'unknown shape ":crat"'],
  ['an opening', { name: ':vinyl', holds: ['star'] }, '":vinyl" cannot hold other drawings'],
])('a picture with %s that does not exist cannot be composed', (_, layer, message) => {
  expect(() => compose({ width: 160, height: 160, look: { layers: [layer] } })).toThrow(message);
});

test('a dirty room is loaded without the furniture that the player can buy', () => {
  // "sofa-0" is the old one, and "sofa-2" the second that the player can buy.
  const needs = ['things/sofa-0', 'scene/dirt-2', 'things/sofa-2'].map((path) =>
    needOf('room-robinRoom', [path]),
  );
  expect(needs).toEqual(['as found', 'as found', '2']);
});
