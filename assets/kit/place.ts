import { make, Widget } from '@quorvane/stage';

type Sides = Partial<
  Pick<Widget, 'left' | 'right' | 'top' | 'bottom' | 'horizontalCenter' | 'verticalCenter'>
>;

/** Keeps a node where it is told to be in its parent. */
export function at(sides: Sides): Widget {
  return make(Widget, sides);
}

/** As large as the parent, less a margin on each side. */
export function filling(margin: number | Sides = 0): Widget {
  const same = typeof margin === 'number' ? margin : 0;
  const sides = typeof margin === 'number' ? {} : margin;
  return make(Widget, { left: same, right: same, top: same, bottom: same, ...sides });
}
