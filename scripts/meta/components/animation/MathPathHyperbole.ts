/** Returns the share of the path that is left, from 1 to 0. With more bending, it falls faster at first. */
export function MathPathHyperbole(progress: number, bendingIntensity = 1): number {
  const bend = Math.max(0, bendingIntensity);
  return (1 - progress) / (1 + bend * progress);
}
