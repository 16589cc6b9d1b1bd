import type { BoneKeys, EasingName, SkeletonFile, SlotKeys } from '@quorvane/stage';

type Point = readonly [x: number, y: number];

/** One picture that appears, moves, changes its size and is gone again. */
export interface Spark {
  /** Path below `ui/`. */
  picture: string;
  from?: Point;
  to?: Point;
  /** Scale at the start, at its largest, at the end. */
  size: readonly [start: number, peak: number, end: number];
  /** When it is largest, as a share of its time. */
  peakAt?: number;
  /** Seconds until it appears. */
  start?: number;
  /** Seconds for which it is seen. */
  time: number;
  /** Degrees by which it turns in this time. */
  turn?: number;
  /** Its highest opacity, up to 255. */
  opacity?: number;
  /** Brightens what is below it instead of covering it. */
  light?: boolean;
  /** How its movement speeds up or slows down. */
  easing?: EasingName;
}

/**
 * Returns sparks that fly in all directions, up to `distance` away, the first of them at an angle of `lead`
 * degrees. A spark with `from` and `to` of its own keeps them.
 */
export const ring = (amount: number, distance: number, spark: (i: number) => Spark, lead = 0): Spark[] =>
  Array.from({ length: amount }, (_, i) => {
    const angle = ((lead + (i * 360) / amount) * Math.PI) / 180;
    const at = (radius: number): Point => [
      Math.round(Math.cos(angle) * radius),
      Math.round(Math.sin(angle) * radius),
    ];
    return { from: at(distance * 0.2), to: at(distance), ...spark(i) };
  });

function boneKeys({
  from = [0, 0],
  to = from,
  size,
  peakAt = 0.35,
  start = 0,
  time,
  turn,
  easing,
}: Spark): BoneKeys {
  const end = start + time;
  const middle = start + time * peakAt;
  const scale = [
    [start, size[0], 'sineOut'],
    [middle, size[1], 'sineInOut'],
    [end, size[2]],
  ] as const;
  const keysFor = (axis: 0 | 1) =>
    [
      [start, from[axis], easing ?? 'cubicOut'],
      [end, to[axis]],
    ] as const;
  const angle = turn
    ? ([
        [start, 0, 'sineOut'],
        [end, turn],
      ] as const)
    : undefined;
  return { x: keysFor(0), y: keysFor(1), scaleX: scale, scaleY: scale, ...(angle && { angle }) };
}

function slotKeys({ start = 0, time, peakAt = 0.35, opacity = 255 }: Spark): SlotKeys {
  const end = start + time;
  return {
    opacity: [
      [start, 0],
      [start + time * Math.min(0.12, peakAt), opacity],
      [start + time * 0.6, opacity, 'sineIn'],
      [end, 0],
    ],
  };
}

/** Returns a skeleton whose animations consist only of sparks. None of them leaves anything behind. */
export function effect(animations: Readonly<Record<string, readonly Spark[]>>): SkeletonFile {
  const sparks = Object.entries(animations).flatMap(([animation, list]) =>
    list.map((spark, i) => ({ ...spark, animation, name: `${animation}-${i}` })),
  );
  const length = (list: readonly Spark[]) => Math.max(...list.map(({ start = 0, time }) => start + time));
  return {
    bones: sparks.map(({ name }) => ({ name })),
    slots: sparks.map(({ name, picture, light }) => ({
      name,
      bone: name,
      picture: `ui/${picture}`,
      opacity: 0,
      ...(light && { blend: 'additive' as const }),
    })),
    skins: {
      default: Object.fromEntries(sparks.map(({ name, picture }) => [name, { [`ui/${picture}`]: {} }])),
    },
    animations: Object.fromEntries(
      Object.entries(animations).map(([animation, list]) => {
        const named = list.map((spark, i) => [`${animation}-${i}`, spark] as const);
        return [
          animation,
          {
            length: length(list),
            bones: Object.fromEntries(named.map(([name, spark]) => [name, boneKeys(spark)])),
            slots: Object.fromEntries(named.map(([name, spark]) => [name, slotKeys(spark)])),
          },
        ];
      }),
    ),
  };
}
