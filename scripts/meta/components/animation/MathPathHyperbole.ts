/**
 * Returns how much of a path is left, from 1 to 0. The more the path is bent, the faster that falls at first.
 */
export function MathPathHyperbole(progress: number, bendingIntensity = 1): number {
  const bend = Math.max(0, bendingIntensity);
  return (1 - progress) / (1 + bend * progress);
}
