import type { AnimationFile, BoneKeys, SkeletonFile } from '@quorvane/stage';
import { disc, group, type Ink, type Picture, path, picture, round } from '../ui/draw';

type Vector = readonly [x: number, y: number, z: number];

/** Pixels: the side of a die's square picture, and half of the die's own edge. */
const SIZE = 132;
const HALF = 38;

/** The direction of each face and of its two edges. Opposite faces add up to seven. */
const faces: readonly (readonly [pips: number, out: Vector, along: Vector, up: Vector])[] = [
  [1, [0, 1, 0], [1, 0, 0], [0, 0, 1]],
  [6, [0, -1, 0], [1, 0, 0], [0, 0, 1]],
  [2, [0, 0, 1], [1, 0, 0], [0, 1, 0]],
  [5, [0, 0, -1], [1, 0, 0], [0, 1, 0]],
  [3, [1, 0, 0], [0, 0, 1], [0, 1, 0]],
  [4, [-1, 0, 0], [0, 0, 1], [0, 1, 0]],
];

const pipPlaces: Readonly<Record<number, readonly (readonly [number, number])[]>> = {
  1: [[0, 0]],
  2: [
    [-1, -1],
    [1, 1],
  ],
  3: [
    [-1, -1],
    [0, 0],
    [1, 1],
  ],
  4: [
    [-1, -1],
    [1, 1],
    [-1, 1],
    [1, -1],
  ],
  5: [
    [-1, -1],
    [1, 1],
    [-1, 1],
    [1, -1],
    [0, 0],
  ],
  6: [
    [-1, -1],
    [-1, 0],
    [-1, 1],
    [1, -1],
    [1, 0],
    [1, 1],
  ],
};

const radians = (degrees: number) => (degrees * Math.PI) / 180;

function turned([x, y, z]: Vector, axis: 'x' | 'y' | 'z', degrees: number): Vector {
  const [cos, sin] = [Math.cos(radians(degrees)), Math.sin(radians(degrees))];
  if (axis === 'x') return [x, y * cos - z * sin, y * sin + z * cos];
  if (axis === 'y') return [x * cos + z * sin, y, z * cos - x * sin];
  return [x * cos - y * sin, x * sin + y * cos, z];
}

/** Colours of a die's sides and pips. */
interface Material {
  top: string;
  left: string;
  right: string;
  pip: string;
  /** Colour of the only pip on the side with the one. */
  first: string;
}

/** Keyed by skin. Dice are golden when the player throws with a multiplier. */
const materials: Readonly<Record<'standart' | 'gold', Material>> = {
  standart: { top: '#fffdf6', left: '#f3e3cc', right: '#d8bfa0', pip: '#5a3015', first: '#e2483f' },
  gold: { top: '#ffe680', left: '#fbbf35', right: '#d98e1a', pip: '#7a3d08', first: '#b3202c' },
};

type Turn = readonly (readonly ['x' | 'y' | 'z', number])[];

/** Draws a die with soft edges as seen from above, after the turns in their order. */
function die(material: Material, turns: Turn): Picture {
  const place = (vector: Vector): Vector => {
    const lying = turns.reduce((now, [axis, degrees]) => turned(now, axis, degrees), vector);
    // As the viewer sees the board: from above, and with one edge of the die in front.
    return turned(turned(lying, 'y', 36), 'x', 38);
  };
  const spot = ([x, y]: Vector) => `${round(SIZE / 2 + x * HALF)} ${round(SIZE / 2 - y * HALF)}`;
  /** Returns a point of a face: `a` and `b` lead from its middle, at 0, to its edges, at -1 and 1. */
  const on = (out: Vector, along: Vector, up: Vector, a: number, b: number): Vector =>
    place([0, 1, 2].map((i) => out[i]! + along[i]! * a + up[i]! * b) as unknown as Vector);
  const shape = (points: readonly Vector[]) => `M${points.map(spot).join('L')}Z`;
  return picture(SIZE, SIZE, (ink: Ink) => {
    const seen = faces.filter(([, out]) => place(out)[2] > 0.02);
    // The faces are drawn smaller. Their thick strokes fill up the die and round off its edges.
    const corner = 0.84;
    const outlines = seen.map(([, out, along, up]) => {
      const corners = [
        [-corner, -corner],
        [corner, -corner],
        [corner, corner],
        [-corner, corner],
      ] as const;
      const points = corners.map(([a, b]) =>
        on(out.map((part) => part * corner) as unknown as Vector, along, up, a, b),
      );
      return shape(points);
    });
    const paintOf = (out: Vector): string => {
      const [x, y] = place(out);
      if (y > 0.55) return material.top;
      return x < 0 ? material.left : material.right;
    };
    return [
      ...outlines.map((d) => path(d, { stroke: material.pip, thick: 21, fill: material.pip })),
      ...outlines.map((d, i) =>
        path(d, { fill: paintOf(seen[i]![1]), stroke: paintOf(seen[i]![1]), thick: 12 }),
      ),
      ...seen.flatMap(([pips, out, along, up]) =>
        pipPlaces[pips]!.map(([a, b]) => {
          const [x, y] = [a * 0.5, b * 0.5];
          const r = pips === 1 ? 0.27 : 0.19;
          const ring = Array.from({ length: 16 }, (_, i) =>
            on(out, along, up, x + r * Math.cos(radians(i * 22.5)), y + r * Math.sin(radians(i * 22.5))),
          );
          return path(shape(ring), { fill: pips === 1 ? material.first : material.pip });
        }),
      ),
      group({ opacity: 0.5 }, disc(SIZE / 2 - 14, 30, 5, { fill: ink.round('#fff', '#fff/0') })),
    ];
  });
}

/** Brings each number to the top. */
const toTop: Readonly<Record<number, Turn>> = {
  1: [],
  2: [['x', -90]],
  3: [['z', 90]],
  4: [['z', -90]],
  5: [['x', 90]],
  6: [['x', 180]],
};

/** How a die is turned while it rolls. */
const tumbles: readonly Turn[] = [
  [
    ['x', 35],
    ['z', 20],
  ],
  [
    ['x', 75],
    ['y', 40],
  ],
  [
    ['z', 130],
    ['x', 30],
  ],
  [
    ['x', 160],
    ['z', 50],
  ],
  [
    ['y', 30],
    ['z', 215],
  ],
  [
    ['x', 250],
    ['y', 70],
  ],
];

const shapes: Readonly<Record<string, Turn>> = {
  ...Object.fromEntries(Object.entries(toTop).map(([value, turn]) => [`top${value}`, turn])),
  ...Object.fromEntries(tumbles.map((turn, i) => [`tumble${i}`, turn])),
};

const shadow = (): Picture =>
  picture(120, 60, (ink) =>
    path('M4 30A56 26 0 1 1 116 30A56 26 0 1 1 4 30Z', {
      fill: ink.round('#2d2410/0.5', '#2d2410/0.3', '#2d2410/0'),
    }),
  );

/** Both dice, for the button that throws them. */
export const pairOfDice = (): Picture => {
  const lying = (value: number, degrees: number, x: number, y: number) => {
    const { svg } = die(materials.standart, toTop[value]!);
    return group({ move: `translate(${x} ${y}) rotate(${degrees} ${SIZE / 2} ${SIZE / 2})` }, svg);
  };
  return picture(226, 150, () => [lying(5, -9, 2, 12), lying(6, 10, 92, 6)]);
};

export const diePictures = (): Record<string, Picture> => ({
  'dice/shadow': shadow(),
  ...Object.fromEntries(
    Object.entries(materials).flatMap(([skin, material]) =>
      Object.entries(shapes).map(([name, turn]) => [`dice/${skin}/${name}`, die(material, turn)]),
    ),
  ),
});

/** Where the left, central and right die come to rest, and how they get there. A throw uses two of them. */
const throws = {
  l: { at: [-104, 22], from: [460, -330], delay: 0 },
  c: { at: [4, -34], from: [560, -300], delay: 0.06 },
  r: { at: [112, 26], from: [640, -250], delay: 0.12 },
} as const;

/** Seconds of each throw. */
const LENGTH = 1.15;

function roll({ at, from, delay }: (typeof throws)[keyof typeof throws], value: number): AnimationFile {
  /** Seconds until the die first touches the board, and until it arrives where it stays. */
  const [land, rest] = [delay + 0.4, delay + 0.9];
  const keysFor = (axis: 0 | 1): BoneKeys['x'] => [
    [0, from[axis], 'linear'],
    [delay, from[axis], 'linear'],
    [land, from[axis] + (at[axis] - from[axis]) * 0.72, 'sineOut'],
    [rest, at[axis]],
  ];
  // All of `tumbles` twice, beginning with a different one for each value.
  const tumbling = Array.from(
    { length: 12 },
    (_, i) => [delay + i * 0.068, `tumble${(i * 5 + value) % 6}`] as const,
  );
  return {
    length: LENGTH,
    bones: {
      ground: { x: keysFor(0), y: keysFor(1) },
      die: {
        y: [
          [delay, 120, 'sineIn'],
          [land, 0, 'sineOut'],
          [land + 0.14, 66, 'sineIn'],
          [land + 0.28, 0, 'sineOut'],
          [land + 0.36, 20, 'sineIn'],
          [land + 0.44, 0],
        ],
        scaleY: [
          [rest, 1, 'sineOut'],
          [rest + 0.06, 0.92, 'sineInOut'],
          [rest + 0.14, 1],
        ],
      },
    },
    slots: { die: { picture: [...tumbling, [rest - 0.06, `top${value}`]] } },
  };
}

/** One of the dice that are thrown onto the board; it stays there until the next throw. */
export const dieSkeleton: SkeletonFile = {
  bones: [{ name: 'ground' }, { name: 'die', parent: 'ground' }],
  slots: [
    { name: 'shadow', bone: 'ground', picture: 'shadow' },
    { name: 'die', bone: 'die', picture: 'top1' },
  ],
  skins: {
    // The shadow for all skins. The die is the same as in "standart".
    default: {
      shadow: { shadow: { frame: 'board-game/dice/shadow', y: -4 } },
      die: Object.fromEntries(
        Object.keys(shapes).map((name) => [name, { frame: `board-game/dice/standart/${name}`, y: 36 }]),
      ),
    },
    ...Object.fromEntries(
      Object.keys(materials).map((skin) => [
        skin,
        {
          die: Object.fromEntries(
            Object.keys(shapes).map((name) => [name, { frame: `board-game/dice/${skin}/${name}`, y: 36 }]),
          ),
        },
      ]),
    ),
  },
  animations: Object.fromEntries(
    Object.entries(throws).flatMap(([die, motion]) =>
      [1, 2, 3, 4, 5, 6].map((value) => [`${die}_${value}`, roll(motion, value)]),
    ),
  ),
};
