/** The start (included) and the end (excluded). */
export type Range = readonly [number, number];

/** The 32-bit FNV-1a hash, which the flag service uses, too. */
function fnv1a(text: string): number {
  let hash = 0x811c9dc5;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), 0x01000193);
  return hash >>> 0;
}

/**
 * Returns a player's position from 0 to 1, always the same for the same seed. `version` is the flag service's
 * method: the newer one, 2, has finer steps.
 */
export function placeOf(seed: string, userKey: string, version = 1): number {
  if (version === 2) return (fnv1a(String(fnv1a(seed + userKey))) % 10000) / 10000;
  return (fnv1a(userKey + seed) % 1000) / 1000;
}

export const isIn = (place: number, [from, to]: Range): boolean => place >= from && place < to;

/**
 * Returns the range of positions for each variation. Weights that don't add up to 1 count as equal ones. A
 * lower coverage cuts off the end of each range, so the players who still take part keep their variation.
 */
export function rangesFor(variations: number, coverage = 1, weights: readonly number[] = []): Range[] {
  const sum = weights.reduce((total, weight) => total + weight, 0);
  const areValid = weights.length === variations && Math.abs(sum - 1) <= 0.01;
  const shares = areValid ? weights : Array.from({ length: variations }, () => 1 / variations);
  const covered = Math.min(Math.max(coverage, 0), 1);
  let from = 0;
  return shares.map((share) => {
    const range: Range = [from, from + covered * share];
    from += share;
    return range;
  });
}
