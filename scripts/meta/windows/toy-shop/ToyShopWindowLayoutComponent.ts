import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { type ToyShopContent, toyShopEvents } from './ToyShopContent';

export interface ToyShopOptions extends LayoutOptions {
  filtersGrid?: LayoutOptions;
  itemsContainer?: LayoutOptions;
}

/** Toys for the festive room: groups on tabs, and the cards of the open one. */
@component('ToyShopWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/ToyShop/ToyShopWindowLayoutComponent',
})
export class ToyShopWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_SELECT_FILTER_CLICK = toyShopEvents.SELECT_FILTER_CLICK;
  static readonly EVENT_ITEM_CLICK = toyShopEvents.ITEM_CLICK;

  _filtersGridHolder: Node | null = null;
  _itemsContainerHolder: Node | null = null;
  #filters: WindowLayoutComponent | null = null;
  #items: WindowLayoutComponent | null = null;

  override setContent({ filtersGrid, itemsContainer }: ToyShopContent): void {
    const options = this.getOptions() as ToyShopOptions;
    this.#filters = this.#show(this.#filters, this._filtersGridHolder, options.filtersGrid, filtersGrid);
    this.#items = this.#show(this.#items, this._itemsContainerHolder, options.itemsContainer, itemsContainer);
  }

  #show(
    existing: WindowLayoutComponent | null,
    holder: Node | null,
    options: LayoutOptions | undefined,
    content: object,
  ): WindowLayoutComponent | null {
    if (!existing) return holder && options ? this._instantiateLayout(holder, options, content) : null;
    existing.setContent(content);
    return existing;
  }
}
