import { EventDateTimerResolver } from './EventDateTimerResolver';
import { LegacyOfferGroupContentBuilder, type OfferGroupOptions } from './LegacyOfferGroupContentBuilder';
import type { ShopContext } from './ShopContext';

/** What is sold while an event runs. */
export class LegacyEventsOfferGroupContentBuilder extends LegacyOfferGroupContentBuilder {
  constructor(options: OfferGroupOptions & { event: string }) {
    super({
      dateTimerResolver: new EventDateTimerResolver({ eventName: options.event }),
      shopManagerAvailabilityMethod: 'isEventPackSaleAllowed',
      ...options,
    });
  }

  protected override _categoryIsAvailable(context: ShopContext): boolean {
    return super._categoryIsAvailable(context) && context.activeEvents.includes(this._options.event ?? '');
  }

  protected override _offerIsAvailable(offerId: string, context: ShopContext): boolean {
    const { category, event: name = '' } = this._options;
    const { shopManager, shopConfig } = context;
    if (shopConfig[category]?.offers[offerId]?.event !== name || shopManager.isOfferBought(offerId))
      return false;
    const event = shopManager.eventGameManager.getEventByName(name);
    return super._offerIsAvailable(offerId, context) && event?.isOfferAvailable?.(offerId) !== false;
  }
}
