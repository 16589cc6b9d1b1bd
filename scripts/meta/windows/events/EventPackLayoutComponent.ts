import { type LayoutOptions, WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import {
  type Button,
  component,
  globalEvents,
  type Node,
  reportError,
  Sprite,
  type SpriteFrame,
  tween,
} from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, localisedLabelOn, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { pause } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { textKeys } from '#scripts/configs/textKeys';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { EventGame } from '../../modules/events/EventGame';
import { fade, PurchaseFlight } from '../shop/components/PurchaseFlight';
import type { PurchaseFlightOptions } from '../shop/components/ShopOfferCardLayoutComponent';
import { priceTextOf } from '../shop/content/buyButtonOf';

interface Options extends LayoutOptions {
  possibleItemDropInfo?: LayoutOptions;
}

/** Milliseconds in which the player sees the new amounts. */
const VIEWING_TIME = 300;
/** Seconds between the rewards that fly away. */
const INTERVAL = 0.1;
const FLIGHT_OPTIONS: PurchaseFlightOptions = {
  speedFactor: 1,
  scaleDelay: true,
  alwaysUseResourceAnimation: true,
};

/** Sells the packs of an event one at a time. */
@component('EventPackLayoutComponent', { menu: 'Ruzid/Common/Windows/Layouts/EventPackLayoutComponent' })
export class EventPackLayoutComponent extends WindowLayoutComponent {
  _timer: LocalisedLabel | null = null;
  _crystalSprite: SpriteFrame | null = null;
  _energySprite: SpriteFrame | null = null;
  /** One for each reward, with any of the children "label", "amount", "icon" and "possibleDropsInfo". */
  _rewardHolders: Node[] = [];
  _sheen: Node | null = null;
  _light: Node | null = null;
  /** Shows the price once more, behind `_newPriceLabel`. The game's prefab has none. */
  _newPriceLabelBack: LocalisedLabel | null = null;
  _newPriceLabel: LocalisedLabel | null = null;
  _buyButton: Button | null = null;
  /** Seconds. */
  updateInterval = 1;
  #eventGame: EventGame | null = null;
  #offerId: string | undefined;
  #rewards: readonly RewardRecord[] = [];
  /** The goods are shown and fly away; then the window closes. */
  #isWorking = false;

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, this.animatePurchase, this);
  }

  override start(): void {
    this.updateState();
    this.schedule(() => this.updateState(), this.updateInterval);
  }

  override setContent(eventGame: EventGame): void {
    this.#eventGame = eventGame;
    const shop = this.#shop;
    this.#offerId = shop?.getEventCurrentOfferId(eventGame.eventName);
    // Updates the prices, one of which is read next.
    shop?.getShopState();
    const offer = this.#offerId ? shop?.getOfferConfigById(this.#offerId) : null;
    // Without an offer, everything has been bought, perhaps in another window.
    if (this._buyButton) this._buyButton.interactable = Boolean(offer);
    if (!offer) return;
    const price = priceTextOf(offer.take);
    for (const label of [this._newPriceLabelBack, this._newPriceLabel])
      label?.setString('starterPackWindowNewPrice', [price]);
    this.#rewards = [offer.give ?? []].flat(2);
    this._rewardHolders.forEach((holder, index) => {
      const reward = this.#rewards[index];
      holder.active = reward !== undefined;
      if (reward) this.#fill(holder, reward);
    });
    this.#shine();
  }

  updateState(): void {
    const left = this.#eventGame?.timeLeftForEnd;
    if (left) showRaw(this._timer, service('timerHelper').formatCountdown(Math.round(left / 1000)));
  }

  /** The buttons call these two by name. */
  onButtonClick(): void {
    const offerId = this.#offerId;
    const isStarted = offerId && this.#shop?.purchase({ offerId, source: 'eventPackWindow' });
    // The button stays off even if the player cancels the payment; he can open the window again.
    if (isStarted && this._buyButton) this._buyButton.interactable = false;
  }

  closeWindow(): void {
    this.tellWindow(WindowComponent.EVENT_CLOSE);
  }

  animatePurchase(offerId: string): void {
    if (offerId !== this.#offerId || this.#isWorking || !this.node.active) return;
    this.#isWorking = true;
    this.#showGoods().catch(reportError);
  }

  get #shop(): shopManagerComponent | null {
    return shopManagerComponent.getInstance();
  }

  #fill(holder: Node, { type, amount = 1, mergeItemId }: RewardRecord): void {
    if (amount > 1) showRaw(localisedLabelOn(holder.child('amount')), `x${amount}`);
    const icon = holder.child('icon')?.getComponent(Sprite);
    const label = localisedLabelOn(holder.child('label'));
    const frames: Record<number, SpriteFrame | null> = {
      [resourcesEnum.crystal]: this._crystalSprite,
      [resourcesEnum.energy]: this._energySprite,
    };
    if (type === resourcesEnum.mergeItem && mergeItemId !== undefined) {
      if (icon) icon.spriteFrame = service('metaHelper').getMergeItemView(mergeItemId);
      label?.setString(textKeys.item(service('mergeHelper').getMergeItemName(mergeItemId)));
      this.#explain(holder, mergeItemId);
    } else {
      if (icon && frames[type]) icon.spriteFrame = frames[type];
      if (!label) return;
      const languageHelper = service('languageHelper');
      const forms = languageHelper.get(textKeys.resourceForms(type)) || [];
      showRaw(label, `${amount} ${languageHelper.pluralize(amount, [forms].flat() as string[]) ?? ''}`);
    }
  }

  /** If the item first has to be opened or charged, like a chest, shows what will come out of it. */
  #explain(holder: Node, item: number): void {
    const { possibleItemDropInfo } = this.getOptions() as Options;
    const place = holder.child('possibleDropsInfo');
    const mergeHelper = service('mergeHelper');
    const opened = mergeHelper.getMergeItemAfterChanging(item);
    if (!opened || !place || !possibleItemDropInfo) return;
    // `false`: not only ordinary merge items, but everything.
    const drop = mergeHelper.getMergeItemGenerateItems(opened, config.merge.types.generator, false);
    if (drop.length > 0) this._instantiateLayout(place, possibleItemDropInfo, drop);
  }

  #shine(): void {
    if (this._sheen) tween(this._sheen).to(5, { angle: -360 }).set({ angle: 0 }).forever().start();
    if (!this._light) return;
    const [dim, bright] = [
      { opacity: 0, scale: 0.8 },
      { opacity: 255, scale: 1.5 },
    ];
    tween(this._light).to(1.5, dim).to(1.5, bright).forever().start();
  }

  /**
   * Shows the rewards, which have been paid already. Unblocks the player's input even if the window, which may
   * have been closing before, is gone by then.
   */
  async #showGoods(): Promise<void> {
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, true);
    globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, true);
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'purchase');
    const rewards = this.#rewards.map((reward, index) => ({
      ...reward,
      animatedNode: this._rewardHolders[index]?.child('icon') ?? null,
      isPrioritized: false,
      delay: index * INTERVAL,
    }));
    try {
      const flight = new PurchaseFlight({
        rewards,
        fading: [],
        options: FLIGHT_OPTIONS,
        isForOtherBoard: () => false,
      });
      for (const holder of this._rewardHolders) fade(holder).catch(reportError);
      // `[]`: the flight has to bring in all counters. `true`: the window closes afterwards.
      await flight.run([], true);
      await pause(VIEWING_TIME);
    } finally {
      globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, false);
      globalEvents.emit(GameEvents.BLOCK_USER_INPUT, false);
      if (this.isValid) this.closeWindow();
    }
  }
}
