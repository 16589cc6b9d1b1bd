import { make, Widget } from '@quorvane/stage';
import { EdgeWidget } from './EdgeWidget';

type Sides = Partial<
  Pick<Widget, 'left' | 'right' | 'top' | 'bottom' | 'horizontalCenter' | 'verticalCenter'>
>;

/** The width and height that a finger needs, even where less is drawn. */
export const MIN_TOUCH_SIZE = 122;

/** Keeps a node at the given distances from the sides or the middle of its parent. */
export function at(sides: Sides): Widget {
  return make(Widget, sides);
}

/** Like `at`, but clear of the notch: for parts at the sides of a window that fills the screen. */
export function besideNotch(sides: Sides): Widget {
  return make(EdgeWidget, sides);
}

const EDGE = Symbol('edge');

/**
 * Stands for the room that the notch takes on the left and right, which changes when the phone is turned. For
 * the layer that holds a screen's buttons: `filling(edge())`.
 */
export const edge = (): typeof EDGE => EDGE;

/** Makes a node as large as its parent, less a margin on each side. */
export function filling(margin: number | Sides | typeof EDGE = 0): Widget {
  if (margin === EDGE) return make(EdgeWidget, { left: 0, right: 0, top: 0, bottom: 0 });
  const same = typeof margin === 'number' ? margin : 0;
  const sides = typeof margin === 'number' ? {} : margin;
  return make(Widget, { left: same, right: same, top: same, bottom: same, ...sides });
}
