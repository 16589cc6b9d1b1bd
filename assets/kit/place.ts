import { make, Widget } from '@quorvane/stage';
import { EdgeWidget } from './EdgeWidget';

type Sides = Partial<
  Pick<Widget, 'left' | 'right' | 'top' | 'bottom' | 'horizontalCenter' | 'verticalCenter'>
>;

/** As wide and as high as a finger needs it, also where less is drawn. */
export const FINGER = 122;

/** Keeps a node where it is told to be in its parent. */
export function at(sides: Sides): Widget {
  return make(Widget, sides);
}

/** The same beside the notch, for what a window that fills the screen has at its sides. */
export function besideNotch(sides: Sides): Widget {
  return make(EdgeWidget, sides);
}

const EDGE = Symbol('edge');

/** What the notch takes, left and right. For the layer that holds a screen's buttons: `filling(edge())`. */
export const edge = (): typeof EDGE => EDGE;

/** As large as the parent, less a margin on each side. */
export function filling(margin: number | Sides | typeof EDGE = 0): Widget {
  if (margin === EDGE) return make(EdgeWidget, { left: 0, right: 0, top: 0, bottom: 0 });
  const same = typeof margin === 'number' ? margin : 0;
  const sides = typeof margin === 'number' ? {} : margin;
  return make(Widget, { left: same, right: same, top: same, bottom: same, ...sides });
}
