import type { DrawnPicture, Insets } from '../recipe';

export type { DrawnPicture as Picture, Insets } from '../recipe';

/**
 * Attributes of a shape. `fill` and `stroke` take a colour, or a reference as `Ink` returns it; `filter`,
 * `clip` and `mask` take only a reference.
 */
export interface Look {
  fill?: string;
  stroke?: string;
  /** Width of the stroke. */
  thick?: number;
  opacity?: number;
  filter?: string;
  clip?: string;
  mask?: string;
  dash?: string;
  /** How strokes end: round when left out. */
  cap?: 'butt';
  /** An SVG transform: it can also turn and scale. */
  move?: string;
}

/**
 * The shared paints of one picture. Each call registers one and returns a reference to it. The colours of
 * gradients may have an opacity: "#fff/0.5".
 */
export interface Ink {
  /** A gradient from top to bottom. */
  down(...colours: string[]): string;
  /** A gradient from left to right. */
  across(...colours: string[]): string;
  /** Lit from the upper left, as people are. */
  slant(...colours: string[]): string;
  /** A gradient from the middle outwards. */
  round(...colours: string[]): string;
  /**
   * Without `corners`, the blurred area reaches beyond the shape by half of the shape's size. As a large area
   * takes long to draw, the shape's corners let it end where nothing is visible any more.
   */
  blur(size: number, corners?: readonly (readonly [x: number, y: number])[]): string;
  /** A soft shadow below the shape. */
  shadow(drop: number, size: number, colour: string, opacity: number): string;
  /** Replaces the shape with a line around it and a tint. `edge` and `inside` are their opacities. */
  outline(thick: number, colour: string, edge: number, inside: number): string;
  clip(shape: string): string;
  mask(shape: string): string;
}

const attributeNames: Record<Exclude<keyof Look, 'cap'>, string> = {
  fill: 'fill',
  stroke: 'stroke',
  thick: 'stroke-width',
  opacity: 'opacity',
  filter: 'filter',
  clip: 'clip-path',
  mask: 'mask',
  dash: 'stroke-dasharray',
  move: 'transform',
};

const write = (look: Look) =>
  (Object.keys(look) as (keyof Look)[])
    .map((key) => (key === 'cap' || look[key] === undefined ? '' : ` ${attributeNames[key]}="${look[key]}"`))
    .join('');

const shape = (name: string, place: string, look: Look) =>
  `<${name} ${place}${look.fill ? '' : ' fill="none"'}${write(look)} stroke-linejoin="round" stroke-linecap="${look.cap ?? 'round'}"/>`;

export const box = (x: number, y: number, width: number, height: number, corner: number, look: Look) =>
  shape('rect', `x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}"`, look);

export const disc = (x: number, y: number, radius: number, look: Look) =>
  shape('circle', `cx="${x}" cy="${y}" r="${radius}"`, look);

export const oval = (x: number, y: number, rx: number, ry: number, look: Look) =>
  shape('ellipse', `cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"`, look);

export const path = (d: string, look: Look) => shape('path', `d="${d}"`, look);

export const group = (look: Look, ...shapes: string[]) => `<g${write(look)}>${shapes.join('')}</g>`;

/** A closed shape with these corners. */
export const polygon = (corners: readonly (readonly [x: number, y: number])[]) =>
  `M${corners.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}Z`;

/** A star or a burst: `points` tips at the radius `outer`, with notches between them at `inner`. */
export function starPath(x: number, y: number, points: number, outer: number, inner: number, turn = -90) {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const angle = ((turn + (i * 180) / points) * Math.PI) / 180;
    const radius = i % 2 ? inner : outer;
    return `${round(x + radius * Math.cos(angle))} ${round(y + radius * Math.sin(angle))}`;
  });
  return `M${corners.join('L')}Z`;
}

/** A four-pointed glint with hollow sides. */
export const glintPath = (x: number, y: number, size: number) => {
  const c = size * 0.12;
  return `M${x} ${y - size}Q${x + c} ${y - c} ${x + size} ${y}Q${x + c} ${y + c} ${x} ${y + size}Q${x - c} ${y + c} ${x - size} ${y}Q${x - c} ${y - c} ${x} ${y - size}Z`;
};

/** Gives a drawing ids of its own, as they are unique only within one drawing. */
export const withOwnIds = (drawing: string, prefix: string): string =>
  drawing
    .replaceAll(/\bid="([^"]+)"/g, `id="${prefix}$1"`)
    .replaceAll(/url\(#([^)]+)\)/g, `url(#${prefix}$1)`)
    .replaceAll(/href="#([^"]+)"/g, `href="#${prefix}$1"`);

/** Returns what a picture's SVG shows, without the element around it. */
export const contentOf = (svg: string): string => svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('</svg>'));

/** Draws a picture within another one, at this height. `name` keeps its ids apart. */
export function inset(inner: DrawnPicture, name: string, x: number, y: number, size: number): string {
  const { svg, width, height } = inner;
  return `<svg x="${x}" y="${y}" width="${(size * width) / height}" height="${size}" viewBox="0 0 ${width} ${height}">${contentOf(withOwnIds(svg, `${name}-`))}</svg>`;
}

export const round = (value: number) => Math.round(value * 100) / 100;

function stops(colours: string[]) {
  return colours
    .map((entry, i) => {
      const [colour, opacity = '1'] = entry.split('/');
      const offset = colours.length > 1 ? round(i / (colours.length - 1)) : 0;
      return `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
    })
    .join('');
}

/** Returns a filter's region: the area of these corners with a margin around it. */
export function fieldAround(corners: readonly (readonly [number, number])[], margin: number): string {
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  const [left, top] = [Math.min(...xs) - margin, Math.min(...ys) - margin];
  const [width, height] = [Math.max(...xs) + margin - left, Math.max(...ys) + margin - top];
  return `filterUnits="userSpaceOnUse" x="${round(left)}" y="${round(top)}" width="${round(width)}" height="${round(height)}"`;
}

function openInk(): { ink: Ink; definitions: string[] } {
  const definitions: string[] = [];
  const define = (write: (id: string) => string) => {
    const id = `ink${definitions.length}`;
    definitions.push(write(id));
    return `url(#${id})`;
  };
  const wide = 'x="-50%" y="-50%" width="200%" height="200%"';
  const ink: Ink = {
    down: (...colours) =>
      define(
        (id) => `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops(colours)}</linearGradient>`,
      ),
    across: (...colours) => define((id) => `<linearGradient id="${id}">${stops(colours)}</linearGradient>`),
    slant: (...colours) =>
      define(
        (id) => `<linearGradient id="${id}" x1="0" y1="0" x2="0.6" y2="1">${stops(colours)}</linearGradient>`,
      ),
    round: (...colours) => define((id) => `<radialGradient id="${id}">${stops(colours)}</radialGradient>`),
    blur: (size, corners) => {
      const field = corners ? fieldAround(corners, 3 * size + 1) : wide;
      return define((id) => `<filter id="${id}" ${field}><feGaussianBlur stdDeviation="${size}"/></filter>`);
    },
    shadow: (drop, size, colour, opacity) =>
      define(
        (id) =>
          `<filter id="${id}" ${wide}><feDropShadow dx="0" dy="${drop}" stdDeviation="${size}" flood-color="${colour}" flood-opacity="${opacity}"/></filter>`,
      ),
    outline: (thick, colour, edge, inside) =>
      define(
        (id) =>
          `<filter id="${id}" ${wide}><feMorphology in="SourceAlpha" operator="dilate" radius="${thick}" result="grown"/>` +
          `<feFlood flood-color="${colour}" flood-opacity="${edge}"/><feComposite in2="grown" operator="in"/>` +
          `<feComposite in2="SourceAlpha" operator="out" result="edge"/>` +
          `<feFlood flood-color="${colour}" flood-opacity="${inside}"/><feComposite in2="SourceAlpha" operator="in"/>` +
          `<feComposite in2="edge" operator="over"/></filter>`,
      ),
    clip: (shape) => define((id) => `<clipPath id="${id}">${shape}</clipPath>`),
    mask: (shape) => define((id) => `<mask id="${id}">${shape}</mask>`),
  };
  return { ink, definitions };
}

export function picture(
  width: number,
  height: number,
  paint: (ink: Ink) => string | string[],
  insets?: Insets,
): DrawnPicture {
  const { ink, definitions } = openInk();
  const body = [paint(ink)].flat().join('');
  const defs = definitions.length ? `<defs>${definitions.join('')}</defs>` : '';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${defs}${body}</svg>`;
  return insets ? { width, height, svg, insets } : { width, height, svg };
}
