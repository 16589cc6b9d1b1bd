import { Component, component, globalEvents, reportError } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { eventById } from '../helpers/eventById';
import { InterfaceEvents } from '../helpers/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '../helpers/LocalisedLabel';
import type { TimedEvent } from '../helpers/neighbours';
import { services } from '../helpers/services';
import { findShop, type Shop, type ShopCategoryRules, type ShopState } from '../helpers/shop';

/** The icon of one offer, which leads to the shop as long as there is something to buy. */
@component('SingleShopOfferInterfaceComponent', { menu: 'Ruzid/Common/Interface/SingleShopOfferIcon' })
export class SingleShopOfferInterfaceComponent extends Component {
  _offerId = '';
  /** Empty opens the shop. */
  _openAction = '';
  _timer: LocalisedLabel | null = null;
  /** Seconds. */
  _updateInterval = 1;
  /** Only offered while its event runs. */
  _isEventOffer = false;
  /** By its number. */
  _event = 1;
  #shop: Shop | null = null;
  #shopState: ShopState = {};
  #category = '';
  #eventGame: TimedEvent | null = null;

  override onLoad(): void {
    this.#shop = findShop();
    this.#shopState = this.#shop?.getShopState(false) ?? {};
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

  override onDestroy(): void {
    globalEvents.offOwner(this);
    this.unschedule(this.#updateCountdown);
  }

  /** The button calls it by name. */
  handleClick(): void {
    services.actionManager.run(this._openAction || ACTIONS.SHOW_SHOP_WINDOW).catch(reportError);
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
    const rules = (config.general.shop as Record<string, ShopCategoryRules | undefined>)[this.#category];
    const startedAt = this.#shopState[this.#category]?.startedAt;
    if (startedAt && rules?.refreshTime) {
      const seconds = this.#showTime(startedAt + rules.refreshTime - Date.now());
      if (seconds <= 0) this.node.active = false;
      return;
    }
    const left = this.#eventGame?.isActive ? this.#eventGame.timeLeftForEnd : 0;
    if (left) this.#showTime(left);
  }

  #showTime(milliseconds: number): number {
    const seconds = Math.round(milliseconds / 1000);
    showRaw(this._timer, services.timerHelper.formatCountdown(seconds));
    return seconds;
  }
}
