import type { AnimationFile, BoneKeys, Keys, SlotKeys } from '@quorvane/stage';
import type { CastName } from './cast';
import type { Dweller } from './figure';
import type { Limb } from './outfits';
import { soft } from './soft';

/** Seconds of a breath. By its end, the small movements below are back in the resting pose. */
export const BREATH = 2.6;
/**
 * Longer than a breath, as `CharacterMotion` stops a movement at the end of the breath. If the movement ended
 * by itself, all who wait for the end of a breath would be called then, too.
 */
const LENGTH = BREATH + 0.2;

/** A small movement of somebody at rest. */
interface Stir {
  bones: Record<string, BoneKeys>;
  slots?: Record<string, SlotKeys>;
}

const moving = (...values: number[]): Keys => soft(BREATH, ...values);
/** Goes to `value`, stays for a while, and comes back. `others` are reached one after the other meanwhile. */
const held = (value: number, ...others: number[]): Keys =>
  soft(
    BREATH,
    [0, 0],
    [0.5, value],
    ...others.map((other, i) => [0.5 + (1.5 * (i + 1)) / (others.length + 1), other] as const),
    [2, value],
    [BREATH, 0],
  );

const simple = {
  looksRound: { head: { angle: held(9, 9, -9), x: held(-3, -3, 3) }, body: { angle: held(1, 1, -1) } },
  looksUp: { head: { angle: held(-9), y: held(4) }, body: { angle: held(-2) } },
  looksDown: { head: { angle: held(8), y: held(-5, -3) }, body: { angle: held(-3) } },
  shiftsWeight: { hips: { x: held(6) }, body: { angle: held(5) }, head: { angle: held(-7) } },
  sways: { body: { angle: moving(0, 4, 0, -4, 0) }, head: { angle: moving(0, -6, 0, 6, 0) } },
  nods: { head: { y: moving(0, -4, 0, -4, 0, -4, 0), angle: moving(0, 4, -2, 4, -2, 4, 0) } },
  sighs: {
    body: { scaleY: soft(BREATH, [0, 1], [0.8, 1.025], [1.5, 0.98], [BREATH, 1]) },
    head: { y: soft(BREATH, [0, 0], [0.8, 2], [1.5, -4], [BREATH, 0]) },
  },
  hops: { root: { y: soft(BREATH, [0.5, 0], [0.7, 12], [0.9, 0], [1.2, 0], [1.4, 12], [1.6, 0]) } },
  standsTall: { body: { scaleY: soft(BREATH, [0, 1], [0.7, 1.035], [1.8, 1.035], [BREATH, 1]) } },
  turnsThing: { thing: { angle: moving(0, -16, 12, -12, 0) }, head: { angle: held(-6) } },
} satisfies Record<string, Stir['bones']>;

/** Angles of the free arm. */
const poses = {
  chin: [24, -150, 10],
  head: [106, 112, 0],
  hanging: [9, -8, 0],
  hip: [50, -112, 20],
  heart: [12, -116, 0],
} satisfies Record<string, Limb>;

type Doing = keyof typeof simple | keyof typeof poses;

const habits: Readonly<Record<CastName, readonly Doing[]>> = {
  Doravi: ['looksRound', 'hanging', 'turnsThing'],
  Rirov: ['nods', 'head', 'shiftsWeight'],
  Ravadu: ['looksUp', 'heart', 'sways'],
  Amber: ['head', 'shiftsWeight', 'looksRound'],
  Rudur: ['looksUp', 'hanging', 'nods'],
  Annette: ['hanging', 'nods', 'chin'],
  Tom: ['chin', 'looksUp', 'sighs'],
  Eve: ['hops', 'looksDown', 'looksRound'],
  Sheikh: ['standsTall', 'nods', 'looksRound'],
  Karima: ['sways', 'heart', 'looksUp'],
  William: ['hanging', 'standsTall', 'looksRound'],
  Surfer: ['nods', 'sways', 'hanging'],
  Kiana: ['looksUp', 'sways', 'nods'],
  Hakim: ['shiftsWeight', 'sighs', 'looksRound'],
  Cheng: ['looksDown', 'looksRound', 'sighs'],
  Grannie: ['looksDown', 'turnsThing', 'hanging'],
  Henry: ['standsTall', 'looksUp', 'shiftsWeight'],
  Cavalier: ['standsTall', 'hanging', 'looksRound'],
  Diego: ['hanging', 'standsTall', 'turnsThing'],
  Margo: ['looksRound', 'turnsThing', 'sighs'],
  Vincent: ['looksDown', 'shiftsWeight', 'nods'],
  Emily: ['looksRound', 'looksDown', 'nods'],
  Joan: ['looksDown', 'turnsThing', 'looksRound'],
  Lotty: ['hops', 'hip', 'sways'],
};

const isPose = (doing: Doing): doing is keyof typeof poses => doing in poses;

/** Moves the left arm, or the right one if the left one holds a thing. Throws if that arm isn't free. */
function withFreeArm({ outfit }: Dweller, pose: Limb): Stir {
  const { thing, load, isLeftHanded, stance } = outfit;
  const free = thing && isLeftHanded ? 1 : 0;
  if (load || stance.behind?.[free]) throw new Error('This person has no free hand for the movement');
  const [side, sign] = free ? (['Right', 1] as const) : (['Left', -1] as const);
  const [upper, lower, turn] = pose.map((angle, i) => ({
    angle: held(sign * (angle - stance.arms[free][i]!)),
  }));
  const bones = { [`arm${side}`]: upper!, [`fore${side}`]: lower!, [`hand${side}`]: turn! };
  if (stance.hands[free] !== 'hidden') return { bones };
  const outOfPocket: Keys = [
    [0, 0],
    [0.12, 255],
    [BREATH - 0.24, 255],
    [BREATH - 0.12, 0],
  ];
  return { bones, slots: { [`hand${side}`]: { opacity: outOfPocket } } };
}

/** What a person does now and then at rest, in his own way: `stir1` and so on, added to his breathing. */
export function idleMotions(name: string, dweller: Dweller): Record<string, AnimationFile> {
  const doings = habits[name as CastName] ?? ['sways', 'nods'];
  return Object.fromEntries(
    doings.map((doing, i) => {
      const stir: Stir = isPose(doing) ? withFreeArm(dweller, poses[doing]) : { bones: simple[doing] };
      return [`stir${i + 1}`, { length: LENGTH, calm: true, ...stir }];
    }),
  );
}
