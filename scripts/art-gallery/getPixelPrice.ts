/** Fractions of a point that a sum of many prices keeps exactly. */
const SMALLEST_PART = 2 ** -32;

/**
 * The points of a picture pay for all the pixels that the player has to reveal himself. Rounded down to parts
 * that add up without error: otherwise the last pixel would fail for want of a billionth of a point, and the
 * picture could not be finished.
 */
export function getPixelPrice(levelPrice: number, pixels: number, neededProgress: number): number {
  let needed = Math.floor(pixels * neededProgress);
  while (needed / pixels < neededProgress) needed++;
  if (needed === 0) return 0;
  return Math.floor(levelPrice / needed / SMALLEST_PART) * SMALLEST_PART;
}
