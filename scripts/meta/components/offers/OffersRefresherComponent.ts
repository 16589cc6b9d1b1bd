import { Component, component } from '@quorvane/stage';
import { findShop } from '#scripts/common/findShop';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { ShopState } from '#scripts/legacy/components/shop/ShopState';

/** Lets the shop refresh offers that are due while their icons are on screen. */
@component('OffersRefresherComponent')
export class OffersRefresherComponent extends Component {
  /** Categories of the shop. */
  _offersToUpdate: string[] = [];
  /** Seconds. */
  _updateInterval = 1;
  #refreshTimes = new Map<string, number | null>();

  override onLoad(): void {
    // Neither updated nor saved again: the shop has just done that for the whole scene.
    this.#readTimes(findShop()?.getShopState(false, true) ?? {});
    this.schedule(this.#check, this._updateInterval);
  }

  /** A category without a refresh time may get one with the next look at the shop. */
  #check(): void {
    const now = Date.now();
    if (![...this.#refreshTimes.values()].some((time) => time === null || time <= now)) return;
    // The shop refreshes whatever is due when a context is built.
    this.#readTimes(service('LegacyShopWindowContextBuilder').build().shopState);
  }

  #readTimes(state: ShopState): void {
    this.#refreshTimes = new Map(this._offersToUpdate.map((name) => [name, refreshTimeOf(name, state)]));
  }
}

function refreshTimeOf(category: string, state: ShopState): number | null {
  const { startedAt, endedAt } = state[category] ?? {};
  const { refreshTime, refreshOnEndOfDay, downTime } = config.general.shop[category] ?? {};
  if (endedAt && downTime) return endedAt + downTime;
  if (!startedAt) return null;
  if (refreshTime) return startedAt + refreshTime;
  return refreshOnEndOfDay ? service('timerHelper').getShopRefreshDate(startedAt) : null;
}
