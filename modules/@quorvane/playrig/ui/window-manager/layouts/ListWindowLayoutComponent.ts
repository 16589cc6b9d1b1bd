import { component, type Node } from '@quorvane/stage';
import type { LayoutOptions } from '../WindowOptions';
import { WindowLayoutComponent } from './WindowLayoutComponent';

export interface ListOptions extends LayoutOptions {
  /** The layout that shows each item. */
  item?: LayoutOptions;
}

/** Shows a list, each item in a layout of its own. */
@component('ListWindowLayoutComponent', { menu: 'UI-Kit/WindowManager/ListWindowLayoutComponent' })
export class ListWindowLayoutComponent extends WindowLayoutComponent {
  _listRoot: Node | null = null;

  /** Replaces what was shown before. */
  override setContent({ items }: { items: readonly unknown[] }): void {
    const root = this._listRoot ?? this.node;
    const { item } = this.getOptions() as ListOptions;
    this._clearRoot(root);
    if (item) for (const content of items) this._instantiateLayout(root, item, content);
  }
}
