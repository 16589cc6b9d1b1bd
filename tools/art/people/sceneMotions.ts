import type { AnimationFile, BoneKeys, Keys } from '@quorvane/stage';
import type { Belonging } from './belongings';
import { soft } from './soft';

type Bones = Record<string, BoneKeys>;

/** A shoe that points forward and lies flat, however it rests. An angle of 0 would keep its tilt. */
export const forward: BoneKeys = { scaleX: [[0, 1]], angle: [[0, 1]] };

/** The easel stands a step away from the painter. */
const toEasel: BoneKeys = { x: soft(3, [0, 0], [0.4, 75], [2.6, 75], [3, 0]) };
/** A value in the middle of the step there and of the one back. */
const inStep = (value: number): Keys =>
  [0, 2.6].flatMap(
    (from): Keys => [
      [from, 0, 'sineIn'],
      [from + 0.2, value, 'sineOut'],
      [from + 0.4, 0],
    ],
  );

const motion = (length: number, bones: Bones, inHand?: Belonging): AnimationFile => ({
  length,
  bones,
  ...(inHand && { slots: { [inHand]: { opacity: [[0, 255]] } } }),
});

/** Returns the way into a pose, the pose itself and the way out, from what arms and head do in it. */
function pose(name: string, { arms, head = 0, down = 0, inHand }: Pose): Record<string, AnimationFile> {
  const [right, left] = arms;
  const moveBones = (from: number, to: number): Bones => ({
    root: { y: soft(0.5, from * -down, to * -down) },
    armRight: { angle: soft(0.5, from * right, to * right) },
    armLeft: { angle: soft(0.5, from * left, to * left) },
    head: { angle: soft(0.5, from * head, to * head) },
  });
  const held: Bones = {
    root: { y: soft(2, -down, -down - 3, -down) },
    armRight: { angle: soft(2, right, right + 6, right) },
    armLeft: { angle: soft(2, left, left - 6, left) },
    head: { angle: soft(2, head, head + 5, head) },
  };
  return {
    [`${name}Start`]: motion(0.5, moveBones(0, 1), inHand),
    [`${name}Idle`]: motion(2, held, inHand),
    [`${name}End`]: motion(0.5, moveBones(1, 0), inHand),
  };
}

interface Pose {
  /** Angles of the arms. Outwards is positive for the right one and negative for the left one. */
  arms: readonly [right: number, left: number];
  head?: number;
  /** How far the figure sinks. */
  down?: number;
  inHand?: Belonging;
}

/** The figure sits at a fire. The knees point forward, so the legs look half as long. */
const sitting = (length: number, arms: Bones): AnimationFile =>
  motion(length, {
    root: { y: [[0, -32]] },
    legRight: { scaleY: [[0, 0.54]], angle: [[0, 16]] },
    legLeft: { scaleY: [[0, 0.54]], angle: [[0, -16]] },
    drapes: { scaleY: [[0, 0.54]] },
    head: { angle: soft(length, 0, 5, 0, -4, 0), y: soft(length, 0, 2, 0) },
    ...arms,
  });

/** For two people who face each other. */
const handInHand: Bones = {
  armRight: { angle: soft(2.6, 66, 70, 66) },
  armLeft: { angle: soft(2.6, 54, 58, 54) },
  head: { angle: soft(2.6, -3, 4, -3) },
  body: { angle: soft(2.6, 0, -1.5, 0) },
};

/** Seconds of two steps down some stairs. During `walkDownIdle`, the story moves the figure. */
const DOWN = 0.7;
/** Legs and arms by how far the left leg is in front. */
const stride = (inFront: Keys): Bones => {
  const behind: Keys = inFront.map(([time, angle, curve]) => [time, -angle, curve]);
  return {
    legLeft: { angle: inFront },
    legRight: { angle: behind },
    armLeft: { angle: behind },
    armRight: { angle: inFront },
    shoeLeft: forward,
    shoeRight: forward,
  };
};
/** Bends the knee of the leg that steps forward. */
const lifting = (from: number): BoneKeys => ({
  angle: soft(DOWN, [from, 0], [from + DOWN / 4, -28], [from + DOWN / 2, 0]),
});

/** Motions for a single room each. `motions.ts` says what their angles mean. */
export const sceneMotions: Record<string, AnimationFile> = {
  /** The rope gives way after half a second. */
  bellOld: motion(1.1, {
    armRight: { angle: soft(1.1, [0, 0], [0.25, 138], [0.5, 92], [0.7, 58], [1.1, 58]) },
    armLeft: { angle: soft(1.1, [0.45, 0], [0.7, -58], [1.1, -58]) },
    body: { angle: soft(1.1, [0, 0], [0.25, -4], [0.5, 7], [0.8, 0]) },
    root: { y: soft(1.1, [0.5, 0], [0.7, 20], [0.9, 0]) },
  }),
  bellNew: motion(2.6, {
    armRight: { angle: soft(2.6, 0, 138, 96, 138, 96, 138, 0) },
    body: { angle: soft(2.6, 0, -4, 6, -4, 6, -4, 0) },
    head: { angle: soft(2.6, 0, -8, -2, -8, -2, -8, 0) },
  }),
  holdHandsIdle: motion(2.6, handInHand),
  /** The bride and the groom raise a lamp. */
  holdHandsLamp: motion(2.6, {
    ...handInHand,
    armRight: { angle: soft(2.6, [0, 66], [0.8, 128], [1.9, 128], [2.6, 66]) },
    armLeft: { angle: soft(2.6, [0, 54], [0.8, 112], [1.9, 112], [2.6, 54]) },
    head: { angle: soft(2.6, [0, -3], [0.8, 10], [1.9, 10], [2.6, -3]) },
  }),
  ...pose('loudspeaker', { arms: [112, 0], head: 5, inHand: 'loudspeaker' }),
  ...pose('camel', { arms: [92, 0], head: -5 }),
  ...pose('proposal', { arms: [74, 50], head: 4, down: 6 }),
  cut: motion(
    1.8,
    {
      armRight: { angle: soft(1.8, [0, 0], [0.5, 84], [0.8, 76], [1, 86], [1.2, 76], [1.8, 0]) },
      body: { angle: soft(1.8, [0, 0], [0.5, -5], [1.2, -5], [1.8, 0]) },
    },
    'scissors',
  ),
  /** Doravi holds a painting that she has been given, and looks at it. */
  picture: motion(
    2.8,
    {
      armRight: { angle: soft(2.8, -34, -30, -34) },
      armLeft: { angle: soft(2.8, 34, 30, 34) },
      head: { angle: soft(2.8, -6, 6, -6), y: soft(2.8, -3, 0, -3) },
    },
    'gift',
  ),
  paint: motion(
    3,
    {
      root: { ...toEasel, y: inStep(-11) },
      shade: toEasel,
      legRight: { angle: inStep(34) },
      legLeft: { angle: inStep(-34) },
      armRight: { angle: soft(3, [0, 0], [0.4, 108], 84, 112, 80, 110, 90, [2.6, 100], [3, 0]) },
      body: { angle: soft(3, 0, -3, 3, -3, 3, -3, 0) },
      head: { angle: soft(3, 0, 6, -5, 6, -5, 0) },
    },
    'brush',
  ),
  maskIdle: motion(
    3.2,
    {
      root: { x: soft(3.2, 0, 6, 0, -6, 0), y: soft(3.2, 0, 5, 0, 5, 0) },
      armRight: { angle: soft(3.2, 96, 126, 96) },
      armLeft: { angle: soft(3.2, -126, -96, -126) },
      head: { angle: soft(3.2, 0, 8, 0, -8, 0) },
    },
    'mask',
  ),
  maskTakeoff: {
    length: 1.4,
    bones: {
      armRight: { angle: soft(1.4, [0, 96], [0.4, 150], [0.9, 60], [1.4, 0]) },
      armLeft: { angle: soft(1.4, [0, -126], [0.4, -150], [0.9, -20], [1.4, 0]) },
      mask: { y: soft(1.4, [0.4, 0], [0.9, -120]), angle: soft(1.4, [0.4, 0], [0.9, 24]) },
    },
    slots: {
      mask: {
        opacity: [
          [0, 255],
          [0.8, 255],
          [1.1, 0],
        ],
      },
    },
  },
  /** Eve jumps for joy. */
  idleAction2: motion(2, {
    root: { y: soft(2, 0, 16, 0, 16, 0) },
    armRight: { angle: soft(2, 0, 120, 90, 120, 0) },
    armLeft: { angle: soft(2, 0, -120, -90, -120, 0) },
    head: { angle: soft(2, 0, 7, -7, 0) },
  }),
  idleSitPose2: sitting(3.4, {
    armRight: { angle: soft(3.4, -30, -26, -30) },
    armLeft: { angle: soft(3.4, 30, 26, 30) },
  }),
  sitIdle1: sitting(3, {
    armRight: { angle: soft(3, 58, 46, 62, 58) },
    armLeft: { angle: soft(3, 26, 22, 26) },
  }),
  idleSit: sitting(3.8, {
    armRight: { angle: soft(3.8, 24, 28, 24) },
    armLeft: { angle: soft(3.8, -24, -28, -24) },
  }),
  /** Robin plays the music at a DJ's desk. */
  consoleAction: motion(2.4, {
    armRight: { angle: soft(2.4, 0, 52, 30, 56, 30, 52, 0) },
    armLeft: { angle: soft(2.4, 0, -30, -52, -30, -56, -30, 0) },
    head: { angle: soft(2.4, 0, 8, -4, 8, -4, 8, 0) },
    root: { y: soft(2.4, 0, 5, 0, 5, 0, 5, 0) },
  }),
  drink: motion(
    2.6,
    {
      armRight: { angle: soft(2.6, [0, 0], [0.6, 106], [1.8, 110], [2.4, 0]) },
      foreRight: { angle: soft(2.6, [0, 0], [0.6, 110], [1.8, 110], [2.4, 0]) },
      cup: { angle: soft(2.6, [0, 230], [0.6, 0], [1.8, 10], [2.4, 230]) },
      head: { angle: soft(2.6, [0, 0], [0.7, 8], [1.8, 10], [2.2, 0]) },
    },
    'cup',
  ),
  sad: motion(2.8, {
    head: { angle: soft(2.8, -9, -12, -9), y: soft(2.8, -8, -10, -8) },
    body: { scaleY: soft(2.8, 0.97, 0.95, 0.97) },
    armRight: { angle: soft(2.8, -8, -10, -8) },
    armLeft: { angle: soft(2.8, 8, 10, 8) },
  }),
  walkDownStart: motion(DOWN, stride(soft(DOWN, [0.4, 0], [DOWN, 12]))),
  walkDownIdle: motion(DOWN, {
    ...stride([
      [0, 12],
      [DOWN / 2, -12],
      [DOWN, 12],
    ]),
    root: { y: soft(DOWN, 0, 7, 0, 7, 0) },
    shinRight: lifting(0),
    shinLeft: lifting(DOWN / 2),
  }),
  walkDownEnd: motion(0.4, stride(soft(0.4, 5, 0))),
  cuttingFruits: motion(3, {
    armRight: { angle: soft(3, 0, -20, -44, -20, -44, -20, -44, -20, 0) },
    armLeft: { angle: soft(3, [0, 0], [0.4, 40], [2.6, 40], [3, 0]) },
    head: { angle: soft(3, [0, 0], [0.4, -7], [2.6, -7], [3, 0]) },
  }),
  mixingDough: motion(3, {
    armRight: { angle: soft(3, 0, -46, -24, -46, -24, -46, -24, 0) },
    armLeft: { angle: soft(3, 0, 24, 46, 24, 46, 24, 46, 0) },
    body: { angle: soft(3, 0, 3, -3, 3, -3, 3, -3, 0) },
  }),
  /** Jumps up with raised arms, as somebody does who gets a fright. */
  halloweenUnique: motion(2, {
    root: { y: soft(2, [0, 0], [0.3, -8], [0.6, 30], [0.9, 0]) },
    armRight: { angle: soft(2, [0, 0], [0.6, 150], [0.9, 138], [1.2, 150], [1.6, 138], [2, 0]) },
    armLeft: { angle: soft(2, [0, 0], [0.6, -150], [0.9, -138], [1.2, -150], [1.6, -138], [2, 0]) },
    head: { angle: soft(2, 0, 9, -9, 9, 0) },
  }),
};
