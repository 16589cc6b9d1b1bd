import type { BoneFile, SkeletonFile, SlotFile } from '@quorvane/stage';
import { round } from '../ui/draw';
import {
  FOREARM,
  hipLevel,
  hipOf,
  NECK,
  ROOM_SIZE,
  SHIN,
  SHOULDER,
  shoulderOf,
  THIGH,
  UPPER_ARM,
} from './build';
import { type Dweller, partPlace, partsOf } from './figure';
import { isShown } from './limbs';

const sides = [
  { name: 'Left', i: 0, sign: -1 },
  { name: 'Right', i: 1, sign: 1 },
] as const;

/** The set-up pose is a person's resting pose. The feet stand on the skeleton's origin. */
export function bonesOf({ outfit }: Dweller): BoneFile[] {
  const { stance, size = 1, isLeftHanded } = outfit;
  const { lean, legs, arms, toes = [-1, 1] } = stance;
  const length = (units: number) => round(units * ROOM_SIZE);
  const thingSide = sides[isLeftHanded ? 0 : 1];
  const [upper, lower] = arms[thingSide.i];
  return [
    { name: 'shade', scaleX: size, scaleY: size },
    { name: 'root', scaleX: size, scaleY: size },
    { name: 'hips', parent: 'root', y: length(hipLevel(legs)) },
    ...sides.flatMap(({ name, i, sign }): BoneFile[] => {
      const [thighTurn, shinTurn, heel] = legs[i];
      return [
        { name: `leg${name}`, parent: 'hips', x: length(sign * hipOf(outfit)), angle: sign * thighTurn },
        { name: `shin${name}`, parent: `leg${name}`, y: length(-THIGH), angle: sign * shinTurn },
        {
          name: `shoe${name}`,
          parent: `shin${name}`,
          y: length(-SHIN),
          // Level, apart from the lifted heel.
          angle: -sign * (thighTurn + shinTurn) - toes[i] * heel,
          scaleX: toes[i],
        },
      ];
    }),
    { name: 'drapes', parent: 'hips', angle: -lean / 4 },
    { name: 'body', parent: 'hips', angle: -lean },
    { name: 'head', parent: 'body', y: length(-NECK), angle: -stance.head },
    ...sides.flatMap(({ name, i, sign }): BoneFile[] => {
      const [upperTurn, lowerTurn, handTurn] = arms[i];
      return [
        {
          name: `arm${name}`,
          parent: 'body',
          x: length(sign * shoulderOf(outfit)),
          y: length(-SHOULDER),
          angle: sign * upperTurn,
        },
        { name: `fore${name}`, parent: `arm${name}`, y: length(-UPPER_ARM), angle: sign * lowerTurn },
        {
          name: `hand${name}`,
          parent: `fore${name}`,
          y: length(-FOREARM),
          angle: sign * handTurn,
          scaleX: -sign,
        },
      ];
    }),
    {
      name: 'thing',
      parent: `fore${thingSide.name}`,
      // The middle of the hand.
      y: length(-FOREARM - 28),
      // Upright, however the arm is bent at rest.
      angle: lean - thingSide.sign * (upper + lower),
    },
    // In front of the chest, and on the back.
    { name: 'load', parent: 'body', x: length(8), y: length(92) },
    { name: 'burden', parent: 'body', x: length(100), y: length(176) },
  ];
}

/** The far leg lies in the shadow of the near one. */
const SHADED = '#ded2d6';

/**
 * Returns the slots from back to front. Only the hands that aren't behind the back cover `held`. Left and
 * right limbs are slots of their own, but share their pictures.
 */
function slotsOf(dweller: Dweller, held: readonly SlotFile[] = []): SlotFile[] {
  const parts = partsOf(dweller);
  const { behind = [false, false], over = [false, false], hands } = dweller.outfit.stance;
  /** Returns nothing for a part that this person lacks. */
  const slotFor = (name: string, bone = name): SlotFile[] =>
    parts[name] ? [{ name, bone, picture: name }] : [];
  const leg = (name: string, color?: string): SlotFile[] =>
    ['thigh', 'shoe', 'shin'].map((part) => ({
      name: `${part}${name}`,
      bone: part === 'thigh' ? `leg${name}` : `${part}${name}`,
      picture: part,
      ...(color && { color }),
    }));
  const armsWhere = (isHere: (i: 0 | 1) => boolean): SlotFile[] =>
    sides
      .filter(({ i }) => isHere(i))
      .flatMap(({ name }) => [
        { name: `arm${name}`, bone: `arm${name}`, picture: 'arm' },
        { name: `fore${name}`, bone: `fore${name}`, picture: 'forearm' },
      ]);
  const handsWhere = (isHere: (i: 0 | 1) => boolean): SlotFile[] =>
    sides
      .filter(({ i }) => isHere(i))
      .map(({ name, i }) => {
        const shape = hands[i];
        return {
          name: `hand${name}`,
          bone: `hand${name}`,
          picture: isShown(shape) ? shape : 'fist',
          ...(!isShown(shape) && { opacity: 0 }),
        };
      });
  return [
    ...slotFor('shade'),
    ...slotFor('burden'),
    ...armsWhere((i) => behind[i]),
    ...handsWhere((i) => behind[i]),
    ...slotFor('edge', 'body'),
    ...slotFor('hair', 'head'),
    ...leg('Right', SHADED),
    ...leg('Left'),
    ...slotFor('drapes'),
    ...slotFor('body'),
    ...armsWhere((i) => !behind[i] && !over[i]),
    ...slotFor('front', 'body'),
    ...slotFor('load'),
    ...slotFor('head'),
    { name: 'face', bone: 'head' },
    { name: 'lids', bone: 'head', picture: 'blink', opacity: 0 },
    ...armsWhere((i) => over[i]),
    ...slotFor('thing'),
    ...held,
    ...handsWhere((i) => !behind[i]),
  ];
}

const exchanged: readonly [slot: RegExp, part: RegExp][] = [
  [/^hand/, /^(open|fist|point)$/],
  [/^face$/, /^(happy|worried|surprised)$/],
];
/** Returns whether a slot can also show this part, besides the picture that it begins with. */
const isShownBy = (slot: string, part: string) =>
  exchanged.some(([slots, parts]) => slots.test(slot) && parts.test(part));

type Rig = Required<Pick<SkeletonFile, 'bones' | 'slots' | 'skins'>>;

/**
 * Bones, slots and pictures of somebody whose parts lie in this folder. `held` are more slots, whose bones
 * and pictures the caller adds.
 */
export function rigOf(dweller: Dweller, folder: string, held: readonly SlotFile[] = []): Rig {
  const slots = slotsOf(dweller, held);
  const parts = partsOf(dweller);
  const placesFor = (slot: SlotFile) =>
    Object.fromEntries(
      Object.entries(parts)
        .filter(([part]) => part === slot.picture || isShownBy(slot.name, part))
        .map(([part, drawn]) => [part, partPlace(`${folder}/${part}`, drawn)]),
    );
  return {
    bones: bonesOf(dweller),
    slots,
    skins: { default: Object.fromEntries(slots.map((slot) => [slot.name, placesFor(slot)])) },
  };
}
