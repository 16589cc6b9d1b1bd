import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';

/** The button that shows the groups of offers that are hidden at first. */
@component('ShopMoreButtonComponent', { menu: 'Ruzid/Common/Windows/Layouts/Shop/ShopMoreButtonComponent' })
export class ShopMoreButtonComponent extends WindowLayoutComponent {
  static readonly EVENT_SHOW_MORE = Symbol('ShopMoreButtonComponent.EVENT_SHOW_MORE');

  /** The button calls it by name. */
  handleClick(): void {
    this.tellWindow(ShopMoreButtonComponent.EVENT_SHOW_MORE);
  }
}
