import type { Paint } from '#assets/rooms/art/paints';
import { emojiBody } from '../../emoji';
import { shapeBody } from '../../shapes';
import { group, type Ink, withOwnIds } from '../../ui/draw';
import { block, card, type Solid } from '../kit/solids';
import { dice } from '../shapes/scatter';

export {
  ball,
  block,
  card,
  drum,
  glow,
  heaped,
  moved,
  type Solid,
  unfading,
  withoutShadow,
} from '../kit/solids';

/**
 * The paints of a build. The middle of its base is (0, 0, 0), with x to the right, y up and z towards the
 * viewer, in centimetres.
 */
export interface Kit {
  main: Paint;
  trim: Paint;
  accent: Paint;
  /** The thing before the player replaces it: without light, and with nothing on it. */
  isOld: boolean;
}

export type Build = (kit: Kit) => Solid[];
export type Builds = Record<string, Build>;

/** How many props each picture has so far. */
const propCounts = new WeakMap<Ink, number>();

/** Numbers the ids, so that they are the same in every run: a picture is drawn again if its SVG changes. */
function ownIds(ink: Ink, body: string): string {
  const count = propCounts.get(ink) ?? 0;
  propCounts.set(ink, count + 1);
  return withOwnIds(body, `p${count}-`);
}

/** A small thing of this height in centimetres: any emoji or, with a colon, one of the board's own shapes. */
export const prop = (name: string, x: number, y: number, z: number, height: number): Solid =>
  card([x, y, z], height, height, (ink) => {
    const body = name.startsWith(':') ? shapeBody(name.slice(1), '#d98a5e') : emojiBody(name);
    // The drawing fills 29 of the 32 units of its field, and stands at 30.5.
    return group({ move: `scale(${height / 29}) translate(-16 -30.5)` }, ownIds(ink, body));
  });

/** Four legs that end on the ground. */
export const legs = (width: number, depth: number, height: number, paint: Paint, thick = 5): Solid[] =>
  [-1, 1].flatMap((sign) =>
    [-1, 1].map((side) =>
      block([sign * (width / 2 - thick), 0, side * (depth / 2 - thick)], [thick, height, thick], paint),
    ),
  );

/** Fills a row with small things of different widths, which are the same on every machine. */
export function filled(
  seed: number,
  from: number,
  to: number,
  make: (x: number, next: () => number, index: number) => { width: number; solids: Solid[] },
): Solid[] {
  const { next } = dice(seed);
  const solids: Solid[] = [];
  let index = 0;
  for (let x = from; x < to; ) {
    const { width, solids: made } = make(x, next, index++);
    if (x + width > to) break;
    solids.push(...made);
    x += width;
  }
  return solids;
}

export const books = (
  seed: number,
  from: number,
  to: number,
  y: number,
  z: number,
  paints: readonly Paint[],
): Solid[] =>
  filled(seed, from, to, (x, next, i) => {
    const width = 3.5 + next() * 3.5;
    const height = 19 + next() * 9;
    return next() < 0.12
      ? { width: 9, solids: [] }
      : {
          width,
          solids: [block([x + width / 2, y, z], [width - 0.5, height, 15], paints[i % paints.length]!, 0.6)],
        };
  });

/** Returns the centres of this many equal parts. */
export const along = (count: number, width: number): number[] =>
  Array.from({ length: count }, (_, i) => -width / 2 + ((i + 0.5) * width) / count);
