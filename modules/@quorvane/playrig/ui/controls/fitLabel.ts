import type { Label, Layout } from '@quorvane/stage';

/** What of a layout's width isn't the label's: paddings, gaps and everything beside it. */
export function widthBeside(label: Label, layout: Layout | null): number {
  if (!layout) return 0;
  const { children } = layout.node;
  const others = children.filter((child) => child !== label.node);
  return others.reduce(
    (sum, child) => sum + child.width,
    layout.paddingLeft + layout.paddingRight + layout.spacingX * Math.max(0, children.length - 1),
  );
}
