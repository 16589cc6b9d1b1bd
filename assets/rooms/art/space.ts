/**
 * What the back of a room looks like in the picture; everything else follows from that. Units are the room's:
 * 1280 × 720 around its middle, y up. A phone shows 1170 × 540 of them, a tablet 960 × 720.
 */
export interface Space {
  /** The `y` of the horizon, which is level with the viewer's eyes. */
  horizon: number;
  /** The `y` at which the floor meets the back wall. */
  floor: number;
  ceiling: number;
  left: number;
  right: number;
  /** The `x` at which all lines that run away from the viewer meet, on the horizon. */
  vanish: number;
  /** Centimetres from the viewer to the back wall. The smaller, the deeper the room looks. */
  distance: number;
  /** The side on which the roof slopes down. */
  slant?: 'left' | 'right';
}

export type Spot = readonly [x: number, y: number];
/** Centimetres: right from the vanishing point, up from the floor, forward from the back wall. */
export type Point = readonly [x: number, y: number, z: number];

/**
 * A person whom a story has placed on this line is 180 units high: a third of a phone's screen. People have
 * large heads, so furniture looks right if they count as 140 cm.
 */
const PERSON = { height: 140, units: 180, line: -170 };

export interface Projection {
  /** Returns the units per centimetre for what stands on the ground at this `y` of the picture. */
  sizeAt(y: number): number;
  onGround(spot: Spot): Point;
  toPicture(point: Point): Spot;
  eye: Point;
}

export function projection({ horizon, floor, vanish, distance }: Space): Projection {
  const sizeAt = (y: number): number =>
    ((PERSON.units / PERSON.height) * (horizon - y)) / (horizon - PERSON.line);
  const back = sizeAt(floor);
  const height = (horizon - floor) / back;
  return {
    sizeAt,
    eye: [0, height, distance],
    onGround: ([x, y]) => [(x - vanish) / sizeAt(y), 0, distance * (1 - back / sizeAt(y))],
    toPicture([x, y, z]) {
      const size = (back * distance) / Math.max(distance - z, 1);
      return [vanish + x * size, horizon - (height - y) * size];
    },
  };
}

/** A `y` just below the lower edge of the picture. */
const BELOW_PICTURE = -380;

/**
 * Returns the walls in centimetres, as the projection uses them. `front` is the distance from the back wall
 * to the end of the floor.
 */
export function measures(space: Space): { left: number; right: number; height: number; front: number } {
  const { sizeAt, onGround } = projection(space);
  const back = sizeAt(space.floor);
  return {
    left: (space.left - space.vanish) / back,
    right: (space.right - space.vanish) / back,
    height: (space.ceiling - space.floor) / back,
    front: onGround([0, BELOW_PICTURE])[2],
  };
}

const shell = (fields: Partial<Space>): Space => ({
  horizon: 195,
  floor: -45,
  ceiling: 232,
  left: -440,
  right: 440,
  vanish: 0,
  distance: 800,
  ...fields,
});

/**
 * The basic shapes of rooms. A room can change each value in its own row: `{ ...spaces.box, vanish: 80 }`.
 */
export const spaces = {
  box: shell({}),
  /** Seen from close by, low and cosy. */
  small: shell({ left: -370, right: 390, ceiling: 222, distance: 620 }),
  /** One corner, and a long wall that runs out of the picture. */
  corner: shell({ left: -330, right: 900, vanish: 170, distance: 700 }),
  /** High and wide, with room for a gallery. */
  hall: shell({ floor: -15, ceiling: 340, left: -500, right: 500, distance: 950 }),
  attic: shell({ left: -460, right: 400, ceiling: 240, distance: 650, slant: 'left' }),
  /** A long cabin, van or corridor. */
  tunnel: shell({ left: -270, right: 270, floor: 0, ceiling: 215, horizon: 170, distance: 480 }),
  stage: shell({ left: -400, right: 400, floor: -60, ceiling: 260, distance: 900 }),
  /** Only ground: the walls and the ceiling are out of sight. */
  outdoors: shell({ horizon: 240, floor: 30, ceiling: 900, left: -700, right: 700, distance: 1100 }),
} satisfies Record<string, Space>;
