import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';

export interface HoldersSetOptions extends LayoutOptions {
  item?: LayoutOptions;
}

/** Shows items in fixed places, one in each. */
@component('HoldersSetWindowLayoutComponent', { menu: 'Windows/Common/HoldersSetWindowLayoutComponent' })
export class HoldersSetWindowLayoutComponent extends WindowLayoutComponent {
  _holders: Node[] = [];
  readonly #items: WindowLayoutComponent[] = [];

  override setContent({ items }: { items: readonly unknown[] }): void {
    const { item = {} } = this.getOptions() as HoldersSetOptions;
    // Items without a place aren't shown.
    for (const [index, holder] of this._holders.slice(0, items.length).entries())
      this.#items.push(this._instantiateLayout(holder, item, items[index]));
  }

  getItems(): readonly WindowLayoutComponent[] {
    return this.#items;
  }
}
