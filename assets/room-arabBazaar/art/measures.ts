import { measures, type Space, spaces } from '../../rooms/art/space';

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

/** In centimetres, from the point where the street ends. */
export const STREET = { left, right, long: 430, high: 352 };
export const GATE = { x: -20, half: 172 };
