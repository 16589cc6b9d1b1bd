import { mix } from '../shapes/pen';
import { type Ink, path, round } from '../ui/draw';

export { mix };

/** The dark line around people and what they hold. */
export const LINE = '#4a2617';

export const lighter = (colour: string, share = 0.25) => mix(colour, '#fff2c8', share);
export const darker = (colour: string, share = 0.3) => mix(colour, '#3a1230', share);

/** Light, colour and shadow of cloth, and of most other things. */
export const cloth = (ink: Ink, colour: string, light = 0.22) =>
  ink.slant(lighter(colour, light), colour, darker(colour, 0.32));
export const hairPaint = (ink: Ink, colour: string) =>
  ink.slant(lighter(colour, 0.2), colour, darker(colour, 0.34));

interface Corner {
  x: number;
  y: number;
  isSharp: boolean;
}

/** A soft outline through "x,y x,y …"; a "!" makes a corner sharp. */
export function smooth(points: string): string {
  const corners = points
    .trim()
    .split(/\s+/)
    .map((text): Corner => {
      const [x, y] = text.replace('!', '').split(',').map(Number) as [number, number];
      return { x, y, isSharp: text.endsWith('!') };
    });
  const at = (i: number) => corners[(i + corners.length) % corners.length]!;
  /** How far a curve's handle is from corner `i`. `way` leads from the curve's start to its end. */
  const pull = (i: number, way: { x: number; y: number; length: number }) => {
    if (at(i).isSharp) return { x: way.x * 0.33, y: way.y * 0.33 };
    const [before, after] = [at(i - 1), at(i + 1)];
    const [x, y] = [after.x - before.x, after.y - before.y];
    const share = (way.length * 0.36) / (Math.hypot(x, y) || 1);
    return { x: x * share, y: y * share };
  };
  const curves = corners.map((from, i) => {
    const to = at(i + 1);
    const way = { x: to.x - from.x, y: to.y - from.y, length: Math.hypot(to.x - from.x, to.y - from.y) };
    const [start, end] = [pull(i, way), pull(i + 1, way)];
    return `C${[from.x + start.x, from.y + start.y, to.x - end.x, to.y - end.y, to.x, to.y].map(round).join(' ')}`;
  });
  return `M${round(corners[0]!.x)} ${round(corners[0]!.y)}${curves.join('')}Z`;
}

export type Leaf = readonly [
  x1: number,
  y1: number,
  bendX: number,
  bendY: number,
  x2: number,
  y2: number,
  width: number,
];

/** A stroke that is wide in the middle and ends in points. */
export function leaf(...[x1, y1, bendX, bendY, x2, y2, width]: Leaf): string {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  const [sideX, sideY] = [(-(y2 - y1) / length) * width, ((x2 - x1) / length) * width];
  const [from, to] = [`${round(x1)} ${round(y1)}`, `${round(x2)} ${round(y2)}`];
  const bend = (side: number) => `${round(bendX + side * sideX)} ${round(bendY + side * sideY)}`;
  return `M${from}Q${bend(1)} ${to}Q${bend(-1)} ${from}Z`;
}

/** Strands of hair or folds of cloth that catch the light, or lie in the shadow. */
export const strands = (colour: string, opacity: number, ...leaves: Leaf[]): string =>
  path(leaves.map((one) => leaf(...one)).join(''), { fill: colour, opacity });

export const heart = (x: number, y: number, size: number): string =>
  `M${x} ${y + 9 * size}C${x - 14 * size} ${y} ${x - 9 * size} ${y - 11 * size} ${x} ${y - 4 * size}C${x + 9 * size} ${y - 11 * size} ${x + 14 * size} ${y} ${x} ${y + 9 * size}Z`;

const REGION = 'x="-15%" y="-15%" width="130%" height="130%"';

/**
 * A filter that draws the dark line around all of its shapes together, as far as its region reaches. The line
 * is their blurred shape made hard again: a larger `slope` makes it harder, a lower `cut` thinner.
 */
export const outline = (name: string, size: number, slope: number, cut: number, region = REGION) =>
  [
    `<filter id="${name}" ${region} color-interpolation-filters="sRGB">`,
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${size}"/>`,
    `<feComponentTransfer result="wide"><feFuncA type="linear" slope="${slope}" intercept="${cut}"/></feComponentTransfer>`,
    `<feFlood flood-color="${LINE}"/><feComposite in2="wide" operator="in" result="edge"/>`,
    '<feMerge><feMergeNode in="edge"/><feMergeNode in="SourceGraphic"/></feMerge></filter>',
  ].join('');

/** The dark line around a bust. The smaller its region, the faster it is drawn. */
export const bustLine = (name: string, region?: string) => outline(name, 4.5, 12, -0.62, region);

/** Filters for `outlined` and for the soft lights of a face. Each picture of a person needs them once. */
export const effects = [
  '<defs>',
  outline('line8', 5.6, 12, -0.6),
  bustLine('line6'),
  outline('line3', 2.4, 8, -0.5),
  '<filter id="soft7"><feGaussianBlur stdDeviation="7"/></filter>',
  '<filter id="soft3"><feGaussianBlur stdDeviation="3"/></filter></defs>',
].join('');

/** Draws one dark line around all shapes: 8 wide in a room, 6 for a bust, 3 for small things on it. */
export const outlined = (width: 3 | 6 | 8, ...shapes: string[]): string =>
  `<g filter="url(#line${width})">${shapes.join('')}</g>`;
