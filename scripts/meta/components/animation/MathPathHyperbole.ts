/** How far a path still is from its end, from 1 to 0. The more it is bent, the sooner it gets there. */
export function MathPathHyperbole(progress: number, bendingIntensity = 1): number {
  const bend = Math.max(0, bendingIntensity);
  return (1 - progress) / (1 + bend * progress);
}
