import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { ToyFilter } from './ToyShopContent';

/** The tabs of the toy shop, each in its place. */
@component('ToyShopFiltersGridComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/ToyShop/ToyShopFiltersGridComponent',
})
export class ToyShopFiltersGridComponent extends WindowLayoutComponent {
  _holders: Node[] = [];
  readonly #tabs: WindowLayoutComponent[] = [];

  override setContent({ filters }: { filters: readonly ToyFilter[] }): void {
    const { filters: options = [] } = this.getOptions() as { filters?: readonly LayoutOptions[] };
    for (const [index, filter] of filters.entries()) {
      const [tab, holder, option] = [this.#tabs[index], this._holders[index], options[index]];
      if (tab) tab.setContent(filter);
      else if (holder && option) this.#tabs[index] = this._instantiateLayout(holder, option, filter);
    }
  }
}
