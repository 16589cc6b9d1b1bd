import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { paints } from '#assets/rooms/art/paints';
import { projection, spaces } from '#assets/rooms/art/space';
import { picture } from '../../ui/draw';
import { block, drum, inOrder, place } from './solids';

const box = (at: [number, number, number]) => block(at, [20, 20, 20], paints.oak);
const eye = [0, 200, 800] as const;

test.each([
  ['what is farther away', box([0, 0, -40]), box([0, 0, 40])],
  ['what is below, seen from above', box([0, 0, 0]), box([0, 20, 0])],
  ['what is farther from the middle on the left', box([-90, 0, 0]), box([-60, 0, 0])],
  ['what is farther from the middle on the right', box([90, 0, 0]), box([60, 0, 0])],
])('%s is drawn first, whatever the order of the parts', (_, behind, inFront) => {
  expect(inOrder([inFront, behind], eye)).toEqual([behind, inFront]);
  expect(inOrder([behind, inFront], eye)).toEqual([behind, inFront]);
});

test('a cupboard that would stand in the wall moves forward', () => {
  const space = projection(spaces.box);
  const cupboard = [block([0, 0, 0], [100, 180, 60], paints.oak)];
  const rest = { shadow: 'none' } as const;
  const at = space.onGround([0, spaces.box.floor]);
  const reach = (isBounded: boolean) => place(cupboard, space, { at, isBounded, ...rest }).reach.x;
  expect(at[2]).toBeCloseTo(0);
  // The cupboard looks larger nearer to the viewer.
  expect(reach(true)).toBeGreaterThan(reach(false) + 1);
});

test.each([
  ['alone', []],
  // The barrel has to be drawn after the box. The wider hoop reaches into the box, so only the rule that a
  // hoop follows its barrel puts it last.
  ['beside a box', [block([40, 0, 0], [20, 60, 20], paints.oak)]],
])('a barrel that stands %s has its hoop around it, not across or behind it', (_, others) => {
  const space = projection(spaces.box);
  const at = [0, 0, 300] as const;
  const barrel = [drum([0, 0, 0], 30, 60, paints.white), drum([0, 20, 0], 32, 6, paints.dark)];
  const rest = { at, shadow: 'none' } as const;
  const { draw } = place([...barrel, ...others], space, rest);
  const { svg } = picture(200, 200, (ink) => `<g transform="translate(100 100)">${draw(ink)}</g>`);
  const { pixels } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
  const brightness = (y: number, z: number) => {
    const up = space.toPicture([0, y, 300 + z])[1] - space.toPicture(at)[1];
    return pixels[(Math.round(100 - up) * 200 + 100) * 4]!;
  };
  // The barrel's upper part covers the hoop's upper side.
  expect(brightness(26, 0)).toBeGreaterThan(200);
  // The front of the hoop.
  expect(brightness(23, 32)).toBeLessThan(120);
});

test.each([
  ['left', 'ground'],
  ['right', 'ground'],
  ['left', 'wall'],
] as const)(
  'with light from the %s, the shadow on the %s falls to the other side, and the picture holds all of it',
  (light, shadow) => {
    const space = projection(spaces.box);
    const rest = { at: [0, 0, 200], light } as const;
    const seen = (shadow: 'ground' | 'wall' | 'none') => {
      const { reach, draw } = place([block([0, 0, 0], [80, 60, 60], paints.oak)], space, { ...rest, shadow });
      const [wide, high] = [reach.x, reach.y].map((half) => 2 * Math.ceil(half)) as [number, number];
      const { svg } = picture(
        wide,
        high,
        (ink) => `<g transform="translate(${wide / 2} ${high / 2})">${draw(ink)}</g>`,
      );
      const { pixels } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
      const columns = Array.from({ length: wide }, (_, x) =>
        Math.max(...Array.from({ length: high }, (_, y) => pixels[(y * wide + x) * 4 + 3]!)),
      );
      const shown = columns.flatMap((alpha, x) => (alpha > 5 ? [x - wide / 2] : []));
      return { shown, edges: [columns[0], columns.at(-1)] };
    };
    const [bare, shaded] = [seen('none').shown, seen(shadow)];
    const away = light === 'left' ? shaded.shown.at(-1)! - bare.at(-1)! : bare[0]! - shaded.shown[0]!;
    expect(away).toBeGreaterThan(8);
    expect(Math.max(...shaded.edges.map(Number))).toBeLessThan(3);
  },
);
