import type { Paint } from '#assets/rooms/art/paints';
import type { Point, Projection, Spot } from '#assets/rooms/art/space';
import { mix } from '../../shapes/pen';
import { disc, group, type Ink, oval, path, polygon, round } from '../../ui/draw';
import { colours } from '../../ui/palette';

/** A part of a thing, such as a table's leg. All lengths are in centimetres. */
export interface Solid {
  /** The middle of its lower side. */
  at: Point;
  /** Width, height and depth. */
  size: Point;
  /** How far it is visible beyond its size, as light is. */
  spread?: number;
  /** A flat drawing: it faces the viewer even if the thing is turned, and throws no shadow on a wall. */
  isDrawing?: true;
  /** Radius of the part that touches the ground. Without it the solid stands there like a box. */
  foot?: number;
  /** How round the edges of a box are. */
  roundness?: number;
  /** The radius of a round body's flat upper side. */
  lid?: number;
  /** Doesn't fade on old things. */
  isFresh?: true;
  /** A lamp's light, which old lamps don't have. */
  isLight?: true;
  /** A round body's parts below and above this height. */
  cut?(level: number): [Solid, Solid];
  /** A hoop around the upper end, which is drawn after the solid. */
  hoop?: Solid;
  draw(pen: Pen): string;
}

/** Converts a thing's own coordinates to those of the picture. */
export interface Pen {
  ink: Ink;
  /** Returns a place in the picture, with y down. */
  to(x: number, y: number, z: number): Spot;
  /** Units for each centimetre at this place. */
  scale(x: number, y: number, z: number): number;
  /** The viewer's eye, in the thing's own coordinates. */
  eye: Point;
  /** How much light each of the thing's own sides gets. */
  lit: { left: number; right: number; front: number; back: number };
}

type Side = 'top' | 'bottom' | 'front' | 'back' | 'left' | 'right';

/** Returns the colour of a paint in this much light, from 0 to 1. */
function shadeOf([light, base, deep]: Paint, amount: number): string {
  if (amount > 0.5) return mix(base, light, Math.min(1, (amount - 0.5) * 2));
  return mix(deep, base, Math.max(0, amount * 2));
}

/** Returns the corners of each side of a box, moved inwards by `inset`, or by less if the box is thin. */
function corners([x, y, z]: Point, [w, h, d]: Point, inset: number) {
  const r = Math.min(inset, w / 2.05, h / 2.05, d / 2.05);
  const [x0, x1, y0, y1, z0, z1] = [
    x - w / 2 + r,
    x + w / 2 - r,
    y + r,
    y + h - r,
    z - d / 2 + r,
    z + d / 2 - r,
  ];
  const sides: Record<Side, Point[]> = {
    top: [
      [x0, y1, z0],
      [x1, y1, z0],
      [x1, y1, z1],
      [x0, y1, z1],
    ],
    bottom: [
      [x0, y0, z0],
      [x1, y0, z0],
      [x1, y0, z1],
      [x0, y0, z1],
    ],
    front: [
      [x0, y1, z1],
      [x1, y1, z1],
      [x1, y0, z1],
      [x0, y0, z1],
    ],
    back: [
      [x0, y1, z0],
      [x1, y1, z0],
      [x1, y0, z0],
      [x0, y0, z0],
    ],
    left: [
      [x0, y1, z0],
      [x0, y1, z1],
      [x0, y0, z1],
      [x0, y0, z0],
    ],
    right: [
      [x1, y1, z0],
      [x1, y1, z1],
      [x1, y0, z1],
      [x1, y0, z0],
    ],
  };
  return { sides, r, x0, x1, y0, y1, z0, z1 };
}

/** A body with soft edges: the rounder, the more it looks like a cushion. */
export function block(at: Point, size: Point, paint: Paint, roundness = 1.5): Solid {
  return {
    at,
    size,
    roundness,
    draw({ ink, to, scale, eye, lit }) {
      const { sides, r, x0, x1, y0, y1, z0, z1 } = corners(at, size, roundness);
      const seen: [Side, number][] = [];
      if (eye[1] < y0) seen.push(['bottom', 0.1]);
      if (eye[0] < x0) seen.push(['left', lit.left]);
      if (eye[0] > x1) seen.push(['right', lit.right]);
      if (eye[2] < z0) seen.push(['back', lit.back]);
      if (eye[2] > z1) seen.push(['front', lit.front]);
      if (eye[1] > y1) seen.push(['top', 0.92]);
      // The sides are drawn smaller by `r`. This round line makes up for it, and softens the edges.
      const thick = round(2 * r * scale(...at));
      return seen
        .map(([side, light]) => {
          const fill =
            side === 'top'
              ? shadeOf(paint, light)
              : ink.down(shadeOf(paint, light + 0.1), shadeOf(paint, light - 0.12));
          const edge = shadeOf(paint, light);
          const d = polygon(sides[side].map((point) => to(...point)));
          return path(d, { fill, stroke: edge, thick });
        })
        .join('');
    },
  };
}

/** A round body. `top`, the radius of its upper end, makes it a cone, a pot or a lampshade. */
export function drum(at: Point, radius: number, height: number, paint: Paint, top = radius): Solid {
  const wide = 2 * Math.max(radius, top);
  return {
    at,
    size: [wide, height, wide],
    foot: radius,
    lid: top,
    cut(level) {
      const [x, y, z] = at;
      const below = level - y;
      const there = radius + ((top - radius) * below) / height;
      return [drum(at, radius, below, paint, there), drum([x, level, z], there, height - below, paint, top)];
    },
    draw({ ink, to, scale, eye }) {
      const [x, y, z] = at;
      const ring = (r: number, level: number) => {
        const [cx, cy] = to(x, level, z);
        // One of the two steps leads away from the viewer, whichever way the thing is turned.
        const steps = [to(x, level, z + 1), to(x + 1, level, z)].map(([, near]) => Math.abs(near - cy));
        return { cx, cy, rx: r * scale(x, level, z), ry: Math.max(...steps) * r };
      };
      const foot = ring(radius, y);
      const head = ring(top, y + height);
      const wall = `M${round(foot.cx - foot.rx)} ${round(foot.cy)}L${round(head.cx - head.rx)} ${round(head.cy)}A${round(head.rx)} ${round(head.ry)} 0 0 1 ${round(head.cx + head.rx)} ${round(head.cy)}L${round(foot.cx + foot.rx)} ${round(foot.cy)}A${round(foot.rx)} ${round(foot.ry)} 0 0 1 ${round(foot.cx - foot.rx)} ${round(foot.cy)}Z`;
      const [light, base, deep] = paint;
      const lid =
        eye[1] > y + height
          ? oval(round(head.cx), round(head.cy), round(head.rx), round(head.ry), {
              fill: mix(base, light, 0.8),
            })
          : '';
      const under =
        eye[1] < y
          ? oval(round(foot.cx), round(foot.cy), round(foot.rx), round(foot.ry), { fill: deep })
          : '';
      return path(wall, { fill: ink.across(mix(base, light, 0.6), base, deep) }) + lid + under;
    },
  };
}

/** A ball that lies on `at`. With a `squash` of less than 1 it is flat, with more it is tall, as a flame. */
export function ball(at: Point, radius: number, paint: Paint, squash = 1): Solid {
  return {
    at,
    size: [2 * radius, 2 * radius * squash, 2 * radius],
    foot: radius * 0.7,
    draw({ ink, to, scale }) {
      const [x, y] = to(at[0], at[1] + radius * squash, at[2]);
      const r = radius * scale(...at);
      return (
        oval(round(x), round(y), round(r), round(r * squash), { fill: ink.down(...paint) }) +
        oval(round(x - r * 0.3), round(y - r * squash * 0.4), round(r * 0.28), round(r * squash * 0.16), {
          fill: '#fff',
          opacity: 0.45,
        })
      );
    },
  };
}

/** A drawing that always faces the viewer. Its units are centimetres from its foot, with y down. */
export function card(at: Point, width: number, height: number, draw: (ink: Ink) => string): Solid {
  return {
    at,
    size: [width, height, 2],
    isDrawing: true,
    foot: width * 0.22,
    draw({ ink, to, scale }) {
      const [x, y] = to(...at);
      return group(
        { move: `translate(${round(x)} ${round(y)}) scale(${round(scale(...at) * 1000) / 1000})` },
        draw(ink),
      );
    },
  };
}

/**
 * Leaves almost no shadow on the ground. It is for things that lie flat, grow out of the ground, or stand in
 * front of others or on them. A foot of 0 would be taken for none, and give them the shadow of a box.
 */
export const withoutShadow = (solid: Solid): Solid => ({ ...solid, foot: 1 });

/** Widens the shadow of a drawing that touches the ground with its whole width, such as a heap. */
export const heaped = (solid: Solid): Solid => ({ ...solid, foot: solid.size[0] * 0.45 });

/** Keeps the colours of a part when the thing is old, such as those of snow or of the view from a window. */
export const unfading = (solid: Solid): Solid => ({ ...solid, isFresh: true });

export const glow = (at: Point, radius: number, colour = '#ffe49a'): Solid => ({
  // Drawn at `at`, but sorted further in front, so that the light covers its lamp.
  at: [at[0], at[1], at[2] + radius / 4],
  size: [1, 1, 1],
  spread: radius,
  isLight: true,
  draw({ ink, to, scale }) {
    const [x, y] = to(...at);
    return disc(round(x), round(y), round(radius * scale(...at)), {
      fill: ink.round(`${colour}/0.55`, `${colour}/0.2`, `${colour}/0`),
    });
  },
});

/** The side to which the front points. */
type Turn = 'front' | 'left' | 'right';

/** `out` turns a point with its thing, `back` reverses that. */
const turns: Record<Turn, { out(point: Point): Point; back(point: Point): Point }> = {
  front: { out: (point) => point, back: (point) => point },
  right: { out: ([x, y, z]) => [z, y, -x], back: ([x, y, z]) => [-z, y, x] },
  left: { out: ([x, y, z]) => [-z, y, x], back: ([x, y, z]) => [z, y, -x] },
};

/** Moves, turns or resizes a part of a larger thing, such as a chair at its table or one of two lamps. */
export function moved(
  solids: readonly Solid[],
  by: Point,
  { faces = 'front', size: zoom = 1 }: { faces?: Turn; size?: number } = {},
): Solid[] {
  const { out, back } = turns[faces];
  const place = ([x, y, z]: Point): Point => {
    const [tx, ty, tz] = out([x, y, z]);
    return [by[0] + tx * zoom, by[1] + ty * zoom, by[2] + tz * zoom];
  };
  const lightOf = ({ left, right, front, back }: Pen['lit']): Pen['lit'] => {
    if (faces === 'front') return { left, right, front, back };
    return faces === 'right'
      ? { left: front, right: back, front: right, back: left }
      : { left: back, right: front, front: left, back: right };
  };
  return solids.map((solid) => {
    const { cut } = solid;
    const [width, height, depth] = solid.size;
    const isAcross = faces !== 'front' && !solid.isDrawing;
    return {
      ...solid,
      at: place(solid.at),
      size: [(isAcross ? depth : width) * zoom, height * zoom, (isAcross ? width : depth) * zoom],
      ...(solid.spread && { spread: solid.spread * zoom }),
      ...(solid.foot && { foot: solid.foot * zoom }),
      ...(solid.lid && { lid: solid.lid * zoom }),
      ...(cut && {
        cut: (level) => moved(cut((level - by[1]) / zoom), by, { faces, size: zoom }) as [Solid, Solid],
      }),
      draw: ({ ink, to, scale, eye, lit }) =>
        solid.draw({
          ink,
          to: (...point) => to(...place(point)),
          scale: (...point) => scale(...place(point)) * zoom,
          eye: back([(eye[0] - by[0]) / zoom, (eye[1] - by[1]) / zoom, (eye[2] - by[2]) / zoom]),
          lit: lightOf(lit),
        }),
    };
  });
}

const ends = ({ at, size }: Solid, axis: 0 | 1 | 2): [number, number] =>
  axis === 1 ? [at[1], at[1] + size[1]] : [at[axis] - size[axis] / 2, at[axis] + size[axis] / 2];

/** Returns whether a plane separates the two solids, with `front` on the viewer's side. */
function hides(front: Solid, rear: Solid, eye: Point): boolean {
  const axes = [2, 1, 0] as const;
  return axes.some((axis) => {
    const [rear0, rear1] = ends(rear, axis);
    const [front0, front1] = ends(front, axis);
    // Neighbours may overlap by so many centimetres.
    const slack = 0.6;
    return (
      (front0 >= rear1 - slack && eye[axis] >= rear1 - slack) ||
      (front1 <= rear0 + slack && eye[axis] <= rear0 + slack)
    );
  });
}

/** Returns whether a hoop lies around a body, as on a barrel. */
function isAround(hoop: Solid, body: Solid): boolean {
  const level = hoop.at[1] + hoop.size[1];
  const [low, high] = ends(body, 1);
  if (!hoop.cut || !body.cut || level < low + 1 || level > high - 1) return false;
  // The foot of what is above the cut is the circle at this level.
  const [[, outer], [, inner]] = [hoop.cut(level), body.cut(level)];
  const apart = Math.hypot(outer.at[0] - inner.at[0], outer.at[2] - inner.at[2]);
  return apart + (inner.foot ?? 0) <= (outer.foot ?? 0);
}

/**
 * Cuts a body at each of its hoops, as the part above a hoop hides the hoop's back. A hoop has to come later
 * in the list than its body.
 */
function hooped(solids: readonly Solid[]): Solid[] {
  const left = [...solids];
  const done: Solid[] = [];
  for (let body = left.shift(); body; body = left.shift()) {
    const hoops = left.filter((other) => isAround(other, body!));
    // The lowest hoop comes first, as the part below it isn't checked again.
    const [hoop] = hoops.sort((a, b) => ends(a, 1)[1] - ends(b, 1)[1]);
    if (hoop) {
      const [below, above] = body.cut!(ends(hoop, 1)[1]);
      done.push({ ...below, hoop });
      left.unshift(above);
    } else done.push(body);
  }
  return done;
}

/** Sorts the solids from back to front. */
export function inOrder(solids: readonly Solid[], eye: Point): Solid[] {
  const left = [...solids];
  const ordered: Solid[] = [];
  while (left.length > 0) {
    // If planes separate two solids in both orders, neither hides the other. If several hide each other in a
    // circle, the first in the list is taken.
    const next = left.findIndex((a) =>
      left.every((b) => a === b || (b.hoop !== a && (!hides(a, b, eye) || hides(b, a, eye)))),
    );
    ordered.push(...left.splice(Math.max(next, 0), 1));
  }
  return ordered;
}

export interface Drawn {
  /** Half of the picture's size, measured from the middle of the thing's base. */
  reach: { x: number; y: number };
  draw(ink: Ink): string;
}

interface Standing {
  at: Point;
  faces?: Turn;
  /** A factor for all lengths of the thing. */
  size?: number;
  light?: 'left' | 'right';
  /** Whether the thing throws its shadow on the ground, on the wall behind it, or not at all. */
  shadow?: 'ground' | 'wall' | 'none';
  /** Whether it moves forward if it would otherwise go through the back wall. */
  isBounded?: boolean;
  /** Draws the bodies, which are sorted from back to front. By default, they look new. */
  paint?(solids: readonly Solid[], pen: Pen): string;
}

const fresh = (solids: readonly Solid[], pen: Pen): string => solids.map((solid) => solid.draw(pen)).join('');

/** A thing in its place; the middle of the drawing is where it stands. */
export function place(solids: readonly Solid[], { toPicture, eye }: Projection, standing: Standing): Drawn {
  const {
    at,
    faces = 'front',
    size = 1,
    light = 'left',
    shadow = 'ground',
    isBounded,
    paint = fresh,
  } = standing;
  const { out: turned, back } = turns[faces];
  const rear = Math.min(
    ...solids
      .flatMap((solid) => corners(solid.at, solid.size, 0).sides.top)
      .map((point) => turned(point)[2] * size),
  );
  // The wall is at 0, and things stay 2 cm away from it.
  const z0 = isBounded ? Math.max(at[2], 2 - rear) : at[2];
  const [middleX, middleY] = toPicture(at);
  const world = (x: number, y: number, z: number): Point => {
    const [tx, ty, tz] = turned([x, y, z]);
    return [at[0] + tx * size, at[1] + ty * size, z0 + tz * size];
  };
  const to = (x: number, y: number, z: number): Spot => {
    const [px, py] = toPicture(world(x, y, z));
    return [px - middleX, middleY - py];
  };
  const scale = (x: number, y: number, z: number): number => {
    const [wx, wy, wz] = world(x, y, z);
    return Math.abs(toPicture([wx + 1, wy, wz])[0] - toPicture([wx, wy, wz])[0]) * size;
  };
  const ownEye = back([(eye[0] - at[0]) / size, (eye[1] - at[1]) / size, (eye[2] - z0) / size]);
  // How much light falls on the side towards the viewer, on that towards the window, and on the one opposite.
  const bright = { near: 0.62, lit: 0.74, dark: 0.3 };
  const [litLeft, litRight] = light === 'left' ? [bright.lit, bright.dark] : [bright.dark, bright.lit];
  const lit = {
    front: { left: litLeft, right: litRight, front: bright.near, back: bright.near },
    right: { left: bright.near, right: bright.near, front: litRight, back: litLeft },
    left: { left: bright.near, right: bright.near, front: litLeft, back: litRight },
  }[faces];
  const points = solids.flatMap((solid) =>
    Object.values(corners(solid.at, solid.size, 0).sides)
      .flat()
      .map((point) => to(...point)),
  );
  // Room for the shadow or soft edges, and for light.
  const margin =
    (shadow === 'none' ? 14 : 44) +
    Math.max(...solids.map(({ at: middle, spread = 0 }) => spread * scale(...middle)));
  const reach = {
    x: Math.max(...points.map(([x]) => Math.abs(x))) + margin,
    y: Math.max(...points.map(([, y]) => Math.abs(y))) + margin,
  };
  return {
    reach,
    draw(ink) {
      const pen: Pen = { ink, to, scale, eye: ownEye, lit };
      const shade = shadow === 'none' ? '' : shadowOf(solids, pen, shadow, light);
      return shade + paint(inOrder(hooped(solids), ownEye), pen);
    },
  };
}

const ring = ([x, y, z]: Point, radius: number, depth = radius): Point[] =>
  Array.from({ length: 16 }, (_, i) => [
    x + radius * Math.cos((i * Math.PI) / 8),
    y,
    z + depth * Math.sin((i * Math.PI) / 8),
  ]);

/** How far a shadow lies away from the window and down, in units, and how soft and dark it is. */
const shadows = {
  foot: { by: [3, 2], soft: 2, opacity: 0.4 },
  ground: { by: [26, 9], soft: 7, opacity: 0.3 },
  wall: { by: [11, 15], soft: 6, opacity: 0.26 },
} as const;

/** Height in centimetres at which a thing throws its full shadow. A carpet has almost none. */
const FULL_SHADOW_HEIGHT = 30;
/** However wide a drawing is, its base reaches no further towards the viewer. */
const MAX_SHADOW_DEPTH = 40;

/** Draws a dark line where a thing stands, and its shadow away from the window. */
function shadowOf(
  solids: readonly Solid[],
  { ink, to }: Pen,
  on: 'ground' | 'wall',
  light: 'left' | 'right',
): string {
  const away = light === 'left' ? 1 : -1;
  // On the ground, only low parts throw a shadow; on a wall, all but thin ones and drawings.
  const touching = solids.filter(({ at, size, isDrawing }) =>
    on === 'ground' ? at[1] < 12 : size[0] > 6 && !isDrawing,
  );
  if (touching.length === 0) return '';
  const feet = touching.map(({ at, size, foot }) => {
    const { sides } = corners(at, size, 0);
    const ground = foot ? ring(at, foot, Math.min(foot, MAX_SHADOW_DEPTH)) : sides.bottom;
    const points =
      on === 'ground' ? ground.map(([x, , z]) => to(x, 0, z)) : sides.back.map((point) => to(...point));
    return { points, share: on === 'ground' ? Math.min(1, (at[1] + size[1]) / FULL_SHADOW_HEIGHT) : 1 };
  });
  return [shadows[on], shadows.foot]
    .map(({ by: [x, y], soft, opacity }) => {
      const shapes = feet.map(({ points, share }) =>
        points.map(([px, py]): Spot => [px + away * x * share, py + y * share]),
      );
      return group(
        { opacity, filter: ink.blur(soft, shapes.flat()) },
        path(shapes.map(polygon).join(''), { fill: colours.shadow }),
      );
    })
    .join('');
}
