import { measures, type Point, projection, type Space, spaces } from '../../rooms/art/space';

/** Symmetrical, as each twin has half of the room. */
export const space: Space = { ...spaces.box, left: -430, right: 430, ceiling: 240, distance: 760 };

export const { left, right, height, front } = measures(space);
/** The origin of what covers the walls: it is drawn around the middle of the picture. */
export const MIDDLE: Point = projection(space).onGround([0, 0]);
