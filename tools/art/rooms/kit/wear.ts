import type { BuildLook, Ruin } from '#assets/rooms/art/design';
import { paints } from '#assets/rooms/art/paints';
import type { Point } from '#assets/rooms/art/space';
import { mix } from '../../shapes/pen';
import { type Ink, path, round } from '../../ui/draw';
import { dice, times } from '../shapes/scatter';
import { ruins } from './ruins';
import type { Pen, Solid } from './solids';

/** Returns the brown of an old photograph, about as bright as the colour. Bright colours get darker. */
function sepia(colour: string): string {
  const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) / 255);
  const light = 0.3 * red! + 0.59 * green! + 0.11 * blue!;
  return light < 0.5
    ? mix('#38232a', '#a37a52', light / 0.5)
    : mix('#a37a52', '#dcc398', (light - 0.5) / 0.5);
}

/** Fades all colours of a drawing, but each can still be recognised. */
const faded = (text: string, ruin: Ruin): string =>
  text.replaceAll(/#(?:[\da-f]{6}|fff)\b/gi, (found) => {
    const colour = found.length === 4 ? '#ffffff' : found;
    return mix(mix(colour, sepia(colour), 0.55), ruins[ruin].cast, 0.12);
  });

function fadedInk(ink: Ink, ruin: Ruin): Ink {
  const fade =
    (make: (...colours: string[]) => string) =>
    (...colours: string[]) =>
      make(...colours.map((colour) => faded(colour, ruin)));
  const { down, across, slant, round } = ink;
  return { ...ink, down: fade(down), across: fade(across), slant: fade(slant), round: fade(round) };
}

/** A flat side of a body. Its origin is the lower left corner. */
interface Side {
  solid: Solid;
  wide: number;
  high: number;
  isTop: boolean;
  at(u: number, v: number): Point;
}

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
  if (roundness === undefined) return [];
  return [
    ...(eye[1] > y + h ? [top(w / 2, d / 2)] : []),
    ...(eye[2] > z + d / 2 ? [front(w / 2, d / 2)] : []),
    ...(eye[0] < x - w / 2 ? [side(false, d, h, (u, v) => [x - w / 2, y + v, z - d / 2 + u])] : []),
    ...(eye[0] > x + w / 2 ? [side(false, d, h, (u, v) => [x + w / 2, y + v, z + d / 2 - u])] : []),
  ];
}

/** Returns whether no other body hides the place. */
const isSeen = (point: Point, eye: Point, own: Solid, solids: readonly Solid[]): boolean =>
  solids.every((other) => {
    if (other === own) return true;
    const { at, size } = other;
    const spans = ([0, 1, 2] as const).map((axis) => {
      const low = axis === 1 ? at[1] : at[axis] - size[axis] / 2;
      const distance = eye[axis] - point[axis];
      const ends = [(low - point[axis]) / distance, (low + size[axis] - point[axis]) / distance];
      return [Math.min(...ends), Math.max(...ends)] as const;
    });
    return Math.max(0.0005, ...spans.map(([from]) => from)) >= Math.min(1, ...spans.map(([, to]) => to));
  });

interface Mark {
  /** In centimetres; larger sides get larger marks. */
  size: readonly [wide: number, high: number];
  /** Factor for the length on flat tops, which are seen at a low angle. */
  deep?: number;
  /** Possible places, as shares of the free width and the free height. */
  free: readonly [left: number, right: number, low: number, high: number];
  on(side: Side, thing: string): boolean;
  /** Drawn from the lower left corner. */
  draw(line: (d: string) => string, thick: (centimetres: number) => number, accent: string): string;
}

const DARK = '#4a2d2b';
const PALE = '#f7e6c6';
const TEA = '#8f5f36';

/** Kinds of things, recognised by their names. */
const rug = /carpet|rug|runner|mats?$/i;
const cloth = /carpet|rug|runner|mats?$|curtain|towel|blanket|flag|tent|clothes|dress/i;
const seat = /sofa|chair/i;
const padded = /sofa|chair|bed|pouf|pillow/i;

/** Upholstery and cloth have rounder edges than wood. */
const isSoft = ({ solid, isTop }: Side, thing: string) =>
  padded.test(thing) ? (solid.roundness ?? (isTop ? 9 : 0)) >= 4 : (solid.roundness ?? 0) >= 5;

const patch: Mark['draw'] = (line, thick, accent) =>
  path(line('M1 2L16 1L17 15L0 17Z'), { fill: accent }) +
  path(line('M5 0L5 3M11 0L11 3M5 15L5 18M12 14L12 17M-1 6L2 6M-1 12L2 12M15 5L18 5M15 11L18 11'), {
    stroke: TEA,
    thick: thick(0.9),
    opacity: 0.8,
  });

/** A thing has at most one of each kind, on the largest visible side that fits. */
const marks: readonly Mark[] = [
  // Patches: on the front of seats, on top of other padded things, and on rugs.
  {
    size: [17, 17],
    free: [0, 1, 0, 1],
    on: (side, thing) => !side.isTop && seat.test(thing) && isSoft(side, thing),
    draw: patch,
  },
  {
    size: [17, 17],
    deep: 1.7,
    free: [0, 1, 0, 1],
    on: (side, thing) => side.isTop && !seat.test(thing) && padded.test(thing) && isSoft(side, thing),
    draw: patch,
  },
  {
    size: [17, 17],
    free: [0.12, 0.3, 0.2, 0.7],
    on: ({ isTop }, thing) => isTop && rug.test(thing),
    draw: patch,
  },
  // The ring left by a cup.
  {
    size: [13, 13],
    free: [0.1, 0.9, 0, 0.7],
    on: ({ isTop, solid }, thing) => isTop && solid.at[1] > 35 && solid.at[1] < 100 && !padded.test(thing),
    draw: (line, thick) =>
      path(line('M10.6 3.4Q12.5 7 9.8 10Q6 12.8 2.2 10Q-0.8 6 2.2 2Q5.5 -0.4 9.5 2'), {
        stroke: TEA,
        thick: thick(1.3),
        opacity: 0.5,
      }),
  },
  // A crack.
  {
    size: [10, 26],
    free: [0.1, 0.9, 1, 1],
    on: (side, thing) => !isSoft(side, thing) && !cloth.test(thing) && (!side.isTop || side.solid.at[1] < 35),
    draw: (line, thick) =>
      path(line('M6 26L9 19L5 14L9 7L7 0M5 14L0 9'), { stroke: DARK, thick: thick(1.5), opacity: 0.6 }),
  },
  // A cobweb.
  {
    size: [18, 18],
    free: [0, 0, 1, 1],
    on: (side, thing) => !side.isTop && !side.solid.lid && !isSoft(side, thing) && !cloth.test(thing),
    draw: (line, thick) =>
      path(line('M0 18L18 17M0 18L14 6M0 18L2 0M9 17.5Q7 13 6 13Q2 11 1 9M16 17Q11 11 11 8.5Q5 7 1.7 3'), {
        stroke: PALE,
        thick: thick(0.9),
        opacity: 0.8,
      }),
  },
];

/** Draws the bodies of a thing that looks years old. Its name and its build determine where the marks are. */
export const old =
  (ruin: Ruin, thing: string, { build, accent }: BuildLook) =>
  (solids: readonly Solid[], pen: Pen): string => {
    const { eye, to, scale } = pen;
    const { next } = dice(
      [...thing, ...build].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99991, 7),
    );
    const isRug = rug.test(thing);
    /** The area of its rectangle in the picture, where flat tops are low. */
    const seen = ({ at, wide, high }: Side) => {
      const [[x0, y0], [x1, y1], [x2, y2]] = [to(...at(0, 0)), to(...at(wide, 0)), to(...at(0, high))];
      return Math.abs((x1 - x0) * (y2 - y0) - (x2 - x0) * (y1 - y0));
    };
    const sides = solids.flatMap((solid) => sidesOf(solid, eye)).sort((a, b) => seen(b) - seen(a));
    // The pattern of a rug consists of thin bodies on top of each other.
    const screens = solids.filter(({ size }) => !isRug || size[1] > 5);
    const worn = new Map<Solid, string>();
    for (const {
      size: [w, h],
      deep = 1,
      free: [left, right, low, high],
      on,
      draw,
    } of marks)
      for (const side of sides) {
        const grown = Math.min(2, Math.max(0.8, Math.min(side.wide, side.high) / 45));
        const [roomU, roomV] = [side.wide - w * grown, side.high - h * deep * grown];
        const solid = isRug ? solids.at(-1)! : side.solid;
        if (roomU < 0 || roomV < 0 || worn.has(solid) || !on(side, thing)) continue;
        const spot = times(
          6,
          () => [roomU * (left + next() * (right - left)), roomV * (low + next() * (high - low))] as const,
        ).find(([u, v]) =>
          [
            [0.5, 0.5],
            [0, 0],
            [1, 0],
            [0, 0.9],
            [1, 0.9],
          ].every(([du, dv]) =>
            isSeen(side.at(u + du! * w * grown, v + dv! * h * deep * grown), eye, side.solid, screens),
          ),
        );
        if (!spot) continue;
        const [u, v] = spot;
        const place = (_: string, du: string, dv: string) =>
          to(...side.at(u + Number(du) * grown, v + Number(dv) * deep * grown))
            .map(round)
            .join(' ');
        worn.set(
          solid,
          draw(
            (d) => d.replaceAll(/(-?[\d.]+) (-?[\d.]+)/g, place),
            (centimetres) => round(centimetres * grown * scale(...side.at(u, v))),
            faded(paints[accent][1], ruin),
          ),
        );
        break;
      }
    const ink = fadedInk(pen.ink, ruin);
    return solids
      .map((solid) =>
        solid.isView ? solid.draw(pen) : faded(solid.draw({ ...pen, ink }), ruin) + (worn.get(solid) ?? ''),
      )
      .join('');
  };
