import { CELL } from '#assets/kit/dice-board/places';
import type { Point, Projection } from '#assets/rooms/art/space';
import { type Drawn, place, type Solid } from '../rooms/kit/solids';

/** Centimetres along the side of a cell. */
export const SIDE = 100;

/** Pixels to the side and down for each centimetre along a side of a cell. */
const across = CELL.x / SIDE;
const down = CELL.y / SIDE;
/** Pixels for each centimetre of height, which looks shorter from above. */
const upright = across * Math.SQRT2 * Math.sqrt(1 - (down / across) ** 2);
const far = 1e5;

/** Shows the board from so far away that distance makes nothing smaller. */
const slant: Projection = {
  // Only rooms use `sizeAt` and `onGround`.
  sizeAt: () => 1,
  onGround: ([x, y]) => [x, 0, y],
  toPicture: ([x, y, z]: Point) => [(x - z) * across, y * upright - (x + z) * down],
  eye: [far, far, far],
};

/** Factor for the radius of drums: they measure it along an axis, and axes lie slanted here. */
export const ROUND = Math.SQRT2;

/** Something that stands on the board, drawn around the middle of its foot. */
export const stand = (solids: readonly Solid[], shadow?: 'none'): Drawn =>
  place(solids, slant, { at: [0, 0, 0], shadow });

/** Lays a drawing of 100 × 100 on a cell, with x to the lower right and y to the lower left. */
export const flat = (x: number, y: number, size = 1): string =>
  `translate(${x} ${y}) matrix(${across * size} ${down * size} ${-across * size} ${down * size} 0 0) translate(-50 -50)`;
