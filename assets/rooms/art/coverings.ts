/**
 * What covers a whole side of an indoor room without a `design.ts`. Only the left half is drawn, and the
 * right one mirrors it. `top` is measured downwards from the middle of the room.
 */
export const coverings = {
  walls: { top: -450, height: 716 },
  floor: { top: 48, height: 674 },
  ceiling: { top: -722, height: 334 },
} as const;

export type Covering = keyof typeof coverings;

/** The width of the drawn half. It reaches slightly beyond the edge of the room, which is at 1280. */
export const HALF_WIDTH = 1282;
/** Pixels per unit. */
export const COVERING_DETAIL = 0.8;
