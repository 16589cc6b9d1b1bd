import type { Area, Ruin, SurfaceLook } from '#assets/rooms/art/design';
import { type Paint, paints } from '#assets/rooms/art/paints';
import { measures, type Point, projection, type Space, type Spot } from '#assets/rooms/art/space';
import { mix } from '../../shapes/pen';
import { disc, group, type Ink, path, round } from '../../ui/draw';
import { dice, times } from '../shapes/scatter';
import { aged } from './ruins';

/** A flat side of the room, measured in centimetres. `slant` is the sloping roof of an attic. */
export interface Face {
  name: 'floor' | 'ceiling' | 'slant' | 'backWall' | 'leftWall' | 'rightWall';
  /** Two opposite corners of the side, in its own coordinates u and v. */
  from: Spot;
  to: Spot;
  /** Returns where a point of the side is in the room. */
  at(u: number, v: number): Point;
}

/** The y of the upper edge of the picture, just above what a tablet shows. */
const TOP = 365;

/** Returns how far the ceiling reaches towards the viewer before it leaves the picture. */
function ceilingFront({ horizon, ceiling, distance }: Space): number {
  return distance * (1 - Math.max(ceiling - horizon, 1) / (TOP - horizon));
}

/** All sides of a room, those in front last. */
export function facesOf(space: Space): Face[] {
  const { left, right, height, front } = measures(space);
  const { slant } = space;
  const above = Math.max(front, ceilingFront(space));
  const faces: Face[] = [
    { name: 'ceiling', from: [left, 0], to: [right, above], at: (u, v) => [u, height, v] },
    { name: 'floor', from: [left, 0], to: [right, front], at: (u, v) => [u, 0, v] },
    { name: 'backWall', from: [left, 0], to: [right, height], at: (u, v) => [u, v, 0] },
    { name: 'leftWall', from: [0, 0], to: [front, height], at: (u, v) => [left, v, u] },
    { name: 'rightWall', from: [0, 0], to: [front, height], at: (u, v) => [right, v, u] },
  ];
  if (!slant) return faces;
  // The height at which the roof begins. From there it goes 1.1 to the side for each 1 up.
  const knee = 0.42 * height;
  const rise = height - knee;
  const wall = slant === 'left' ? left : right;
  const sign = slant === 'left' ? 1 : -1;
  const long = Math.hypot(rise, rise * 1.1);
  const at = (u: number, v: number): Point => [
    wall + sign * (v / long) * rise * 1.1,
    knee + (v / long) * rise,
    u,
  ];
  return [...faces, { name: 'slant', from: [0, 0], to: [above, long], at }];
}

/** The sides on which each area lies. */
const parts: Record<Area, readonly Face['name'][]> = {
  floor: ['floor'],
  ceiling: ['ceiling', 'slant'],
  walls: ['backWall', 'leftWall', 'rightWall'],
  upperWalls: ['backWall', 'leftWall', 'rightWall'],
  lowerWalls: ['backWall', 'leftWall', 'rightWall'],
  backWall: ['backWall'],
  leftWall: ['leftWall'],
  rightWall: ['rightWall'],
};

/** The share of a hall's height at which the upper walls begin. */
const GALLERY = 0.52;

/** Returns the part of a side that belongs to an area. */
function part(area: Area, face: Face): Face {
  const level = face.to[1] * GALLERY;
  if (area === 'upperWalls') return { ...face, from: [face.from[0], level] };
  if (area === 'lowerWalls') return { ...face, to: [face.to[0], level] };
  return face;
}

interface Kit {
  ink: Ink;
  main: Paint;
  accent: Paint;
  trim: Paint;
  face: Face;
  /** Returns a closed outline in the picture for these corners on the face. */
  patch(...corners: Spot[]): string;
  /** Returns an open line in the picture. */
  line(...points: Spot[]): string;
  /** Units for each centimetre at this place. */
  scale(u: number, v: number): number;
  /** Returns a place in the picture, with y down. */
  spot(u: number, v: number): Spot;
}

type Pattern = (kit: Kit) => string;

interface Cells {
  /** In centimetres; 2000 for pieces as long as the wall. */
  width: number;
  height: number;
  /** Share of a cell by which each row is shifted against the previous one. */
  shift?: number;
  /** Shifts the columns instead of the rows, for boards that run towards the viewer. */
  isRunning?: boolean;
  /** Width of the joints in centimetres. */
  joint?: number;
  /** How crooked the corners are, in centimetres. */
  wild?: number;
  /** How much the pieces differ in brightness. */
  variety?: number;
  /** Which pieces have the accent's paint. */
  second?: 'checks' | 'some' | 'stripes';
  /** Each piece has a line of light near its upper edge. */
  shine?: boolean;
}

/** A pattern of many similar pieces, such as boards, bricks or stones. */
const cells =
  ({
    width,
    height,
    shift = 0,
    isRunning,
    joint = 2,
    wild = 0,
    variety = 1,
    second,
    shine,
  }: Cells): Pattern =>
  ({ face: { from, to }, main, accent, patch, line }) => {
    const { next, between } = dice(width * 31 + height);
    const isSecond = (column: number, row: number): boolean => {
      if (second === 'checks') return (row + column) % 2 !== 0;
      if (second === 'stripes') return column % 2 !== 0;
      return second === 'some' && next() < 0.16;
    };
    const toneOf = ([light, base, deep]: Paint): string => {
      const chance = next();
      if (chance < 0.3) return mix(base, light, 0.5 * variety);
      return chance < 0.8 ? base : mix(base, deep, 0.28 * variety);
    };
    const clampU = (u: number) => Math.min(to[0], Math.max(from[0], u));
    const clampV = (v: number) => Math.min(to[1], Math.max(from[1], v));
    const bend = () => (wild ? between(-wild, wild) : 0);
    const corner = (u: number, v: number): Spot => [clampU(u + bend()), clampV(v + bend())];

    /** One path for all pieces of the same tone. */
    const paths = new Map<string, string>();
    const glints: string[] = [];
    const columns = Math.ceil((to[0] - from[0]) / width) + 1;
    const rows = Math.ceil((to[1] - from[1]) / height) + 1;
    for (let column = -1; column < columns; column++)
      for (let row = -1; row < rows; row++) {
        const [shiftU, shiftV] = isRunning ? [0, (Math.abs(column) * shift) % 1] : [(row * shift) % 1, 0];
        const u = from[0] + (column + shiftU) * width;
        const v = from[1] + (row + shiftV) * height;
        const tone = toneOf(isSecond(column, row) ? accent : main);
        const [left, right] = [clampU(u + joint / 2), clampU(u + width - joint / 2)];
        const [low, high] = [clampV(v + joint / 2), clampV(v + height - joint / 2)];
        if (right - left < 0.5 || high - low < 0.5) continue;
        const piece = patch(corner(left, low), corner(right, low), corner(right, high), corner(left, high));
        paths.set(tone, (paths.get(tone) ?? '') + piece);
        const level = high - height * 0.12;
        if (shine) glints.push(line([left + width * 0.12, level], [left + width * 0.5, level]));
      }
    const ground = patch(from, [to[0], from[1]], to, [from[0], to[1]]);
    return (
      path(ground, { fill: mix(main[2], main[1], 0.25) }) +
      [...paths].map(([fill, d]) => path(d, wild ? { fill, stroke: fill, thick: 2.5 } : { fill })).join('') +
      path(glints.join(''), { stroke: '#fff', thick: 1.6, opacity: 0.4 })
    );
  };

const plain: Pattern = ({ face: { from, to }, main, patch }) =>
  path(patch(from, [to[0], from[1]], to, [from[0], to[1]]), { fill: main[1] });

/** Small marks on a plain ground, about `gap` centimetres apart: in even rows, or strewn at random. */
const strewn =
  (
    gap: number,
    mark: (kit: Kit, x: number, y: number, size: number, index: number) => string,
    isEven = true,
  ): Pattern =>
  (kit) => {
    const { from, to } = kit.face;
    const { between } = dice(gap);
    const rows = Math.ceil((to[1] - from[1]) / gap);
    const columns = Math.ceil((to[0] - from[0]) / gap);
    const marks = times(rows, (row) =>
      times(columns, (column) => {
        const bend = isEven ? 0 : between(-gap * 0.4, gap * 0.4);
        const u = from[0] + (column + (row % 2 ? 0.75 : 0.25)) * gap + bend;
        const v = from[1] + (row + 0.5) * gap + bend / 2;
        if (u > to[0] - 4 || v > to[1] - 4) return '';
        const [x, y] = kit.spot(u, v);
        // Nothing outside the picture is drawn.
        return Math.abs(x) > 680 || Math.abs(y) > 400
          ? ''
          : mark(kit, round(x), round(y), kit.scale(u, v), row * 7 + column);
      }).join(''),
    );
    return plain(kit) + marks.join('');
  };

const herringbone: Pattern = (kit) => {
  const { face, main, patch } = kit;
  const [light, base, deep] = main;
  const { from, to } = face;
  const [wide, long] = [34, 30];
  const tones = [mix(base, light, 0.3), base, mix(base, deep, 0.15)];
  const shapes: string[] = ['', '', ''];
  for (let column = 0; column * wide < to[0] - from[0]; column++)
    for (let row = -1; row * long < to[1] - from[1]; row++) {
      const u = from[0] + column * wide;
      const v = from[1] + row * long;
      const rise = column % 2 ? -wide * 0.8 : wide * 0.8;
      const clampV = (value: number) => Math.min(to[1], Math.max(from[1], value));
      const start = rise < 0 ? v + wide * 0.8 : v;
      // Rows begin at -1, hence the 3.
      shapes[(2 * row + 3) % 3] += patch(
        [u + 0.8, clampV(start + 1)],
        [u + wide - 0.8, clampV(start + rise + 1)],
        [u + wide - 0.8, clampV(start + rise + long - 1)],
        [u + 0.8, clampV(start + long - 1)],
      );
    }
  return (
    path(patch(from, [to[0], from[1]], to, [from[0], to[1]]), { fill: mix(deep, base, 0.4) }) +
    shapes.map((d, i) => path(d, { fill: tones[i] })).join('')
  );
};

/** Glass between bars: what lies behind it shows through. */
const panes: Pattern = ({ face: { from, to }, main, patch, line, ink }) => {
  const [wide, high] = [74, 112];
  const columns = Math.round((to[0] - from[0]) / wide);
  const rows = Math.round((to[1] - from[1]) / high);
  const u = (column: number) => from[0] + (column * (to[0] - from[0])) / columns;
  const v = (row: number) => from[1] + (row * (to[1] - from[1])) / rows;
  const upright = times(columns + 1, (i) => line([u(i), from[1]], [u(i), to[1]])).join('');
  const level = times(rows + 1, (i) => line([from[0], v(i)], [to[0], v(i)])).join('');
  const glints = times(columns * rows, (i) => {
    const [a, b] = [u(i % columns), v(Math.floor(i / columns))];
    return i % 3
      ? ''
      : patch(
          [a + 14, b + 10],
          [a + 26, b + 10],
          [a + wide - 12, b + high - 12],
          [a + wide - 26, b + high - 12],
        );
  }).join('');
  return (
    path(patch(from, [to[0], from[1]], to, [from[0], to[1]]), {
      fill: ink.down('#eafff6/0.3', '#d6f7e6/0.12'),
    }) +
    path(glints, { fill: '#fff', opacity: 0.26 }) +
    path(upright + level, { stroke: main[2], thick: 7 }) +
    path(upright + level, { stroke: main[1], thick: 4 })
  );
};

const tuft = ({ main }: Kit, x: number, y: number, size: number, i: number) =>
  path(
    `M${x - 5 * size} ${y - 7 * size}Q${x - 4 * size} ${y - 2 * size} ${x} ${y}Q${x - size} ${y - 6 * size} ${x + size} ${y - 11 * size}M${x} ${y}Q${x + 4 * size} ${y - 2 * size} ${x + 6 * size} ${y - 8 * size}`,
    {
      stroke: main[i % 3 ? 2 : 0],
      thick: round(2.2 * size),
      opacity: i % 3 ? 0.38 : 0.8,
    },
  );

export const patterns = {
  plain,
  panes,
  planks: cells({ width: 27, height: 210, shift: 0.37, isRunning: true }),
  deck: cells({ width: 260, height: 24, shift: 0.41, joint: 3 }),
  herringbone,
  tiles: cells({ width: 62, height: 62, joint: 3, shine: true }),
  checks: cells({ width: 62, height: 62, joint: 1.5, second: 'checks', variety: 0.5, shine: true }),
  marble: cells({ width: 120, height: 120, joint: 1.2, variety: 0.7, second: 'some', shine: true }),
  mosaic: cells({ width: 24, height: 24, joint: 3, second: 'some', variety: 1.3 }),
  tatami: cells({ width: 170, height: 86, shift: 0.5, joint: 6, variety: 0.4 }),
  flagstones: cells({ width: 74, height: 56, shift: 0.43, joint: 9, wild: 6 }),
  concrete: cells({ width: 300, height: 240, joint: 2, variety: 0.3 }),
  lawn: strewn(34, tuft, false),
  sand: strewn(
    46,
    ({ main }, x, y, size, i) =>
      path(`M${x - 16 * size} ${y}q${8 * size} ${-5 * size} ${16 * size} 0t${16 * size} 0`, {
        stroke: main[i % 2 ? 0 : 2],
        thick: round(2 * size),
        opacity: 0.4,
      }),
    false,
  ),
  snow: strewn(
    60,
    ({ main }, x, y, size, i) =>
      path(`M${x - 20 * size} ${y}q${20 * size} ${-9 * size} ${40 * size} 0`, {
        stroke: i % 2 ? '#ffffff' : main[2],
        thick: round(3 * size),
        opacity: 0.35,
      }),
    false,
  ),
  water: strewn(
    56,
    (_, x, y, size, i) =>
      path(`M${x - 20 * size} ${y}q${10 * size} ${-7 * size} ${20 * size} 0t${20 * size} 0`, {
        stroke: '#ffffff',
        thick: round(2.6 * size),
        opacity: i % 3 ? 0.28 : 0.6,
      }),
    false,
  ),
  stripes: cells({ width: 24, height: 2000, joint: 0, second: 'stripes', variety: 0 }),
  boards: cells({ width: 20, height: 2000, joint: 2, variety: 0.6 }),
  siding: cells({ width: 2000, height: 19, joint: 2, variety: 0.3 }),
  logs: cells({ width: 2000, height: 26, joint: 5, variety: 1.2 }),
  bricks: cells({ width: 34, height: 14, shift: 0.5, joint: 2.4 }),
  stones: cells({ width: 62, height: 32, shift: 0.47, joint: 4, wild: 2.5 }),
  smallTiles: cells({ width: 22, height: 22, joint: 2, variety: 0.5, shine: true }),
  dots: strewn(30, ({ accent }, x, y, size) => disc(x, y, round(4.4 * size), { fill: accent[0] })),
  flowers: strewn(
    46,
    ({ accent }, x, y, size, i) =>
      [0, 72, 144, 216, 288]
        .map((turn) =>
          disc(
            round(x + 5 * size * Math.cos((turn * Math.PI) / 180)),
            round(y + 5 * size * Math.sin((turn * Math.PI) / 180)),
            round(3.8 * size),
            { fill: accent[i % 2] },
          ),
        )
        .join('') + disc(x, y, round(2.8 * size), { fill: '#fff3c0' }),
  ),
  stars: strewn(52, ({ accent }, x, y, size) =>
    path(
      `M${x} ${y - 8 * size}L${x + 2.4 * size} ${y - 2.4 * size}L${x + 8 * size} ${y}L${x + 2.4 * size} ${y + 2.4 * size}L${x} ${y + 8 * size}L${x - 2.4 * size} ${y + 2.4 * size}L${x - 8 * size} ${y}L${x - 2.4 * size} ${y - 2.4 * size}Z`,
      { fill: accent[0] },
    ),
  ),
  damask: strewn(50, ({ main, accent }, x, y, size, i) =>
    path(
      `M${x} ${y - 17 * size}Q${x + 15 * size} ${y} ${x} ${y + 17 * size}Q${x - 15 * size} ${y} ${x} ${y - 17 * size}Z`,
      { fill: i % 2 ? accent[1] : main[0], opacity: 0.5 },
    ),
  ),
  plaster: strewn(
    90,
    ({ main }, x, y, size, i) =>
      path(
        `M${x - 30 * size} ${y}q${20 * size} ${-18 * size} ${44 * size} ${-4 * size}t${10 * size} ${16 * size}q${-30 * size} ${12 * size} ${-54 * size} ${-12 * size}Z`,
        { fill: main[i % 2 ? 0 : 2], opacity: 0.16 },
      ),
    false,
  ),
} satisfies Record<string, Pattern>;

export type PatternName = keyof typeof patterns;

declare module '#assets/rooms/art/design' {
  interface Drawings {
    patterns: PatternName;
  }
}

/** Wooden panels on the lower part of a wall. */
function panels({ face, trim, patch, line }: Kit): string {
  const { from, to } = face;
  const top = from[1] + 92;
  const [light, base, deep] = trim;
  const count = Math.max(1, Math.round((to[0] - from[0]) / 82));
  const wide = (to[0] - from[0]) / count;
  const fields = times(count, (i) => {
    const [a, b] = [from[0] + i * wide + 10, from[0] + (i + 1) * wide - 10];
    return patch([a, from[1] + 22], [b, from[1] + 22], [b, top - 14], [a, top - 14]);
  });
  return (
    path(patch(from, [to[0], from[1]], [to[0], top], [from[0], top]), { fill: base }) +
    path(fields.join(''), { fill: mix(base, light, 0.45), stroke: deep, thick: 1.6 }) +
    path(line([from[0], top], [to[0], top]), { stroke: light, thick: 5 }) +
    path(line([from[0], top - 4], [to[0], top - 4]), { stroke: deep, thick: 1.5, opacity: 0.6 })
  );
}

/** The shade on a side, and the skirting and moulding of a wall. */
function finish(kit: Kit, isLit: boolean): string {
  const { ink, face, trim, patch, line } = kit;
  const { from, to, name } = face;
  const all = patch(from, [to[0], from[1]], to, [from[0], to[1]]);
  const dark = '#3a2440';
  if (name === 'floor')
    return (
      path(patch(from, [to[0], from[1]], [to[0], from[1] + 70], [from[0], from[1] + 70]), {
        fill: ink.down(`${dark}/0.3`, `${dark}/0`),
      }) + path(all, { fill: ink.down(`#fff6d0/0`, `#fff6d0/0.2`, `${dark}/0.12`) })
    );
  if (name === 'ceiling' || name === 'slant')
    return path(all, { fill: dark, opacity: name === 'slant' ? 0.06 : 0.12 });
  const edges =
    path(patch(from, [to[0], from[1]], [to[0], from[1] + 13], [from[0], from[1] + 13]), { fill: trim[1] }) +
    path(line([from[0], from[1] + 13], [to[0], from[1] + 13]), { stroke: trim[0], thick: 2.5 }) +
    path(patch([from[0], to[1] - 9], [to[0], to[1] - 9], to, [from[0], to[1]]), { fill: trim[0] }) +
    path(line([from[0], to[1] - 10], [to[0], to[1] - 10]), { stroke: trim[2], thick: 2, opacity: 0.6 });
  if (name === 'backWall')
    return edges + path(all, { fill: ink.down(`${dark}/0.16`, `${dark}/0`, `${dark}/0.06`) });
  const near = name === 'leftWall' ? [`${dark}/0.22`, `${dark}/0.02`] : [`${dark}/0.02`, `${dark}/0.22`];
  return (
    edges + path(all, { fill: dark, opacity: isLit ? 0.03 : 0.17 }) + path(all, { fill: ink.across(...near) })
  );
}

/** Draws one covering on all sides of its area, with y down. */
export function surface(
  ink: Ink,
  space: Space,
  area: Area,
  look: SurfaceLook,
  ruin: Ruin,
  light: 'left' | 'right',
): string {
  const { toPicture } = projection(space);
  const [name, lower] = look.pattern.split('/') as [PatternName, string?];
  const draw = patterns[name];
  if (!draw) throw new Error(`unknown pattern "${look.pattern}"`);
  const paint = (of: keyof typeof paints): Paint => (look.isOld ? aged(paints[of], ruin) : paints[of]);
  const faces = facesOf(space);
  const slant = faces.find((face) => face.name === 'slant');
  /** Hides the part of a wall that lies behind the roof. */
  const belowRoof = (face: Face) => {
    if (!slant || face === slant) return {};
    const [u, v] = slant.to;
    const roof = [slant.at(0, 0), slant.at(u, 0), slant.at(u, v), slant.at(0, v)].map(toPicture);
    const d = `M-2000 -2000H2000V2000H-2000ZM${roof.map(([x, y]) => `${round(x)} ${round(-y)}`).join('L')}Z`;
    return { clip: ink.clip(`<path d="${d}" clip-rule="evenodd"/>`) };
  };
  return faces
    .filter((face) => parts[area].includes(face.name))
    .map((side) => {
      const face = part(area, side);
      const spot = (u: number, v: number): Spot => {
        const [x, y] = toPicture(face.at(u, v));
        return [round(x), round(-y)];
      };
      const join = (points: readonly Spot[]) => points.map(([u, v]) => spot(u, v).join(' ')).join('L');
      const kit: Kit = {
        ink,
        face,
        spot,
        main: paint(look.main),
        accent: paint(look.accent),
        trim: paint(look.trim),
        patch: (...corners) => `M${join(corners)}Z`,
        line: (...points) => `M${join(points)}`,
        scale(u, v) {
          const [x, y, z] = face.at(u, v);
          return toPicture([x + 1, y, z])[0] - toPicture([x, y, z])[0];
        },
      };
      // The side wall opposite the light gets most of it.
      const isLit = (light === 'left') === (face.name === 'rightWall');
      return group(belowRoof(face), draw(kit), lower ? panels(kit) : '', finish(kit, isLit));
    })
    .join('');
}
