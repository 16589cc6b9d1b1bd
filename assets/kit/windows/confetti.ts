import type { Skeleton } from '@quorvane/stage';
import { skeletonOf } from '../skeletonOf';

const PIECES = 36;
const SECONDS = 3.4;
/** How far the largest pieces fall: from above the screen to below its middle. Small ones vanish higher. */
const FALL = 900;
const COLOURS = ['#2fb59a', '#a56bf0', '#3f9cf0', '#f2405c', '#ffc93c', '#f78fc0'] as const;
/** Spreads things without a visible pattern. */
const spread = (index: number): number => (index * 0.618034) % 1;

/** A shower of paper that falls once, over a part of the screen. Each `index` gives another pattern. */
export function confetti(index: number, width: number): Skeleton {
  const frame = 'ui/particles/confetti';
  const pieces = Array.from({ length: PIECES }, (_, piece) => {
    const seed = spread(piece + 1 + index * PIECES);
    const begin = 1.4 * spread(7 * piece + index);
    return { name: `piece${piece}`, x: (piece / PIECES - 0.5) * width + 60 * seed, seed, begin };
  });
  const byName = <T>(value: (piece: (typeof pieces)[number]) => T) =>
    Object.fromEntries(pieces.map((piece) => [piece.name, value(piece)]));
  return skeletonOf({
    bones: pieces.map(({ name, x, seed }) => ({
      name,
      x,
      scaleX: 1 + 0.4 * seed,
      scaleY: 0.8 + 0.5 * seed,
    })),
    slots: pieces.map(({ name }, piece) => ({
      name,
      bone: name,
      picture: 'paper',
      color: COLOURS[(piece + index) % COLOURS.length],
      opacity: 0,
    })),
    skins: { default: byName(() => ({ paper: { frame } })) },
    animations: {
      // The name by which windows start a shower.
      firework: {
        length: SECONDS,
        bones: byName(({ seed, begin }) => ({
          y: [
            [begin, 0],
            [SECONDS, -FALL * (0.55 + 0.45 * seed), 'sineOut'],
          ],
          x: [
            [begin, 0],
            [(begin + SECONDS) / 2, 70 * (seed - 0.5), 'sineInOut'],
            [SECONDS, 20 * seed, 'sineInOut'],
          ],
          angle: [
            [begin, 360 * seed],
            [SECONDS, 360 * seed + (seed > 0.5 ? 540 : -540)],
          ],
        })),
        slots: byName(({ begin }) => ({
          opacity: [
            [0, 0],
            [begin, 0],
            [begin + 0.05, 255],
            [SECONDS - 0.35, 255],
            [SECONDS, 0],
          ],
        })),
      },
    },
  });
}
