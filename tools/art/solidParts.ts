import { existsSync, readFileSync } from 'node:fs';
import type { Rect } from '@quorvane/stage';
import { hash, writeAtomically } from './files';
import { readPixels, readTrim } from './render';

/** Pixels with less than this, of 255, are shadows or light. */
const SOLID = 110;
/** Rows and columns of the raster on which the parts lie. */
const CELLS = 16;

/** Part of the names in the cache, so that another version of this file finds the parts again. */
const key = hash(readFileSync(new URL(import.meta.url)));

function findParts(picture: string): Rect[] {
  const pixels = readPixels(picture);
  const { width, height } = readTrim(picture);
  const amounts: number[] = Array(CELLS ** 2).fill(0);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      if (pixels[(y * width + x) * 4 + 3]! >= SOLID)
        amounts[Math.floor((y * CELLS) / height) * CELLS + Math.floor((x * CELLS) / width)]! += 1;
  const used = amounts.filter(Boolean);
  const average = used.reduce((sum, amount) => sum + amount, 0) / used.length;
  // Thin things, such as a string of lights, fill no cell.
  const enough = Math.min(average / 2, (0.4 * width * height) / CELLS ** 2);

  const parts: Rect[] = [];
  for (let y = 0; y < CELLS; y++) {
    const cells = amounts.slice(y * CELLS, (y + 1) * CELLS);
    const row = cells.map((amount) => (amount >= enough ? '#' : ' ')).join('');
    for (const { 0: run, index: x } of row.matchAll(/#+/g)) {
      const above = parts.find((it) => it.x === x && it.width === run.length && it.y + it.height === y);
      if (above) above.height++;
      else parts.push({ x, y, width: run.length, height: 1 });
    }
  }
  const [across, down] = [width / CELLS, height / CELLS];
  return parts.map((part) => ({
    x: Math.round(part.x * across),
    y: Math.round(part.y * down),
    width: Math.round(part.width * across),
    height: Math.round(part.height * down),
  }));
}

/** Returns boxes around what a picture shows, without its gaps. They are kept beside its pixels, in the cache. */
export function solidParts(picture: string): Rect[] {
  const file = `${picture}-${key}`;
  if (!existsSync(file)) writeAtomically(file, JSON.stringify(findParts(picture)));
  return JSON.parse(readFileSync(file, 'utf8'));
}
