import { Component, component, Layout } from '@quorvane/stage';

/** Gives its node, and each child of it, the width that the others in the row leave. */
@component('RestOfRowComponent')
export class RestOfRowComponent extends Component {
  override update(): void {
    const row = this.node.parent;
    const layout = row?.getComponent(Layout);
    if (!row || !layout) return;
    const others = row.children.filter((child) => child !== this.node && child.active);
    // Otherwise buttons that have just appeared would stick out of the row for a frame.
    for (const child of others) child.getComponent(Layout)?.refresh();
    const margins = layout.paddingLeft + layout.paddingRight + others.length * layout.spacingX;
    const rest = others.reduce((left, { width }) => left - width, row.width - margins);
    this.node.width = Math.max(0, rest);
    for (const child of this.node.children) child.width = this.node.width;
  }
}
