import type { Label, Layout } from '@quorvane/stage';

/** Returns the part of a layout's width that isn't the label's: paddings, gaps and all other children. */
export function widthBeside(label: Label, layout: Layout | null): number {
  if (!layout) return 0;
  const { children } = layout.node;
  const others = children.filter((child) => child !== label.node);
  return others.reduce(
    (sum, child) => sum + child.width,
    layout.paddingLeft + layout.paddingRight + layout.spacingX * Math.max(0, children.length - 1),
  );
}
