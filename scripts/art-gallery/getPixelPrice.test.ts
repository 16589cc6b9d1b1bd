import { expect, test } from 'vitest';
import { getPixelPrice } from './getPixelPrice';

/** The share of the pixels that has to be revealed. */
const NEEDED = 0.98;

test('the price of a picture pays for exactly the pixels that have to be revealed', () => {
  for (const [price, pixels] of [
    [980, 10_000],
    [100, 9],
    [777, 12_345],
    [1, 40_000],
    [100_000, 120 * 90],
  ]) {
    const pixelPrice = getPixelPrice(price, pixels, NEEDED);
    expect(pixelPrice).toBeCloseTo(price / (pixels * NEEDED), 0);
    let revealed = 0;
    for (let points = price; points >= pixelPrice && revealed < pixels; points -= pixelPrice) revealed++;
    expect(revealed / pixels).toBeGreaterThanOrEqual(NEEDED);
    expect(revealed).toBeLessThanOrEqual(Math.ceil(pixels * NEEDED));
  }
  expect(getPixelPrice(980, 10_000, NEEDED)).toBeCloseTo(0.1, 8);
  expect(getPixelPrice(0, 100, NEEDED)).toBe(0);
});
