import { Component, component, globalEvents, type Node } from '@quorvane/stage';
import { findShop } from '#scripts/common/findShop';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { ShopCategoryConfig } from '#scripts/configs/general/ShopCategoryConfig';
import { timerHelper } from '../../services/timerHelper';
import { hasProducts, isStoreThere } from '../../shop/products';
import type { shopManagerComponent } from '../../shop/shopManagerComponent';
import { playSound } from '../playSound';
import { countdownText } from './countdown';

const CATEGORY = 'limitedTime';

/** True once the store has answered that it sells nothing. */
const isStoreEmpty = (): boolean => isStoreThere() && !hasProducts();

/** Opens the packs that are sold for a short time only. */
@component('limitedPacksOpenInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Windows/LimitedPacksWindow/LimitedPacksOpen',
})
export class limitedPacksOpenInterfaceMetaComponent extends Component {
  button: Node | null = null;
  timer: LocalisedLabel | null = null;
  /** Seconds. */
  updateInterval = 1.5;
  #shop: shopManagerComponent | null = null;
  /** When the current packs came on sale, in milliseconds since 1970. */
  #startedAt = 0;
  #isBusy = false;

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, this.updateData, this);
    globalEvents.on(GameEvents.LEVEL_UP, this.updateData, this);
    this.#shop = findShop();
    // The shop has just updated its state, so the cached one will do.
    this.#readShop(true);
  }

  override start(): void {
    this.updateState();
    this.schedule(() => this.updateState(), this.updateInterval);
  }

  updateData(): void {
    const { button } = this;
    const shop = this.#shop;
    if (!button) return;
    // A button without anything behind it would seem broken.
    const isForSale =
      !isStoreEmpty() &&
      shop?.isCategorySaleAllowed(CATEGORY) &&
      shop.getAvailableCategoryOffersCount(CATEGORY) > 0;
    button.active = isForSale === true;
  }

  updateState(): void {
    // The store may have answered only now.
    if (this.button && isStoreEmpty()) this.button.active = false;
    if (!this.timer) return;
    const left = this.#timeLeft();
    if (left === null) return;
    if (left > 0) showRaw(this.timer, countdownText(left));
    else if (left < 0) this.#readShop(false);
  }

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    if (this.#isBusy) return;
    this.#isBusy = true;
    playSound('buttonClick');
    await runAction(ACTIONS.SHOW_LIMITED_PACKS_WINDOW);
    this.#isBusy = false;
  }

  #readShop(cachedOnly: boolean): void {
    // `false`: the shop's state needn't be saved at once.
    this.#startedAt = this.#shop?.getShopState(false, cachedOnly)[CATEGORY]?.startedAt ?? Date.now();
    this.updateData();
  }

  /** Milliseconds, or null when the packs don't change by the clock. */
  #timeLeft(): number | null {
    const categories: Readonly<Record<string, ShopCategoryConfig | undefined>> = config.general.shop;
    const { refreshTime, refreshOnEndOfDay } = categories[CATEGORY] ?? {};
    if (refreshTime) return this.#startedAt + refreshTime - Date.now();
    return refreshOnEndOfDay ? timerHelper.getEndOfDay(this.#startedAt) - Date.now() : null;
  }
}
