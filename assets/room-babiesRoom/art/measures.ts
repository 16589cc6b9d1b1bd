import { measures, type Point, projection, type Space, spaces } from '#assets/rooms/art/space';

/** Symmetrical, as each twin has half of the room. */
export const space: Space = { ...spaces.box, left: -430, right: 430, ceiling: 240, distance: 760 };

export const { left, right, height, front } = measures(space);
/** The point of the ground in the middle of the picture. What covers the walls is drawn relative to it. */
export const MIDDLE: Point = projection(space).onGround([0, 0]);
