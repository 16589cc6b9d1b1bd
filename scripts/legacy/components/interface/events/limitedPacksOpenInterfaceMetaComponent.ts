import { Component, component, globalEvents, type Node } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { InterfaceEvents } from '#scripts/meta/components/helpers/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/meta/components/helpers/LocalisedLabel';
import type { ShopCategoryRules } from '#scripts/meta/components/helpers/shop';
import { timerHelper } from '../../services/timerHelper';
import { playSound, runAction } from '../hudServices';
import { countdownText } from './countdown';
import { findHudShop, type HudShop } from './HudShop';

const CATEGORY = 'limitedTime';

/** Opens the packs that are sold for a short time only. */
@component('limitedPacksOpenInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Windows/LimitedPacksWindow/LimitedPacksOpen',
})
export class limitedPacksOpenInterfaceMetaComponent extends Component {
  button: Node | null = null;
  timer: LocalisedLabel | null = null;
  /** Seconds. */
  updateInterval = 1.5;
  #shop: HudShop | null = null;
  /** Milliseconds since 1970. */
  #startedAt = 0;
  #isBusy = false;

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, this.updateData, this);
    globalEvents.on(GameEvents.LEVEL_UP, this.updateData, this);
    this.#shop = findHudShop();
    this.#readShop();
  }

  override start(): void {
    this.updateState();
    this.schedule(() => this.updateState(), this.updateInterval);
  }

  override onDestroy(): void {
    globalEvents.offOwner(this);
  }

  updateData(): void {
    if (this.button) this.button.active = this.#shop?.isCategorySaleAllowed(CATEGORY) === true;
  }

  updateState(): void {
    if (!this.timer) return;
    const left = this.#timeLeft();
    if (left === null) return;
    if (left > 0) showRaw(this.timer, countdownText(left));
    else if (left < 0) this.#readShop();
  }

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    if (this.#isBusy) return;
    this.#isBusy = true;
    playSound('buttonClick');
    await runAction(ACTIONS.SHOW_LIMITED_PACKS_WINDOW);
    this.#isBusy = false;
  }

  #readShop(): void {
    this.#startedAt = this.#shop?.getShopState(false)[CATEGORY]?.startedAt ?? Date.now();
    this.updateData();
  }

  /** Milliseconds, or null when the packs don't change by the clock. */
  #timeLeft(): number | null {
    const categories: Readonly<Record<string, ShopCategoryRules | undefined>> = config.general.shop;
    const { refreshTime, refreshOnEndOfDay } = categories[CATEGORY] ?? {};
    if (refreshTime) return this.#startedAt + refreshTime - Date.now();
    return refreshOnEndOfDay ? timerHelper.getEndOfDay(this.#startedAt) - Date.now() : null;
  }
}
