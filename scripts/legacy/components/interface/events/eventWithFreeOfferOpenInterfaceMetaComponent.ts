import { component, type Node } from '@quorvane/stage';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { eventOfferOpenInterfaceMetaComponent } from './eventOfferOpenInterfaceMetaComponent';

/** Opens an event's offers, which are bought one after the other; some of them are free. */
@component('eventWithFreeOfferOpenInterfaceMetaComponent', {
  menu: 'Ruzid/Common/Interface/EventWithFreeOfferOpenInterfaceMetaComponent',
})
export class eventWithFreeOfferOpenInterfaceMetaComponent extends eventOfferOpenInterfaceMetaComponent {
  accentIcon: Node | null = null;

  override updateState(): void {
    super.updateState();
    if (this.accentIcon && this.eventGame) this.accentIcon.active = this.#isNextFree(this.eventGame);
  }

  /** After the last offer the first one comes again. */
  #isNextFree(event: EventGame): boolean {
    const offers = Object.keys(this.shop?.getEventOffersConfig(event.eventName) || {});
    if (offers.length === 0) return false;
    const bought = (event.getParam('boughtEventOffers') as readonly unknown[] | undefined)?.length ?? 0;
    const state = this.shop?.getOfferStateById(offers[bought % offers.length]);
    return state ? state.offer?.take?.free === true : false;
  }
}
