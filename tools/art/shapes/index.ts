import { boxes } from './boxes';
import { fun } from './fun';
import { home } from './home';
import { type Shape, steel } from './pen';
import { tools } from './tools';

export { contents } from './pen';

const shapes: Readonly<Record<string, Shape>> = { ...boxes, ...home, ...tools, ...fun };

export const shapeNames = () => Object.keys(shapes);

/** Vector text on a field of 32 × 32, in the colour given. */
export function shapeBody(name: string, paint = steel): string {
  const draw = shapes[name];
  if (!draw) throw new Error(`there is no shape ":${name}"`);
  return draw(paint);
}
