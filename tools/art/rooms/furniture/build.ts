import type { FurnitureLook, Kinds } from '#assets/rooms/art/look';
import { type Paint, paints } from '#assets/rooms/art/paints';
import { box, type Ink, oval, path, round } from '../../ui/draw';
import { colours } from '../../ui/palette';

/** What furniture is drawn with. The origin is where it stands or hangs, or its middle, and y goes down. */
export interface Kit {
  ink: Ink;
  main: Paint;
  trim: Paint;
  accent: Paint;
  /**
   * Whether this is the worn thing that the room starts with. The finished drawing is faded later. Most kinds
   * are only drawn as new.
   */
  isOld: boolean;
}

export type Build = (kit: Kit) => string | string[];
export type Builds<Shape extends keyof Kinds> = Record<Kinds[Shape], Build>;

export const kitOf = (ink: Ink, { main, trim, accent, isOld }: FurnitureLook): Kit => ({
  ink,
  main: paints[main],
  trim: paints[trim],
  accent: paints[accent],
  isOld: isOld === true,
});

type Rect = readonly [x: number, y: number, width: number, height: number];

/** A body lit from above, with a light upper edge at `y`. */
export const body = (ink: Ink, [x, y, width, height]: Rect, corner: number, [light, base, deep]: Paint) =>
  [
    box(x, y, width, height, corner, { fill: ink.down(light, base, base, deep) }),
    box(x + corner * 0.6, y + 3, width - corner * 1.2, Math.min(7, height / 3), 3.5, {
      fill: '#fff',
      opacity: 0.38,
    }),
  ].join('');

/** A plain side: light on the left, shade on the right. */
export const side = (ink: Ink, [x, y, width, height]: Rect, corner: number, [light, base, deep]: Paint) =>
  box(x, y, width, height, corner, { fill: ink.across(light, base, deep) });

/** Legs that end on the ground, each at one of these places. Feet are `lean` farther from the middle. */
export const legs = (ink: Ink, at: readonly number[], height: number, paint: Paint, thick = 13, lean = 0) =>
  at
    .map((x) => {
      const foot = x + Math.sign(x) * lean;
      const w = thick / 2;
      return path(`M${x - w} ${-height}H${x + w}L${round(foot + w * 0.7)} 0H${round(foot - w * 0.7)}Z`, {
        fill: ink.across(paint[0], paint[1], paint[2]),
      });
    })
    .join('');

/** The shadow that a thing throws to the right, and a dark line where it touches the ground. */
export const shade = (ink: Ink, width: number, height = 12) =>
  oval(10, 0, width / 2, height, { fill: colours.shadow, opacity: 0.26, filter: ink.blur(4) }) +
  oval(2, 0, width * 0.47, height / 2, { fill: colours.shadow, opacity: 0.3, filter: ink.blur(2) });

export const cushion = (ink: Ink, x: number, y: number, size: number, paint: Paint, turn = 0) =>
  path(
    `M${-size} ${-size * 0.86}Q0 ${-size * 0.7} ${size} ${-size * 0.86}Q${size * 0.84} 0 ${size} ${size * 0.8}Q0 ${size * 0.94} ${-size} ${size * 0.8}Q${-size * 0.84} 0 ${-size} ${-size * 0.86}Z`,
    { fill: ink.down(...paint), move: `translate(${x} ${y}) rotate(${turn})` },
  ) +
  path(`M${-size * 0.7} ${-size * 0.64}Q0 ${-size * 0.52} ${size * 0.7} ${-size * 0.64}`, {
    stroke: '#fff',
    thick: 4,
    opacity: 0.45,
    move: `translate(${x} ${y}) rotate(${turn})`,
  });

/** Torn cloth with its filling. */
export const tear = (x: number, y: number, size = 1) =>
  path('M-30 -8L-10 -14L6 -6L28 -12L22 8L4 12L-12 6L-26 12Z', {
    fill: '#efe2c8',
    move: `translate(${x} ${y}) scale(${size})`,
  }) +
  path('M-30 -8L-10 -14L6 -6L28 -12M-26 12L-12 6L4 12L22 8', {
    stroke: '#5c4a3c',
    thick: 3.5,
    opacity: 0.7,
    move: `translate(${x} ${y}) scale(${size})`,
  });

export const crack = (x: number, y: number, size = 1) =>
  path('M0 0l10 16l-8 10l14 18', {
    stroke: '#4a3a2e',
    thick: 4,
    opacity: 0.7,
    move: `translate(${x} ${y}) scale(${size})`,
  });
