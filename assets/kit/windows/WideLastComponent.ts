import { Component, component } from '@quorvane/stage';
import { GridLayout } from '#scripts/meta/components/GridLayout';

/** In a grid of two columns, makes the last item as wide as both when it is alone in its row. */
@component('WideLastComponent')
export class WideLastComponent extends Component {
  /** The width of a column, and the distance between the two. */
  column = 0;
  gap = 0;

  override update(): void {
    const shown = this.node.children.filter(({ active }) => active);
    const last = shown.length % 2 ? shown.at(-1) : undefined;
    const widthOf = (child: unknown) => (child === last ? 2 * this.column + this.gap : this.column);
    const wrong = shown.filter((child) => child.width !== widthOf(child));
    for (const child of wrong) child.width = widthOf(child);
    // The grid doesn't notice new widths of its items. This call only makes it arrange them again.
    if (wrong.length) this.getComponent(GridLayout)?.updateSpacing({});
  }
}
