// Makes a thing look years old: its colours fade, and it gets a patch, a crack or the ring of a cup.

import type { BuildLook, Ruin } from '#assets/rooms/art/design';
import { paints } from '#assets/rooms/art/paints';
import type { Point } from '#assets/rooms/art/space';
import { mix } from '../../shapes/pen';
import { group, type Ink, path } from '../../ui/draw';
import { dice, times } from '../shapes/scatter';
import { ruins } from './ruins';
import type { Pen, Solid } from './solids';

/** Returns the brown that a colour has on an old photograph, where nothing is black or white. */
function sepia(colour: string): string {
  const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) / 255);
  const light = 0.3 * red! + 0.59 * green! + 0.11 * blue!;
  return light < 0.5
    ? mix('#38232a', '#a37a52', light / 0.5)
    : mix('#a37a52', '#dcc398', (light - 0.5) / 0.5);
}

/**
 * Fades the colours of a drawing, but each can still be recognised. Short ones other than #fff, which only
 * emoji have, stay as they are.
 */
const faded = (text: string, ruin: Ruin): string =>
  text.replaceAll(/#(?:[\da-f]{6}|fff)\b/gi, (found) => {
    const colour = found.length === 4 ? '#ffffff' : found;
    return mix(mix(colour, sepia(colour), 0.55), ruins[ruin].cast, 0.12);
  });

/** Returns an ink with faded gradients, which are defined outside of the drawing that uses them. */
function fadedInk(ink: Ink, ruin: Ruin): Ink {
  const fade =
    (make: (...colours: string[]) => string) =>
    (...colours: string[]) =>
      make(...colours.map((colour) => faded(colour, ruin)));
  const { down, across, slant, round } = ink;
  return { ...ink, down: fade(down), across: fade(across), slant: fade(slant), round: fade(round) };
}

/** Draws something in the colours that it has after many years. */
export const fade = (ink: Ink, ruin: Ruin, draw: (ink: Ink) => string): string =>
  faded(draw(fadedInk(ink, ruin)), ruin);

/** A flat side of a body. Its origin is the lower left corner. */
interface Side {
  solid: Solid;
  wide: number;
  high: number;
  isTop: boolean;
  at(u: number, v: number): Point;
}

/** Returns the sides of a body that face the viewer. */
function sidesOf(solid: Solid, eye: Point): Side[] {
  const {
    at: [x, y, z],
    size: [w, h, d],
    roundness,
    lid,
    foot = 0,
  } = solid;
  const side = (isTop: boolean, wide: number, high: number, at: Side['at']): Side => ({
    solid,
    isTop,
    wide,
    high,
    at,
  });
  const top = (rx: number, rz: number) =>
    side(true, 2 * rx, 2 * rz, (u, v) => [x - rx + u, y + h, z + rz - v]);
  const front = (rx: number, rz: number) => side(false, 2 * rx, h, (u, v) => [x - rx + u, y + v, z + rz]);
  if (lid !== undefined) {
    // Only the part of a round wall that faces the viewer.
    const radius = Math.min(lid, foot);
    return [...(eye[1] > y + h ? [top(0.7 * lid, 0.7 * lid)] : []), front(0.5 * radius, 0.87 * radius)];
  }
  // Balls and drawings have no flat sides.
  if (roundness === undefined) return [];
  return [
    ...(eye[1] > y + h ? [top(w / 2, d / 2)] : []),
    ...(eye[2] > z + d / 2 ? [front(w / 2, d / 2)] : []),
    ...(eye[0] < x - w / 2 ? [side(false, d, h, (u, v) => [x - w / 2, y + v, z - d / 2 + u])] : []),
    ...(eye[0] > x + w / 2 ? [side(false, d, h, (u, v) => [x + w / 2, y + v, z + d / 2 - u])] : []),
  ];
}

/** Returns the area of a side in the picture, where flat tops are low. */
function areaInPicture({ at, wide, high }: Side, { to }: Pen): number {
  const [[x0, y0], [x1, y1], [x2, y2]] = [to(...at(0, 0)), to(...at(wide, 0)), to(...at(0, high))];
  return Math.abs((x1 - x0) * (y2 - y0) - (x2 - x0) * (y1 - y0));
}

/** A pattern on the floor consists of thin bodies on top of each other, none of which hides a mark. */
const isFlat = ({ at, size }: Solid): boolean => at[1] + size[1] < 5;

/** Returns whether a body is between the viewer and the point. */
function hides({ at, size }: Solid, point: Point, eye: Point): boolean {
  const spans = ([0, 1, 2] as const).map((axis) => {
    const low = axis === 1 ? at[1] : at[axis] - size[axis] / 2;
    const distance = eye[axis] - point[axis];
    return [(low - point[axis]) / distance, (low + size[axis] - point[axis]) / distance].sort(
      (a, b) => a - b,
    );
  });
  // A body that only touches the point doesn't hide it.
  return Math.max(0.0005, ...spans.map(([from]) => from!)) < Math.min(1, ...spans.map(([, to]) => to!));
}

/** A kind of damage. A thing has it once at most, on the largest visible side that fits. */
interface Mark {
  /** Names of the things that can have it, without their numbers. */
  things: RegExp;
  on(side: Side): boolean;
  /** In centimetres; larger sides get larger marks. */
  size: readonly [wide: number, high: number];
  /** Where it can be between the left and the right end of a side, from 0 to 1. */
  across: readonly [from: number, to: number];
  /** Where it can be between the lower and the upper end. */
  up: readonly [from: number, to: number];
  /** Drawn in centimetres from the lower left corner, with y up. */
  draw(accent: string): string;
}

const [DARK, TEA] = ['#381d1c', '#7d4722'];

const patch = (accent: string): string =>
  path('M1 2L16 1L17 15L0 17Z', { fill: accent, stroke: TEA, thick: 0.5 }) +
  path('M5 0L5 3M11 0L11 3M5 15L5 18M12 14L12 17M-1 6L2 6M-1 12L2 12M15 5L18 5M15 11L18 11', {
    stroke: TEA,
    thick: 0.9,
    opacity: 0.8,
  });

const cupRing = (): string =>
  path('M10.6 3.4Q12.5 7 9.8 10Q6 12.8 2.2 10Q-0.8 6 2.2 2Q5.5 -0.4 9.5 2', {
    stroke: TEA,
    thick: 1.3,
    opacity: 0.5,
  });

const crack = (): string =>
  path('M8 26L11 19L7 14L11 7L9 0M7 14L2 9', { stroke: DARK, thick: 1.5, opacity: 0.6 });

/** Only upholstery has such round edges. */
const isUpholstered = ({ isTop, solid }: Side): boolean => !isTop && (solid.roundness ?? 0) >= 4;

/** Things that no row names, such as lamps, pictures and machines, only fade. */
const marks: readonly Mark[] = [
  {
    things: /([Ss]ofa|(?<!Deck)Chair|Armchair|Seat)s?$/,
    on: isUpholstered,
    size: [17, 17],
    // The ends of a thick back are round.
    across: [0.15, 0.85],
    up: [0, 1],
    draw: patch,
  },
  {
    things: /Pillows?$/,
    on: isUpholstered,
    size: [17, 17],
    across: [0, 1],
    up: [0, 1],
    draw: patch,
  },
  {
    things: /^(Bed|CatBed|Sunbed|DeckChair|Bedding|oldBedding|Cushion|FloorCushion|Ottoman|Stool)s?$/,
    on: ({ isTop }) => isTop,
    size: [17, 17],
    across: [0.15, 0.85],
    up: [0.15, 0.5],
    draw: patch,
  },
  {
    things: /(Carpet|Rug|Runner|Mat)s?$/,
    on: ({ isTop }) => isTop,
    size: [17, 17],
    across: [0.08, 0.25],
    up: [0.2, 0.7],
    draw: patch,
  },
  {
    things: /(Table|Desk|Counter|Bar|Sideboard|Cabinet|LowerSet)s?$/,
    on: ({ isTop, solid }) => isTop && solid.at[1] > 35 && solid.at[1] < 100,
    size: [13, 13],
    across: [0.1, 0.9],
    up: [0, 0.7],
    draw: cupRing,
  },
  {
    things:
      /(Table|Desk|Counter|Bar|Sideboard|Cabinet|Cupboard|Chest|Closet|Wardrobe|Easel|Fireplace|Piano|Pillar|Pedestal|Statue|Plant|Flower|Pot|Vase)s?$/,
    on: ({ isTop }) => !isTop,
    size: [14, 26],
    across: [0.1, 0.9],
    up: [1, 1],
    draw: crack,
  },
  {
    things: /(Floor|Path|Platform|Fountain|FountainPartA|FountainBowl)$/,
    on: ({ isTop, solid }) => isTop && solid.at[1] < 35,
    size: [14, 26],
    across: [0.1, 0.9],
    up: [1, 1],
    draw: crack,
  },
];

/** The lower left corner of a mark on a side, and how much larger than usual it is. */
interface Place {
  side: Side;
  u: number;
  v: number;
  zoom: number;
}

/** Returns random places for a mark on a side, or none if it doesn't fit. */
function placesOn(side: Side, { size, across, up }: Mark, next: () => number): Place[] {
  const zoom = Math.min(2, Math.max(0.8, Math.min(side.wide, side.high) / 45));
  const [freeWidth, freeHeight] = [side.wide - size[0] * zoom, side.high - size[1] * zoom];
  if (freeWidth < 0 || freeHeight < 0) return [];
  const within = ([from, to]: readonly [number, number]) => from + next() * (to - from);
  return times(6, () => ({ side, u: freeWidth * within(across), v: freeHeight * within(up), zoom }));
}

/** Returns whether no other body hides a mark. Only its upper edge may be under a table top. */
function isVisible(
  { side, u, v, zoom }: Place,
  { size }: Mark,
  solids: readonly Solid[],
  eye: Point,
): boolean {
  const others = solids.filter((solid) => solid !== side.solid && !isFlat(solid));
  const points = [
    [0.5, 0.5],
    [0, 0],
    [1, 0],
    [0, 0.9],
    [1, 0.9],
  ].map(([du, dv]) => side.at(u + du! * size[0] * zoom, v + dv! * size[1] * zoom));
  return points.every((point) => !others.some((other) => hides(other, point, eye)));
}

/** Lays a drawing onto a side, in perspective. */
function laidOn({ side, u, v, zoom }: Place, { to }: Pen, drawing: string): string {
  const [x, y] = to(...side.at(u, v));
  const axes = [to(...side.at(u + zoom, v)), to(...side.at(u, v + zoom))];
  const matrix = [...axes.flatMap(([ax, ay]) => [ax - x, ay - y]), x, y].map((value) => value.toFixed(3));
  return group({ move: `matrix(${matrix.join(' ')})` }, drawing);
}

/** Draws a thing's marks. Returns each with the body after which it comes, as later ones may hide a part. */
function marksOn(
  thing: string,
  { build, accent }: BuildLook,
  solids: readonly Solid[],
  pen: Pen,
): Map<Solid, string> {
  const { next } = dice(
    [...thing, ...build].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99991, 7),
  );
  const sides = solids
    .flatMap((solid) => sidesOf(solid, pen.eye))
    .sort((a, b) => areaInPicture(b, pen) - areaInPicture(a, pen));
  const drawn = new Map<Solid, string>();
  for (const mark of marks.filter(({ things }) => things.test(thing.replace(/\d+$/, '')))) {
    const place = sides
      .filter(mark.on)
      .flatMap((side) => placesOn(side, mark, next))
      .find((place) => isVisible(place, mark, solids, pen.eye));
    if (!place) continue;
    const { solid } = place.side;
    const last = isFlat(solid) ? solids.findLast(isFlat)! : solid;
    drawn.set(last, (drawn.get(last) ?? '') + laidOn(place, pen, mark.draw(paints[accent][1])));
  }
  return drawn;
}

/** Draws the bodies of a thing that looks years old. Its name and its build determine where the marks are. */
export const old =
  (ruin: Ruin, thing: string, look: BuildLook) =>
  (solids: readonly Solid[], pen: Pen): string => {
    const drawnMarks = marksOn(thing, look, solids, pen);
    return solids
      .map((solid) =>
        solid.isFresh
          ? solid.draw(pen)
          : fade(pen.ink, ruin, (ink) => solid.draw({ ...pen, ink }) + (drawnMarks.get(solid) ?? '')),
      )
      .join('');
  };
