import { Resvg } from '@resvg/resvg-js';
import { describe, expect, test } from 'vitest';
import type { Picture } from './draw';
import { uiPictures } from './pictures';

const pictures = uiPictures();
const sliced = Object.entries(pictures).filter(([, picture]) => picture.insets);

/** Difference between two pixels, of at most 255, that nobody sees. */
const TOLERANCE = 12;

/** The largest difference along the stretched middle, where every line should look like its neighbour. */
function unevenness({ width, height, svg, insets }: Picture) {
  const { pixels } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
  const [left, top, right, bottom] = insets!;
  const at = (x: number, y: number, channel: number) => pixels[(y * width + x) * 4 + channel]!;
  let across = 0;
  for (let y = 0; y < height; y++)
    for (let channel = 0; channel < 4; channel++)
      for (let x = left + 1; x < width - right; x++)
        across = Math.max(across, Math.abs(at(x, y, channel) - at(left, y, channel)));
  // Only opacity counts here, as colours may change from top to bottom.
  let down = 0;
  for (let x = 0; x < width; x++)
    for (let y = top + 1; y < height - bottom; y++)
      down = Math.max(down, Math.abs(at(x, y, 3) - at(x, top, 3)));
  return { across, down };
}

describe('pictures that stretch', () => {
  test.each(sliced)('%s keeps its corners, ends and tails out of the stretched middle', (_, picture) => {
    const [left, top, right, bottom] = picture.insets!;
    expect(left + right).toBeLessThan(picture.width);
    expect(top + bottom).toBeLessThan(picture.height);
    const { across, down } = unevenness(picture);
    expect(across).toBeLessThanOrEqual(TOLERANCE);
    expect(down).toBeLessThanOrEqual(TOLERANCE);
  });
});
