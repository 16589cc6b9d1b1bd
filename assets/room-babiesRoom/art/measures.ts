import type { Point } from '../../rooms/art/space';
import { measures, projection, type Space, spaces } from '../../rooms/art/space';

/** Both halves are equally large: the twins would notice. */
export const space: Space = { ...spaces.box, left: -430, right: 430, ceiling: 240, distance: 760 };

export const { left, right, height, front } = measures(space);
/** What covers the walls is drawn around the middle of the picture. */
export const MIDDLE: Point = projection(space).onGround([0, 0]);
