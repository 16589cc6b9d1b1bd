import { expect, test } from 'vitest';
import { build } from '#assets/rooms/art/design';
import { paints } from '#assets/rooms/art/paints';
import { projection, spaces } from '#assets/rooms/art/space';
import { picture } from '../../ui/draw';
import { ball, block, place, type Solid, unfading } from './solids';
import { old } from './wear';

const space = projection(spaces.box);
const top = block([0, 70, 0], [120, 6, 70], paints.oak);

const standing = { at: space.onGround([0, -160]), shadow: 'none' } as const;

const drawNew = (solids: readonly Solid[]): string =>
  picture(400, 400, place(solids, space, standing).draw).svg;

const drawOld = (thing: string, solids: readonly Solid[]): string =>
  picture(
    400,
    400,
    place(solids, space, { ...standing, paint: old('dust', thing, build('table/box', 'oak')) }).draw,
  ).svg;

/** Whether the thing's name adds a mark: a radio never has any. */
const isMarked = (thing: string, solids: readonly Solid[]): boolean =>
  drawOld(thing, solids) !== drawOld('Radio', solids);

test.each([
  ['Table', true],
  ['oldTable', true],
  ['CoffeeTable2', true],
  ['TableLamps', false],
  ['Turntable', false],
])('an old %s has the ring of a cup: %s', (thing, expected) => {
  expect(isMarked(thing, [top])).toBe(expected);
});

test('a table has no mark where something hides it', () => {
  expect(isMarked('Table', [top, ball([0, 76, 0], 80, paints.green)])).toBe(false);
});

test('the patch of a carpet lies on its pattern', () => {
  const ground = block([0, 0, 0], [200, 1, 120], paints.wine);
  const pattern = block([0, 1, 0], [190, 1, 110], paints.gold);
  const withoutPatch = drawOld('Radio', [ground, pattern]).replace('</svg>', '');
  expect(isMarked('Carpet', [ground, pattern])).toBe(true);
  expect(drawOld('Carpet', [ground, pattern]).startsWith(withoutPatch)).toBe(true);
});

test('snow on an old thing stays white', () => {
  const snow = block([0, 0, 0], [60, 10, 60], paints.snow);
  expect(drawOld('Mailbox', [unfading(snow)])).toBe(drawNew([snow]));
  expect(drawOld('Mailbox', [snow])).not.toBe(drawNew([snow]));
});
