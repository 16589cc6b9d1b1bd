import type { AnimationFile, BoneKeys, Keys, SlotKeys } from '@quorvane/stage';
import type { Dweller, Face } from './figure';
import { bonesOf } from './rig';
import { soft } from './soft';

/*
 * Motions are written once for everybody. 0 is a person's resting pose, and small angles move him out of it.
 * Larger ones say how far an arm or a leg is raised, the same for all. Elbow, knee and shoe follow unless a
 * motion moves them itself.
 */
const SMALL_ANGLE = 14;

type Limb = 'arm' | 'leg';

/** The joints below shoulder and hip, and their angles when the limb is raised this far outwards. */
const followers = {
  arm: { fore: (raised: number) => (raised < 0 ? raised * 0.8 - 62 : raised * 0.2), hand: () => 0 },
  leg: { shin: () => 0, shoe: (raised: number) => -raised },
} as const satisfies Record<Limb, Record<string, (raised: number) => number>>;

/**
 * Returns the angle of the shoulder or the hip. For an arm in front of the body, the elbow does most of the
 * work; for one that is raised high, it does a part.
 */
function lifted(limb: Limb, raised: number): number {
  if (limb === 'leg' || (raised > 0 && raised < 100)) return raised;
  return raised < 0 ? 22 : 100 + (raised - 100) * 0.45;
}

const sides = { Left: -1, Right: 1 } as const;
type Side = keyof typeof sides;

interface Joint {
  angle: number;
  scaleX: number;
}
/** The joints of somebody's resting pose. */
type Rest = ReadonlyMap<string, Joint>;

/**
 * Returns the keys of a whole arm or leg, as far as they follow from those of its upper joint. `stride` is
 * the share of the angles that the clothes allow.
 */
function limbMotion(
  limb: Limb,
  side: Side,
  bones: Readonly<Record<string, BoneKeys>>,
  rest: Rest,
  stride: number,
): Record<string, BoneKeys> {
  const joint = `${limb}${side}`;
  const movesElbow = Boolean(bones[`fore${side}`]);
  const sign = sides[side];
  const { angle: keys, ...others } = bones[joint]!;
  const moved: Record<string, BoneKeys> = { [joint]: others };
  if (!keys) return moved;
  const turned = (bone: string, toTurn: (raised: number) => number): Keys =>
    keys.map(([time, angle, curve]) => {
      const isRest = Math.abs(angle) <= SMALL_ANGLE;
      const small = bone === joint ? angle : 0;
      return [time, isRest ? small : sign * toTurn(sign * angle * stride) - rest.get(bone)!.angle, curve];
    });
  moved[joint] = {
    ...others,
    angle: turned(joint, (raised) => (movesElbow ? raised : lifted(limb, raised))),
  };
  for (const [part, follow] of Object.entries(followers[limb]))
    moved[`${part}${side}`] = { angle: turned(`${part}${side}`, follow) };
  return moved;
}

/** Elbows, hands, knees and shoes that a motion moves itself also turn equally far for everybody. */
const turnedBy = (keys: BoneKeys, { angle: rest, scaleX }: Joint, share: number): BoneKeys => ({
  ...keys,
  ...(keys.angle && {
    angle: keys.angle.map(
      ([time, angle, curve]) => [time, angle === 0 ? 0 : angle * share - rest, curve] as const,
    ),
  }),
  ...(keys.scaleX && {
    scaleX: keys.scaleX.map(([time, scale, curve]) => [time, scale * scaleX, curve] as const),
  }),
});

/** Long clothes allow only short steps. */
const isLongSkirted = ({ outfit: { skirt, coat } }: Dweller) =>
  Math.max(skirt?.length ?? 0, coat?.length ?? 0) > 1.3;

const rounded = (value: number, parts: number) => Math.round(value * parts) / parts;

const isScale = (field: string) => field.startsWith('scale');

/** Reduces keys that never change to the first one, or to nothing if they only repeat the resting pose. */
function brief(field: string, line: Keys): Keys | null {
  const short: Keys = line.map(([time, value, curve]) => {
    const [at, turned] = [rounded(time, 1000), rounded(value, isScale(field) ? 1000 : 10)];
    return curve ? [at, turned, curve] : [at, turned];
  });
  const first = short[0]?.[1];
  if (short.some(([, value]) => value !== first)) return short;
  return first === undefined || first === Number(isScale(field)) ? null : [[0, first]];
}

/** Leaves out what changes nothing, as the file is loaded before anybody appears. */
const briefly = (bones: Readonly<Record<string, BoneKeys>>): Record<string, BoneKeys> =>
  Object.fromEntries(
    Object.entries(bones)
      .map(([bone, keys]) => {
        const lines = Object.entries(keys).map(([field, line]) => [field, brief(field, line)] as const);
        return [bone, Object.fromEntries(lines.filter(([, line]) => line))] as const;
      })
      .filter(([, keys]) => Object.keys(keys).length > 0),
  );

/** Adapts a motion to a person. Things in his hands disappear while the hands are needed. */
export function personal(
  { length, calm, bones = {}, slots = {}, ...more }: AnimationFile,
  dweller: Dweller,
  face?: Face,
): AnimationFile {
  const own = bonesOf(dweller);
  const stride = isLongSkirted(dweller) ? 0.4 : 1;
  const rest = new Map(own.map(({ name, angle = 0, scaleX = 1 }) => [name, { angle, scaleX }]));
  const moved: Record<string, BoneKeys> = {};
  const raised = new Set<string>();
  for (const [bone, keys] of Object.entries(bones)) {
    const limb = /^(arm|leg)(Left|Right)$/.exec(bone);
    if (!limb) continue;
    const [, part, side] = limb as unknown as [string, Limb, Side];
    Object.assign(moved, limbMotion(part, side, bones, rest, part === 'leg' ? stride : 1));
    if (part === 'arm' && keys.angle?.some(([, angle]) => Math.abs(angle) > SMALL_ANGLE)) raised.add(side);
  }
  for (const [bone, keys] of Object.entries(bones)) {
    if (/^(arm|leg)/.test(bone)) continue;
    const isJoint = /^(fore|hand|shin|shoe)/.test(bone);
    moved[bone] = isJoint
      ? { ...moved[bone], ...turnedBy(keys, rest.get(bone)!, bone.startsWith('shin') ? stride : 1) }
      : keys;
  }
  const shown: Record<string, SlotKeys> = { ...slots };
  const hidden: SlotKeys = { opacity: [[0, 0]] };
  const { thing, load, isLeftHanded, stance } = dweller.outfit;
  if (thing && raised.has(isLeftHanded ? 'Left' : 'Right')) shown['thing'] = hidden;
  if (load && raised.size > 0) shown['load'] = hidden;
  for (const [i, side] of (['Left', 'Right'] as const).entries())
    if (raised.has(side) && stance.hands[i] === 'hidden')
      shown[`hand${side}`] = { ...shown[`hand${side}`], opacity: [[0, 255]] };
  if (face) shown['face'] = { picture: [[0, face]] };
  return { length, ...(calm && { calm }), bones: briefly(moved), slots: shown, ...more };
}

/**
 * The lids close once each time that the motion plays. They don't fade, as half transparent ones would turn
 * the eyes grey.
 */
export const blinks = (length: number): Record<string, SlotKeys> => ({
  lids: {
    opacity: [
      [0, 0],
      [length - 0.3, 0],
      [length - 0.3, 255],
      [length - 0.15, 255],
      [length - 0.15, 0],
    ],
  },
});

/**
 * Two more ways to rest: the weight on the other leg, with the thing in the right hand lowered, then the left
 * hand at the chin.
 */
export function restless({ outfit }: Dweller): AnimationFile {
  const { thing, load, isLeftHanded, stance } = outfit;
  const { arms, behind = [false, false], hands } = stance;
  const length = 6.4;
  const turns = (first: number, second: number): BoneKeys => ({
    angle: soft(length, [0, 0], [0.5, first], [2.5, first], [3.1, second], [5.8, second], [length, 0]),
  });
  const bones: Record<string, BoneKeys> = {
    body: turns(5, -3),
    head: turns(-10, 7),
    legRight: turns(4, 0),
    shinRight: turns(-12, 0),
  };
  const slots = blinks(length);
  // People who lean on a tall brush, hug something or hold it in the left hand keep both arms still.
  const hasFreeArms = thing !== 'tallBrush' && !load && !isLeftHanded;
  if (hasFreeArms && thing && !behind[1]) {
    bones['armRight'] = turns(-14, 0);
    bones['foreRight'] = turns(-24, 0);
    bones['thing'] = turns(33, 3);
  }
  if (hasFreeArms && !behind[0]) {
    const [upper, lower, turn] = arms[0];
    bones['armLeft'] = turns(0, upper - 24);
    bones['foreLeft'] = turns(0, lower + 150);
    bones['handLeft'] = turns(0, turn - 10);
    if (hands[0] === 'hidden')
      slots['handLeft'] = {
        opacity: [
          [0, 0],
          [2.6, 0],
          [2.7, 255],
          [6.1, 255],
          [6.2, 0],
        ],
      };
  }
  return { length, calm: true, bones, slots };
}
