import type { Label, Layout } from '@quorvane/stage';

/** Returns the width of all else in the label's layout: paddings, gaps and other children, even hidden. */
export function widthBeside(label: Label, layout: Layout | null): number {
  if (!layout) return 0;
  const { children } = layout.node;
  const others = children.filter((child) => child !== label.node);
  return others.reduce(
    (sum, child) => sum + child.width,
    layout.paddingLeft + layout.paddingRight + layout.spacingX * Math.max(0, children.length - 1),
  );
}
