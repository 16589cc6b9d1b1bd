import type { ActionId } from '@quorvane/playrig';
import { Component, component, globalEvents } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { findShop } from '#scripts/common/findShop';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { ShopCategoryConfig } from '#scripts/configs/general/ShopCategoryConfig';
import type { ShopState } from '#scripts/legacy/components/shop/ShopState';
import type { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { EventGame } from '../../modules/events/EventGame';

/** The icon of one offer, shown while the player can buy it. It leads to the shop or to a window. */
@component('SingleShopOfferInterfaceComponent', { menu: 'Ruzid/Common/Interface/SingleShopOfferIcon' })
export class SingleShopOfferInterfaceComponent extends Component {
  _offerId = '';
  /** If empty, the shop is opened. */
  _openAction: ActionId | '' = '';
  _timer: LocalisedLabel | null = null;
  /** Seconds. */
  _updateInterval = 1;
  /** Only offered while its event runs. */
  _isEventOffer = false;
  /** The event's number. */
  _event = 1;
  #shop: shopManagerComponent | null = null;
  #shopState: ShopState = {};
  #category = '';
  #eventGame: EventGame | null = null;

  override onLoad(): void {
    this.#shop = findShop();
    // Neither updated nor saved again: the shop has just done that for the whole scene.
    this.#shopState = this.#shop?.getShopState(false, true) ?? {};
    this.#category = this.#shop?.getOfferCategoryById(this._offerId) ?? '';
    if (this._isEventOffer) this.#eventGame = eventById(this._event);
    const { START_GAME_EVENT, END_GAME_EVENT, LEVEL_UP } = GameEvents;
    for (const event of [InterfaceEvents.OFFER_PURCHASED, START_GAME_EVENT, END_GAME_EVENT, LEVEL_UP]) {
      globalEvents.on(event, this.#updateVisibility, this);
    }
    this.#updateVisibility();
    this.#updateCountdown();
    this.schedule(this.#updateCountdown, this._updateInterval);
  }

  /** The button calls it by name. */
  handleClick(): void {
    void runAction(this._openAction || ACTIONS.SHOW_SHOP_WINDOW);
  }

  #updateVisibility(): void {
    this.node.active = this.#isOffered();
  }

  #isOffered(): boolean {
    const shop = this.#shop;
    if (!shop?.isValid || (this._isEventOffer && !this.#eventGame?.isActive)) return false;
    return (
      !shop.isOfferBought(this._offerId) &&
      !shop.isOfferLockedByOtherOffers(this._offerId) &&
      !shop.isOfferLockedByRequiredResource(this._offerId) &&
      shop.isCategorySaleAllowed(this.#category)
    );
  }

  #updateCountdown(): void {
    if (!this.node.active || !this._timer) return;
    const rules = (config.general.shop as Record<string, ShopCategoryConfig | undefined>)[this.#category];
    const startedAt = this.#shopState[this.#category]?.startedAt;
    if (startedAt && rules?.refreshTime) {
      const seconds = this.#showTime(startedAt + rules.refreshTime - Date.now());
      if (seconds <= 0) this.node.active = false;
      return;
    }
    const left = this.#eventGame?.isActive ? this.#eventGame.timeLeftForEnd : 0;
    if (left) this.#showTime(left);
    // While the phone was locked the time ran out, and the shop has noticed it first.
    else if (rules?.refreshTime) this.#updateVisibility();
  }

  #showTime(milliseconds: number): number {
    const seconds = Math.round(milliseconds / 1000);
    showRaw(this._timer, service('timerHelper').formatCountdown(seconds));
    return seconds;
  }
}
