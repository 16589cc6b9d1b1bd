import { Component, component, globalEvents } from '@quorvane/stage';
import { findShop } from '#scripts/common/findShop';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';

/** Hides its node once an offer is bought. Not used yet. */
@component('OfferStatusComponent', { menu: 'Ruzid/Common/Components/OfferStatusComponent' })
export class OfferStatusComponent extends Component {
  _offerId = '';

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, this.#update, this);
    this.#update();
  }

  #update(): void {
    this.node.active = findShop()?.isOfferBought(this._offerId) !== true;
  }
}
