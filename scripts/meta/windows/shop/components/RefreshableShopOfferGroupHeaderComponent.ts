import { type Button, component } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { GrayscaleComponent } from '../../../components/GrayscaleComponent';
import type { ShopOfferGroupHeaderContent } from '../content/ShopWindowContent';
import { ShopOfferGroupHeaderComponent } from './ShopOfferGroupHeaderComponent';

/** Seconds between two refreshes: each one costs. */
const REFRESH_INTERVAL = 1;

/** Lets the player pay for new offers. */
@component('RefreshableShopOfferGroupHeaderComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferGroupsHeaders/RefreshableShopOfferGroupHeaderComponent',
})
export class RefreshableShopOfferGroupHeaderComponent extends ShopOfferGroupHeaderComponent {
  static readonly EVENT_REFRESH_CLICK = Symbol(
    'RefreshableShopOfferGroupHeaderComponent.EVENT_REFRESH_CLICK',
  );

  _refreshButton: Button | null = null;
  _refreshPriceLabel: LocalisedLabel | null = null;
  _buttonGrayscale: GrayscaleComponent | null = null;
  #isResting = false;

  override setContent(content: ShopOfferGroupHeaderContent): void {
    super.setContent(content);
    const { refreshPrice } = content;
    // Without a price, the offers can't be replaced.
    if (this._refreshButton) this._refreshButton.node.active = refreshPrice !== undefined;
    showRaw(this._refreshPriceLabel, refreshPrice ?? '');
  }

  /** The button calls it by name. */
  handleRefreshClick(): void {
    if (this.#isResting) return;
    this.#rest(true);
    this.scheduleOnce(() => this.#rest(false), REFRESH_INTERVAL);
    const { EVENT_REFRESH_CLICK } = RefreshableShopOfferGroupHeaderComponent;
    this.tellWindow(EVENT_REFRESH_CLICK, this._content?.groupId);
  }

  #rest(on: boolean): void {
    this.#isResting = on;
    if (this._refreshButton) this._refreshButton.interactable = !on;
    if (this._buttonGrayscale) this._buttonGrayscale.grayscale = on;
  }
}
