import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, reportError } from '@quorvane/stage';

/** The button that leads to the groups that aren't shown yet. */
@component('ShopMoreButtonComponent', { menu: 'Ruzid/Common/Windows/Layouts/Shop/ShopMoreButtonComponent' })
export class ShopMoreButtonComponent extends WindowLayoutComponent {
  static readonly EVENT_SHOW_MORE = Symbol('ShopMoreButtonComponent.EVENT_SHOW_MORE');

  /** The button calls it by name. */
  handleClick(): void {
    this.window?.events.emit(ShopMoreButtonComponent.EVENT_SHOW_MORE).catch(reportError);
  }
}
