import { path, polygon, round } from '../../ui/draw';

/**
 * All indoor rooms without a `design.ts` are the same box, seen from its open side. The origin is the
 * middle of the picture, with y down.
 */
export const shell = {
  /** Half of the back wall's width. */
  side: 800,
  /** y of the back wall's lower edge. */
  floor: 50,
  /** y of the back wall's upper edge. */
  ceiling: -390,
  /** y of the viewer's eyes. */
  eye: -300,
  /** From the viewer to the back wall. */
  distance: 1400,
};

export const wallHeight = shell.floor - shell.ceiling;

/** Converts a place on a surface to one in the picture. Straight lines stay straight. */
export type Surface = (x: number, y: number) => readonly [x: number, y: number];

/** Returns how much larger things look when they are this much nearer than the back wall. */
export const nearness = (depth: number) => shell.distance / (shell.distance - depth);

const { side, floor, ceiling, eye } = shell;

/** Surfaces of the left half, which is mirrored. `across` runs from the middle to the left. */
export const surfaces = {
  /** Height from the floor. */
  back: (across, height) => [-across, floor - height],
  /** Depth towards the viewer, height from the floor. */
  left: (depth, height) => [-side * nearness(depth), eye + (floor - height - eye) * nearness(depth)],
  ground: (across, depth) => [-across * nearness(depth), eye + (floor - eye) * nearness(depth)],
  top: (across, depth) => [-across * nearness(depth), eye + (ceiling - eye) * nearness(depth)],
} satisfies Record<string, Surface>;

/** How far each surface comes towards the viewer before it leaves the picture. */
export const reach = { left: 540, ground: 940, top: 1110 };

/** A rectangle on a surface. */
export const patch = (at: Surface, x0: number, y0: number, x1: number, y1: number) =>
  polygon([at(x0, y0), at(x1, y0), at(x1, y1), at(x0, y1)]);

export const line = (at: Surface, x0: number, y0: number, x1: number, y1: number) =>
  `M${[at(x0, y0), at(x1, y1)].map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}`;

export const fillPatch = (
  at: Surface,
  [x0, y0, x1, y1]: readonly [number, number, number, number],
  fill: string,
  opacity?: number,
) => path(patch(at, x0, y0, x1, y1), { fill, opacity });
