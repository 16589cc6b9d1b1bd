import { beauty } from './beauty';
import { boxes } from './boxes';
import { carts } from './carts';
import { christmas } from './christmas';
import { cloth } from './cloth';
import { furniture } from './furniture';
import { garden } from './garden';
import { machines } from './machines';
import { music } from './music';
import { paper } from './paper';
import { parties } from './parties';
import { type Shape, steel } from './pen';
import { plumbing } from './plumbing';
import { tools } from './tools';
import { toys } from './toys';
import { treasure } from './treasure';
import { treats } from './treats';

export { contents } from './pen';

const shapes: Readonly<Record<string, Shape>> = {
  ...boxes,
  ...carts,
  ...furniture,
  ...cloth,
  ...plumbing,
  ...machines,
  ...garden,
  ...tools,
  ...treasure,
  ...beauty,
  ...treats,
  ...paper,
  ...music,
  ...toys,
  ...parties,
  ...christmas,
};

/** Returns SVG for a field of 32 × 32. `name` is without the ":" that our own shapes have in a `Layer`. */
export function shapeBody(name: string, paint = steel): string {
  const draw = shapes[name];
  if (!draw) throw new Error(`unknown shape ":${name}"`);
  return draw(paint);
}
