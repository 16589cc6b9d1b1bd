import type { AnimationFile, BoneKeys, Keys, SlotKeys } from '@quorvane/stage';
import type { Face } from './figure';
import { BREATH } from './idleMotions';
import { blinks } from './personal';
import { forward, sceneMotions } from './sceneMotions';
import { soft } from './soft';

/* Small angles are added to the resting pose, larger ones say how far a limb is raised: see `personal`. */

const breath = (length: number): Record<string, BoneKeys> => ({
  body: { scaleY: soft(length, 1, 1.018, 1) },
  head: { y: soft(length, 0, 2.4, 0), angle: soft(length, 0, 1.4, 0, -1.4, 0) },
  armLeft: { angle: soft(length, 0, -2.5, 0) },
  armRight: { angle: soft(length, 0, 2.5, 0) },
});

const resting: AnimationFile = { length: BREATH, calm: true, bones: breath(BREATH), slots: blinks(BREATH) };

const STROKES = 3;

/** Each stroke of the broom pushes a cloud of dust away, which grows and is gone before the next one. */
function dustBefore(length: number): { bone: BoneKeys; slot: SlotKeys } {
  const stroke = length / STROKES;
  const eachStroke = (...keys: [share: number, value: number][]): Keys =>
    Array.from({ length: STROKES }, (_, i) =>
      keys.map(([share, value]) => [(i + share) * stroke, value, 'sineOut'] as const),
    ).flat();
  const size = eachStroke([0, 0.6], [0.95, 1.7]);
  return {
    bone: { x: eachStroke([0, -14], [0.95, 36]), scaleX: size, scaleY: size },
    slot: { opacity: eachStroke([0, 0], [0.35, 230], [0.55, 200], [0.95, 0]) },
  };
}

function sweep(length: number, lean: number): AnimationFile {
  const dust = dustBefore(length);
  return {
    length,
    bones: {
      body: { angle: soft(length, lean, lean * 1.6, lean, lean * 1.6, lean, lean * 1.6, lean) },
      head: { angle: soft(length, -lean, -lean * 0.4, -lean) },
      armLeft: { angle: soft(length, 34, 52, 34, 52, 34, 52, 34) },
      armRight: { angle: soft(length, -36, -20, -36, -20, -36, -20, -36) },
      broom: {
        angle: soft(length, -16, 22, -16, 22, -16, 22, -16),
        x: soft(length, -10, 16, -10, 16, -10, 16, -10),
      },
      dust: dust.bone,
    },
    // The broom is only there while it is used.
    slots: { broom: { opacity: [[0, 255]] }, dust: dust.slot },
  };
}

/** The cleaning scenes draw Doravi at two and a half times her size while she trims, so this shrinks her. */
const trim = (length: number, lean: number): AnimationFile => ({
  length,
  bones: {
    ...Object.fromEntries(
      ['root', 'shade'].map((bone) => [bone, { scaleX: [[0, 0.4]], scaleY: [[0, 0.4]] }]),
    ),
    body: { angle: soft(length, lean, -lean, lean, -lean, lean) },
    armRight: { angle: soft(length, 96, 118, 92, 120, 94, 118, 96) },
    armLeft: { angle: soft(length, -96, -72, -98, -70, -96, -72, -96) },
    head: { angle: soft(length, -lean, lean, -lean) },
  },
  slots: { scissors: { opacity: [[0, 255]] } },
});

/** Seconds of `pace` and `carry`. */
const PACING = 5.2;
/** When the figure begins to step aside and, after a pause, back. It takes three steps each time. */
const walks = [0.2, 3] as const;
/** Seconds of a step. */
const STEP = 0.4;

/** Takes these two values between the steps, and is 0 while the figure stands. */
const striding = (forward: number, back: number): Keys =>
  walks.flatMap(
    (from): Keys => [
      [from, 0, 'sineIn'],
      [from + STEP, forward],
      [from + 2 * STEP, back, 'sineOut'],
      [from + 3 * STEP, 0],
    ],
  );
/** Bends the knee in the middle of these steps. Otherwise the foot would drag over the floor. */
const lifting = (...steps: number[]): Keys =>
  walks.flatMap((from) =>
    steps.flatMap(
      (step): Keys => [
        [from + step * STEP, 0, 'sineInOut'],
        [from + (step + 0.5) * STEP, -30, 'sineInOut'],
        [from + (step + 1) * STEP, 0],
      ],
    ),
  );
/** One value for the way out, and one for the way back. */
const turning = (out: number, back: number): Keys => [
  [0, out],
  [2.7, out],
  [2.85, back],
  [4.75, back],
  [4.9, out],
];
/** How far these steps reach. With any other way, the feet would slide. */
const WAY = 54;
const distance: Keys = walks.flatMap((from, i): Keys => {
  const at = (share: number) => WAY * (i ? 1 - share : share);
  return [
    [from, at(0), 'sineIn'],
    [from + STEP, at(0.25)],
    [from + 2 * STEP, at(0.75), 'sineOut'],
    [from + 3 * STEP, at(1)],
  ];
});

const pacing: Record<string, BoneKeys> = {
  shade: { x: distance },
  root: { x: distance, y: striding(-1.5, -1.5), scaleX: turning(1, -1) },
  legLeft: { angle: striding(12, -12) },
  legRight: { angle: striding(-12, 12) },
  shinLeft: { angle: lifting(0, 2) },
  shinRight: { angle: lifting(1) },
  shoeLeft: forward,
  shoeRight: forward,
};

/** The crate fades in and out while the arms move, instead of being there from one frame to the next. */
const whileCarrying = (value: number): Keys =>
  soft(PACING, [0, 0], [0.2, value], [PACING - 0.2, value], [PACING, 0]);

const swinging: Record<string, BoneKeys> = {
  armLeft: { angle: striding(-40, 24) },
  armRight: { angle: striding(28, -34) },
  foreLeft: { angle: striding(26, 44) },
  foreRight: { angle: striding(46, 20) },
};

const basic: Record<string, AnimationFile> = {
  idle: resting,
  /** For a finished room. `idleWorried` is for one before its first cleaning. */
  idleHappy: resting,
  idleWorried: resting,
  /** For cats and other animals. People have `restless` instead. */
  idleAction: {
    length: 2.8,
    bones: {
      head: { angle: soft(2.8, 0, 7, 7, -7, -7, 0) },
      body: { angle: soft(2.8, 0, -1.5, 0, 1.5, 0) },
    },
  },
  wave: {
    // Short: nobody says a word before everybody has waved.
    length: 0.9,
    bones: {
      armRight: { angle: soft(0.9, [0, 0], [0.2, 148], [0.35, 124], [0.5, 152], [0.9, 0]) },
      head: { angle: soft(0.9, 0, -5, -5, 0) },
      body: { angle: soft(0.9, 0, -2, -2, 0) },
    },
  },
  approve: {
    length: 1.3,
    bones: {
      root: { y: soft(1.3, [0, 0], [0.2, -4], [0.42, 26], [0.66, 0], [0.86, 12], [1.05, 0]) },
      armRight: { angle: soft(1.3, [0, 0], [0.4, 150], [0.9, 140], [1.3, 0]) },
      armLeft: { angle: soft(1.3, [0, 0], [0.4, -150], [0.9, -140], [1.3, 0]) },
      legRight: { angle: soft(1.3, [0.2, 0], [0.42, 18], [0.66, 0]) },
      shinLeft: { angle: soft(1.3, [0.2, 0], [0.42, -74], [0.66, 0]) },
      head: { angle: soft(1.3, 0, 5, -5, 0) },
    },
  },
  /** Points at what is still to be done. */
  point: {
    length: 2.8,
    bones: {
      armRight: { angle: soft(2.8, [0, 0], [0.35, 84], [1.2, 90], [2.3, 84], [2.8, 0]) },
      body: { angle: soft(2.8, [0, 0], [0.35, -3], [2.3, -3], [2.8, 0]) },
      head: { angle: soft(2.8, [0, 0], [0.35, -5], [1.4, 4], [2.3, -5], [2.8, 0]) },
    },
    slots: {
      handRight: {
        picture: [
          [0, 'fist'],
          [0.2, 'point'],
          [2.5, 'fist'],
        ],
      },
    },
  },
  pace: { length: PACING, bones: { ...pacing, ...swinging } },
  carry: {
    length: PACING,
    bones: {
      ...pacing,
      armRight: { angle: whileCarrying(34) },
      armLeft: { angle: whileCarrying(-34) },
      foreRight: { angle: whileCarrying(-66) },
      foreLeft: { angle: whileCarrying(66) },
    },
    slots: { crate: { opacity: whileCarrying(255) } },
  },
  surpriseStart: {
    length: 0.5,
    bones: {
      root: { y: soft(0.5, 0, 22, 0) },
      armRight: { angle: soft(0.5, 0, 58) },
      armLeft: { angle: soft(0.5, 0, -58) },
      head: { y: soft(0.5, 0, 6, 3) },
    },
  },
  surpriseIdle: {
    length: 1.6,
    bones: {
      armRight: { angle: soft(1.6, 58, 50, 58) },
      armLeft: { angle: soft(1.6, -58, -50, -58) },
      head: { y: soft(1.6, 3, 5, 3), angle: soft(1.6, 0, 3, 0, -3, 0) },
    },
  },
  surpriseEnd: {
    length: 0.5,
    bones: {
      armRight: { angle: soft(0.5, 58, 0) },
      armLeft: { angle: soft(0.5, -58, 0) },
      head: { y: soft(0.5, 3, 0) },
    },
  },
  /** While the player drags somebody; then comes `putDown`. */
  float: {
    length: 1.2,
    bones: {
      root: { y: soft(1.2, 34, 44, 34) },
      armRight: { angle: soft(1.2, 96, 112, 96) },
      armLeft: { angle: soft(1.2, -96, -112, -96) },
      legLeft: { angle: soft(1.2, -8, 10, -8) },
      legRight: { angle: soft(1.2, 8, -10, 8) },
    },
  },
  putDown: {
    length: 0.6,
    bones: {
      root: {
        y: soft(0.6, [0, 34], [0.18, 0]),
        scaleY: soft(0.6, [0, 1.03], [0.18, 0.92], [0.36, 1.03], [0.5, 1]),
      },
      armRight: { angle: soft(0.6, 90, 20, 0) },
      armLeft: { angle: soft(0.6, -90, -20, 0) },
    },
  },
  /** Reaches towards the other person, who is mirrored. */
  highFive: {
    length: 2.4,
    bones: {
      root: {
        y: soft(2.4, [0, 0], [0.9, -4], [1.2, 24], [1.5, 0]),
        x: soft(2.4, [0, 0], [1.2, 10], [1.6, 0]),
      },
      armRight: { angle: soft(2.4, [0, 0], [0.7, 60], [1.2, 142], [1.35, 136], [1.9, 0]) },
      head: {
        angle: soft(2.4, [0, 0], [1.2, -6], [1.9, 0]),
        y: soft(2.4, [0, 0], [1.9, 0], [2.05, 4], [2.2, 0], [2.3, 3], [2.4, 0]),
      },
    },
  },
  /** The horse's head is beside Doravi's. */
  petHorse: {
    length: 2.4,
    bones: {
      armRight: { angle: soft(2.4, [0, 0], [0.4, 104], [0.9, 84], [1.4, 106], [1.9, 86], [2.4, 0]) },
      head: { angle: soft(2.4, 0, -6, -4, -6, 0) },
      body: { angle: soft(2.4, 0, -3, -3, 0) },
    },
  },
  // The cleaning scenes ask for each of these names.
  trim: trim(2.4, 3),
  trim1: trim(2.4, 3),
  trim2: trim(2.8, -3),
  sweep1: sweep(2.8, 5),
  sweep2: sweep(2.4, -5),
  clean: {
    length: 2.8,
    bones: {
      body: { angle: soft(2.8, -4, 4, -4, 4, -4, 4, -4) },
      armRight: { angle: soft(2.8, 120, 150, 112, 150, 118, 148, 120) },
      head: { angle: soft(2.8, 4, -3, 4, -3, 4) },
    },
    slots: { sponge: { opacity: [[0, 255]] } },
  },
};

/** In the snow: the ball flies after a second. */
const winter: Record<string, AnimationFile> = {
  snowballThrow: {
    length: 1.8,
    bones: {
      root: { y: soft(1.8, [0, 0], [0.3, -5], [0.95, 14], [1.2, 0]) },
      body: { angle: soft(1.8, [0, 0], [0.4, -14], [0.8, 8], [1.1, -10], [1.5, 0]) },
      armRight: { angle: soft(1.8, [0, 0], [0.4, 40], [0.8, 176], [1.05, 70], [1.6, 0]) },
      armLeft: { angle: soft(1.8, [0, 0], [0.4, -20], [0.95, -60], [1.6, 0]) },
    },
  },
  snowballHit: {
    length: 1.9,
    bones: {
      root: { x: soft(1.9, [1.1, 0], [1.25, -14], [1.8, 0]) },
      body: { angle: soft(1.9, [1.1, 0], [1.25, 16], [1.5, -5], [1.8, 0]) },
      head: { angle: soft(1.9, [1.1, 0], [1.25, 16], [1.4, -10], [1.55, 8], [1.8, 0]) },
      armLeft: { angle: soft(1.9, [1.1, 0], [1.25, -80], [1.8, 0]) },
      armRight: { angle: soft(1.9, [1.1, 0], [1.25, 80], [1.8, 0]) },
    },
  },
  snowballDodge: {
    length: 1.9,
    bones: {
      root: { scaleY: soft(1.9, [0.8, 1], [1.05, 0.66], [1.45, 0.66], [1.75, 1]) },
      armLeft: { angle: soft(1.9, [0.8, 0], [1.05, -120], [1.45, -120], [1.8, 0]) },
      armRight: { angle: soft(1.9, [0.8, 0], [1.05, 120], [1.45, 120], [1.8, 0]) },
    },
  },
  laugh: {
    length: 1.8,
    bones: {
      root: { y: soft(1.8, 0, 7, 0, 7, 0, 7, 0, 7, 0) },
      head: { angle: soft(1.8, 0, 9, 5, 10, 5, 9, 0) },
      armRight: { angle: soft(1.8, 0, 34, 26, 34, 26, 34, 0) },
      armLeft: { angle: soft(1.8, 0, -34, -26, -34, -26, -34, 0) },
    },
  },
};

const dance = (length: number, sway: number, arms: readonly [number, number]): AnimationFile => ({
  length,
  bones: {
    root: {
      x: soft(length, 0, sway, 0, -sway, 0),
      y: soft(length, 0, 9, 0, 9, 0, 9, 0, 9, 0),
    },
    body: { angle: soft(length, 0, -sway / 2, 0, sway / 2, 0) },
    head: { angle: soft(length, 0, sway / 2, 0, -sway / 2, 0) },
    armRight: { angle: soft(length, ...arms, ...arms, arms[0]) },
    armLeft: { angle: soft(length, -arms[1], -arms[0], -arms[1], -arms[0], -arms[1]) },
  },
});

const dances: Record<string, AnimationFile> = {
  // The story of the garden party repeats this one every 1.3333 seconds.
  dance: dance(1.3333, 12, [60, 150]),
  dance1: dance(2, 10, [30, 110]),
  dance2: dance(2, 14, [150, 100]),
  dance3: dance(2, 6, [80, 160]),
  joy: basic['approve']!,
  // In the girl's room, the sound of this repeats every second.
  jump: {
    length: 1,
    bones: { root: { y: soft(1, [0, 0], [0.12, -6], [0.4, 40], [0.68, 0], [1, 0]) } },
  },
  lookAround: {
    length: 2.4,
    bones: { head: { angle: soft(2.4, 0, 12, 12, -12, -12, 0), x: soft(2.4, 0, 5, 5, -5, -5, 0) } },
  },
};

/** Trembles. The shares `from` and `to` say how far the arms are drawn in and the head is sunk. */
const shiver = (length: number, from: number, to: number): AnimationFile => ({
  length,
  bones: {
    root: {
      x: soft(length, ...Array.from({ length: 1 + 2 * Math.round(length * 7) }, (_, i) => (i % 2) * 2.4)),
    },
    armRight: { angle: soft(length, from * -64, to * -64) },
    armLeft: { angle: soft(length, from * 64, to * 64) },
    head: { y: soft(length, from * -5, to * -5) },
  },
});

/** People who are scared or panic move as if surprised. */
const frights = ['scare', 'panic'].flatMap((fright) =>
  ['Start', 'Idle', 'End'].map((part) => [`${fright}${part}`, basic[`surprise${part}`]!] as const),
);

/** Moves the right hand to the chin. At a share of 1 it is there. */
const atChin = (length: number, ...shares: number[]): Record<string, BoneKeys> => ({
  armRight: { angle: soft(length, ...shares.map((share) => share * 24)) },
  foreRight: { angle: soft(length, ...shares.map((share) => share * -150)) },
  head: { angle: soft(length, ...shares.map((share) => share * -6)) },
});

/** A mother with babies in both arms, or in tears with both hands in front of her eyes. */
const parents: Record<string, AnimationFile> = {
  idleBabies: {
    length: 3.2,
    bones: {
      body: { angle: soft(3.2, 0, 4, 0, -4, 0) },
      head: { angle: soft(3.2, -6, 6, -6), y: soft(3.2, -2, 0, -2) },
      armRight: { angle: soft(3.2, -48, -42, -48) },
      armLeft: { angle: soft(3.2, 48, 42, 48) },
    },
  },
  cry: {
    length: 1.8,
    bones: {
      root: { y: soft(1.8, 0, -3, 0, -3, 0, -3, 0) },
      head: { y: soft(1.8, -5, -8, -5, -8, -5), angle: soft(1.8, -3, 3, -3) },
      armRight: { angle: soft(1.8, 130, 126, 130) },
      armLeft: { angle: soft(1.8, -130, -126, -130) },
      foreRight: { angle: [[0, 95]] },
      foreLeft: { angle: [[0, -95]] },
    },
    slots: { lids: { opacity: [[0, 255]] } },
  },
};

/** All motions of people, by the names that the rooms and their stories ask for. */
export const motions: Record<string, AnimationFile> = {
  ...basic,
  ...Object.fromEntries(frights),
  ...winter,
  ...dances,
  ...parents,
  ...sceneMotions,
  freezingStart: shiver(0.6, 0, 1),
  freezingIdle: shiver(1.2, 1, 1),
  freezingEnd: shiver(0.6, 1, 0),
  thinkStart: { length: 0.4, bones: atChin(0.4, 0, 1) },
  // The stories ask for both names.
  think: { length: 2.2, bones: atChin(2.2, 1, 1.04, 1) },
  thinkIdle: { length: 2.2, bones: atChin(2.2, 1, 1.04, 1) },
  thinkEnd: { length: 0.4, bones: atChin(0.4, 1, 0) },
};

const faces: Readonly<Record<Face, string>> = {
  happy:
    'idleHappy wave approve joy jump highFive petHorse dance dance1 dance2 dance3 laugh idleAction2 bellNew ' +
    'snowballThrow halloweenUnique holdHandsIdle holdHandsLamp consoleAction picture proposalIdle',
  worried: 'idleWorried sad cry snowballHit freezingStart freezingIdle freezingEnd',
  surprised:
    'surpriseStart surpriseIdle scareStart scareIdle panicStart panicIdle float bellOld snowballDodge',
};

/** Returns the face that goes with a motion. Without one the person looks as usual. */
export const faceIn = (motion: string): Face | undefined =>
  (Object.keys(faces) as Face[]).find((face) => faces[face].split(' ').includes(motion));

const snowballs = 'snowballThrow snowballHit snowballDodge laugh';

/** Motions that only these people do, in scenes of their own. Everybody knows all others. */
const roles: Readonly<Record<string, string>> = {
  Doravi:
    `${snowballs} carry highFive petHorse trim trim1 trim2 freezingStart freezingIdle freezingEnd scareStart scareIdle ` +
    'scareEnd camelStart camelIdle camelEnd bellOld bellNew picture cut idleSitPose2 halloweenUnique ' +
    'walkDownStart walkDownIdle walkDownEnd',
  Rirov:
    `${snowballs} carry highFive sweep1 sweep2 panicStart panicIdle panicEnd think thinkStart thinkIdle thinkEnd ` +
    'drink consoleAction sitIdle1 halloweenUnique',
  Rudur: snowballs,
  Diego: 'loudspeakerStart loudspeakerIdle loudspeakerEnd',
  Kiana:
    'holdHandsIdle holdHandsLamp proposalStart proposalIdle proposalEnd idleBabies cry maskIdle maskTakeoff',
  Surfer: 'holdHandsIdle holdHandsLamp proposalStart proposalIdle proposalEnd idleSit',
  Eve: 'idleAction2 sad',
  Tom: 'paint',
  Margo: 'cuttingFruits',
  Annette: 'mixingDough',
};
const ownMotions = new Map(Object.entries(roles).map(([name, role]) => [name, new Set(role.split(' '))]));
const special = new Set([...ownMotions.values()].flatMap((role) => [...role]));

export const knowsMotion = (name: string, motion: string): boolean =>
  !special.has(motion) || ownMotions.get(name)?.has(motion) === true;
