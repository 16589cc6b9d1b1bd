import { Component, component } from '@quorvane/stage';
import { service } from '../../../common/services';
import type { ShopContext } from '../../windows/shop/content/ShopContext';

/** Keeps offers fresh while they are on screen. */
@component('OffersRefresherComponent')
export class OffersRefresherComponent extends Component {
  /** Categories of the shop. */
  _offersToUpdate: string[] = [];
  /** Seconds. */
  _updateInterval = 1;
  #refreshTimes = new Map<string, number | null>();

  override onLoad(): void {
    this.#readTimes();
    this.schedule(this.#check, this._updateInterval);
  }

  override onDestroy(): void {
    this.unschedule(this.#check);
  }

  /** One that has no time yet may get one with the next look. */
  #check(): void {
    const now = Date.now();
    if ([...this.#refreshTimes.values()].some((time) => time === null || time <= now)) this.#readTimes();
  }

  /** The shop refreshes whatever is due when it makes the context. */
  #readTimes(): void {
    if (this._offersToUpdate.length === 0) return;
    const context = service('LegacyShopWindowContextBuilder').build();
    this.#refreshTimes = new Map(this._offersToUpdate.map((name) => [name, refreshTimeOf(name, context)]));
  }
}

function refreshTimeOf(category: string, { shopState, shopConfig }: ShopContext): number | null {
  const startedAt = shopState[category]?.startedAt;
  const { refreshTime, refreshOnEndOfDay } = shopConfig[category] ?? {};
  if (!startedAt) return null;
  if (refreshTime) return startedAt + refreshTime;
  return refreshOnEndOfDay ? service('timerHelper').getShopRefreshDate(startedAt) : null;
}
