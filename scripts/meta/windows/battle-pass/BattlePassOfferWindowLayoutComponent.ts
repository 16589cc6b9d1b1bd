import { WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component, globalEvents, record } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { ResourceIconComponent } from '../../components/ResourceIconComponent';
import { priceTextOf } from '../shop/content/buyButtonOf';

export interface BattlePassOfferWindowContent {
  offerId: string;
}

@record
export class BattlePassOfferResource {
  constructor(public resourceIcon: ResourceIconComponent | null = null) {}
}

/** Sells a pass. */
@component('BattlePassOfferWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassOfferWindowLayoutComponent',
})
export class BattlePassOfferWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_PURCHASED = Symbol();

  _resources: BattlePassOfferResource[] = [];
  _buyButton: Button | null = null;
  _price: LocalisedLabel | null = null;
  #offerId = '';
  #isDisabled = false;
  #isBought = false;

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, this.#handlePurchase, this);
  }

  override setContent({ offerId }: BattlePassOfferWindowContent): void {
    this.#offerId = offerId;
    const offer = this.#shop?.getOfferConfigById(offerId);
    if (!offer) return;
    const price = priceTextOf(offer.take);
    if (price) showRaw(this._price, price);
    for (const [index, reward] of [offer.give ?? []].flat().entries()) {
      // Always true for a pass. Only other offers choose among several lists.
      if ('type' in reward) this._resources[index]?.resourceIcon?.setReward(reward as never);
    }
  }

  /**
   * Only the first tap counts, as its payment may still be on its way. To try again, the player has to open
   * the window again.
   */
  handleBuyClick(): void {
    if (this.#isDisabled) return;
    this.#isDisabled = true;
    const isStarted = this.#shop?.purchase({ offerId: this.#offerId, source: this.window?.key ?? undefined });
    if (isStarted && this._buyButton) this._buyButton.interactable = false;
  }

  get #shop(): shopManagerComponent | null {
    return shopManagerComponent.getInstance();
  }

  #handlePurchase(offerId: string): void {
    if (offerId !== this.#offerId || this.#isBought) return;
    this.#isBought = true;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'purchase');
    const { EVENT_PURCHASED } = BattlePassOfferWindowLayoutComponent;
    this.tellWindow(EVENT_PURCHASED);
  }
}
