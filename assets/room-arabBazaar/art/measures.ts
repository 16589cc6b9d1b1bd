import { measures, type Space, spaces } from '#assets/rooms/art/space';

/** A street between two long fronts; a gate closes it. */
export const space: Space = {
  ...spaces.outdoors,
  horizon: 130,
  floor: -20,
  left: -330,
  right: 370,
  vanish: 30,
  distance: 850,
};

const { left, right } = measures(space);

/** Where the long fronts stand, from the vanishing point, and how long and high they are. In centimetres. */
export const STREET = { left, right, long: 430, high: 352 };
/** Middle, from the vanishing point, and half width of the wall with the gate. In centimetres. */
export const GATE = { x: -20, half: 172 };
