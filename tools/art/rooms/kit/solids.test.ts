import { expect, test } from 'vitest';
import { paints } from '#assets/rooms/art/paints';
import { projection, spaces } from '#assets/rooms/art/space';
import { block, inOrder, place } from './solids';

const box = (at: [number, number, number]) => block(at, [20, 20, 20], paints.oak);
const eye = [0, 200, 800] as const;

test.each([
  ['what is farther away', box([0, 0, -40]), box([0, 0, 40])],
  ['what is below, seen from above', box([0, 0, 0]), box([0, 20, 0])],
  ['what is farther from the middle on the left', box([-90, 0, 0]), box([-60, 0, 0])],
  ['what is farther from the middle on the right', box([90, 0, 0]), box([60, 0, 0])],
])('%s is drawn first, however it is written', (_, behind, before) => {
  expect(inOrder([before, behind], eye)).toEqual([behind, before]);
  expect(inOrder([behind, before], eye)).toEqual([behind, before]);
});

test('a cupboard that would stand in the wall moves forward', () => {
  const space = projection(spaces.box);
  const cupboard = [block([0, 0, 0], [100, 180, 60], paints.oak)];
  const rest = { faces: 'front', size: 1, light: 'left', shadow: 'none' } as const;
  const at = space.onGround([0, spaces.box.floor]);
  const reach = (isBounded: boolean) => place(cupboard, space, { at, isBounded, ...rest }).reach.x;
  expect(at[2]).toBeCloseTo(0);
  // Nearer to the viewer it looks larger.
  expect(reach(true)).toBeGreaterThan(reach(false) + 1);
});
