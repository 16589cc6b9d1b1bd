import { blue, type Entry, green, orange, pink, type Row, red, teal, violet, yellow } from './brush';

const colours = [
  pink,
  orange,
  yellow,
  green,
  teal,
  blue,
  violet,
  red,
  '#e05ad0',
  '#7ad1ff',
  '#c6a15b',
  '#3f55b5',
  '#a9d94a',
  '#b5533f',
  '#c9a6ff',
  '#5d7088',
  '#ffb3cf',
  '#0f9ad6',
  '#8a9a2f',
  '#ff6f3d',
];

/** Returns a colour that neighbouring levels never share. */
export const levelColour = (index: number) => colours[index % colours.length]!;

/**
 * Two lines: things that wait for certain items, such as a blender without its fruit, and the same things
 * once they have them. Each recipe gives one level of both.
 */
export function pairs<Name extends string, Recipe>(
  name: Name,
  recipes: readonly Recipe[],
  draw: Record<'closed' | 'open', (recipe: Recipe, index: number) => Entry>,
): Record<`closed-${Name}` | `open-${Name}`, Row> {
  const rows: Record<string, Row> = {
    [`closed-${name}`]: recipes.map(draw.closed),
    [`open-${name}`]: recipes.map(draw.open),
  };
  return rows as Record<`closed-${Name}` | `open-${Name}`, Row>;
}
