/** Multiples of this part of a point add up without rounding errors. */
const SMALLEST_PART = 2 ** -32;

/**
 * Returns a price per pixel at which `levelPrice`, the price of the picture, pays for all the pixels that the
 * player has to reveal. It is rounded down to parts that add up exactly: otherwise the last pixel could fail
 * for want of a billionth of a point, and the picture could not be finished.
 */
export function getPixelPrice(levelPrice: number, pixels: number, neededProgress: number): number {
  // `Math.ceil` can be one too many after a rounding error, as for 100 * 0.07.
  let needed = Math.floor(pixels * neededProgress);
  while (needed / pixels < neededProgress) needed++;
  if (needed === 0) return 0;
  return Math.floor(levelPrice / needed / SMALLEST_PART) * SMALLEST_PART;
}
