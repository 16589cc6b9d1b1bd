import type { AnimationFile, BoneKeys, SkeletonFile, SlotKeys } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';
import { projection } from '#assets/rooms/art/space';
import { design, RIDE, WHEEL } from './design';
import { CABIN_DROP, CABINS, HUB, RADIUS } from './measures';

const { sizeAt } = projection(design.space);
const wheelSize = sizeAt(WHEEL[1]);
const rideSize = sizeAt(RIDE[1]);
/** Shrinks pictures, which have more pixels than units, to their size in the room. */
const fine = { scaleX: 1 / DETAIL.thing, scaleY: 1 / DETAIL.thing };

/** Seconds in which the wheel turns once. */
const ROUND = 48;
/** Turns once, counterclockwise for 1. */
const around = (way: 1 | -1): BoneKeys => ({
  angle: [
    [0, 0],
    [ROUND, 360 * way],
  ],
});

const rim = (look: number): SkeletonFile => ({
  bones: [{ name: 'wheel', y: HUB * wheelSize, ...fine }],
  slots: [{ name: 'rim', bone: 'wheel', picture: 'rim' }],
  skins: { default: { rim: { rim: { frame: `scene/rim-${look}` } } } },
  animations: { idle: { length: ROUND, calm: true, bones: { wheel: around(-1) } } },
});

/** The cabins hang upright wherever the wheel takes them. */
const cabins = (look: number): SkeletonFile => {
  const names = Array.from({ length: CABINS }, (_, i) => `cabin-${i}`);
  const place = (i: number) => {
    const angle = (i / CABINS) * 2 * Math.PI;
    return { x: Math.cos(angle) * RADIUS * wheelSize, y: Math.sin(angle) * RADIUS * wheelSize };
  };
  return {
    bones: [
      { name: 'wheel', y: HUB * wheelSize },
      ...names.map((name, i) => ({ name, parent: 'wheel', ...place(i) })),
    ],
    slots: names.map((name) => ({ name, bone: name, picture: 'cabin' })),
    skins: {
      default: Object.fromEntries(
        names.map((name) => [
          name,
          { cabin: { frame: `scene/cabin-${look}`, y: -CABIN_DROP * wheelSize, ...fine } },
        ]),
      ),
    },
    animations: {
      idle: {
        length: ROUND,
        calm: true,
        bones: { wheel: around(-1), ...Object.fromEntries(names.map((name) => [name, around(1)])) },
      },
    },
  };
};

/** An even number, as two kinds of animals take turns. */
const RIDERS = 4;
/** Seconds of a rider's way around the carousel. */
const LAP = 15;
/** Units from the carousel's middle to where its riders disappear. */
const EDGE = 96 * rideSize;

/** A rider's way along the near side, from left to right and up and down. It jumps back unseen. */
function gallop(index: number): { bone: BoneKeys; slot: SlotKeys } {
  const steps = 20;
  const at = (i: number) => (i / steps + index / RIDERS) % 1;
  const times = Array.from({ length: steps + 1 }, (_, i) => i);
  const time = (i: number) => (i / steps) * LAP;
  return {
    bone: {
      x: times.map((i) => [time(i), (at(i) * 2 - 1) * EDGE]),
      y: times.map((i) => [time(i), 24 * rideSize + Math.sin(i * 1.9) * 7 - Math.sin(at(i) * Math.PI) * 9]),
    },
    slot: { opacity: times.map((i) => [time(i), at(i) < 0.08 || at(i) > 0.9 ? 0 : 255]) },
  };
}

const riders = (look: number): SkeletonFile => {
  const names = Array.from({ length: RIDERS }, (_, i) => `rider-${i}`);
  const moves = names.map((name, i) => [name, gallop(i)] as const);
  return {
    bones: names.map((name) => ({ name, ...fine })),
    slots: names.map((name) => ({ name, bone: name, picture: 'rider' })),
    skins: {
      default: Object.fromEntries(
        names.map((name, i) => {
          const picture = i % 2 ? 'second-rider' : 'rider';
          return [name, { rider: { frame: `scene/${picture}-${look}` } }];
        }),
      ),
    },
    animations: {
      idle: {
        length: LAP,
        calm: true,
        bones: Object.fromEntries(moves.map(([name, { bone }]) => [name, bone])),
        slots: Object.fromEntries(moves.map(([name, { slot }]) => [name, slot])),
      },
    },
  };
};

/** `x` and `y` of each burst, and the second at which its rocket starts. */
const rockets = [
  [-420, 150, 0],
  [-180, 210, 0.5],
  [60, 160, 1],
  [300, 205, 1.5],
  [-300, 220, 2.1],
  [180, 190, 2.6],
  [440, 160, 3.1],
  [-40, 225, 3.6],
] as const;
/** Seconds of the whole fireworks. */
const SHOW = 5.4;

const fireworks: AnimationFile = {
  length: SHOW,
  bones: Object.fromEntries(
    rockets.map(([, , begins], i): [string, BoneKeys] => {
      const size: [number, number][] = [
        [0, 0.02],
        [begins + 0.4, 0.05],
        [begins + 0.9, 1],
        [begins + 1.7, 1.15],
      ];
      const y: [number, number][] = [
        [0, -190],
        [begins, -190],
        [begins + 0.4, 0],
        [begins + 1.7, -20],
      ];
      return [`rocket-${i}`, { scaleX: size, scaleY: size, y }];
    }),
  ),
  slots: Object.fromEntries(
    rockets.map(([, , begins], i): [string, SlotKeys] => [
      `rocket-${i}`,
      {
        opacity: [
          [0, 0],
          [begins, 0],
          [begins + 0.05, 255],
          [begins + 1.1, 255],
          [begins + 1.7, 0],
        ],
      },
    ]),
  ),
};

const sky: SkeletonFile = {
  bones: rockets.map(([x, y], i) => ({ name: `rocket-${i}`, x, y, ...fine })),
  slots: rockets.map((_, i) => ({
    name: `rocket-${i}`,
    bone: `rocket-${i}`,
    picture: 'burst',
    opacity: 0,
    blend: 'additive' as const,
    color: ['#ffd35c', '#ff9dba', '#8fe0ff', '#b8f08a'][i % 4]!,
  })),
  skins: {
    default: Object.fromEntries(rockets.map((_, i) => [`rocket-${i}`, { burst: { frame: 'scene/burst' } }])),
  },
  animations: { animation: fireworks },
};

export const skeletons: Record<string, SkeletonFile> = {
  'scene/fireworks': sky,
  ...Object.fromEntries(
    [1, 2, 3].flatMap((look) => [
      [`scene/turning-rim-${look}`, rim(look)],
      [`scene/turning-cabins-${look}`, cabins(look)],
      [`scene/riders-${look}`, riders(look)],
    ]),
  ),
};
