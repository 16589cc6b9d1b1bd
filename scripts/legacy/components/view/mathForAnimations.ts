/** In radians, rounded. */
const DEGREE = 0.0174533;

/** Curves over a progress from 0 to 1. */
export const mathForAnimations = {
  /** Slows down towards 1. */
  evaluateCurve: (t: number): number => Math.sin(90 * t * DEGREE),
  /** A whole wave between 0 and 1 that begins and ends half way. */
  evaluateSinCurve: (t: number): number => (Math.sin(360 * t * DEGREE) + 1) / 2,
};
