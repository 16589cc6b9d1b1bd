import type { Limb, Outfit, Pair } from './outfits';

/*
 * Standing figures are drawn to the same measures: 0/0 is the joint that a part turns around, y goes down,
 * and Doravi is 1000 high.
 */

/** Size of one unit of the drawing in a room. */
export const ROOM_SIZE = 0.252;

/** The y of these joints, measured from the hips. */
export const NECK = -250;
export const SHOULDER = -208;
/** Lengths. */
export const UPPER_ARM = 106;
export const FOREARM = 94;
export const THIGH = 138;
export const SHIN = 122;
/** How far the sole lies below the ankle. */
const SOLE = 42;

/** Half widths of the trunk, of an arm and of a leg. */
const builds: Readonly<Record<'slim' | 'middle' | 'broad', { trunk: number; arm: number; leg: number }>> = {
  slim: { trunk: 90, arm: 27, leg: 42 },
  middle: { trunk: 106, arm: 30, leg: 47 },
  broad: { trunk: 134, arm: 35, leg: 56 },
};

export const buildOf = ({ build }: Outfit) => builds[build ?? 'slim'];

/** How far the joint of each leg is from the middle of the body. */
export const hipOf = (outfit: Outfit): number => buildOf(outfit).trunk * 0.45;
/** How far the joint of each arm is from the middle of the body. */
export const shoulderOf = (outfit: Outfit): number => {
  const { trunk, arm } = buildOf(outfit);
  return trunk - arm * 0.62;
};

const cos = (degrees: number) => Math.cos((degrees * Math.PI) / 180);
const sin = (degrees: number) => Math.sin((degrees * Math.PI) / 180);

/** Returns how high the hips are above the ground. A shoe reaches from -36 at the heel to 66 at the toe. */
export const hipLevel = (legs: Pair<Limb>): number =>
  Math.max(
    ...legs.map(
      ([thigh, shin, heel]) =>
        THIGH * cos(thigh) +
        SHIN * cos(thigh + shin) +
        SOLE * cos(heel) +
        Math.max(-36 * sin(heel), 66 * sin(heel)),
    ),
  );
