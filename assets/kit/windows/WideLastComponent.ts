import { Component, component } from '@quorvane/stage';
import { GridLayout } from '#scripts/meta/components/GridLayout';

/** In a grid of two columns the last one, when it is alone in its row, is as wide as both. */
@component('WideLastComponent')
export class WideLastComponent extends Component {
  /** Of one column, and between both. */
  column = 0;
  gap = 0;

  override update(): void {
    const shown = this.node.children.filter(({ active }) => active);
    const last = shown.length % 2 ? shown.at(-1) : undefined;
    const widthOf = (child: unknown) => (child === last ? 2 * this.column + this.gap : this.column);
    const wrong = shown.filter((child) => child.width !== widthOf(child));
    for (const child of wrong) child.width = widthOf(child);
    if (wrong.length) this.getComponent(GridLayout)?.updateSpacing({});
  }
}
