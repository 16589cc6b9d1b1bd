import { component, globalEvents } from '@quorvane/stage';
import { findShop } from '#scripts/common/findShop';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { BaseAttentionIndicator } from './BaseAttentionIndicator';

const FREE_DEAL = 'dailyoffer1';

/** Shows its sign while the free daily deal is available. */
@component('AvailableDailyDealIndicator', {
  menu: 'Ruzid/Common/Components/Indicators/AvailableDailyDealIndicator',
})
export class AvailableDailyDealIndicator extends BaseAttentionIndicator {
  /** Seconds. */
  _updateInterval = 60;

  override start(): void {
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, this.#bought, this);
    this.schedule(this.updateState, this._updateInterval);
    // The shop updated its deals when the scene loaded, so the cached state will do.
    this.#update(true);
  }

  updateState(): void {
    this.#update(false);
  }

  #update(cachedOnly: boolean): void {
    this.showIndicator(findShop()?.hasFreeDailyDealsOffers(cachedOnly) === true);
  }

  #bought(offerId: string): void {
    if (offerId === FREE_DEAL) this.updateState();
  }
}
