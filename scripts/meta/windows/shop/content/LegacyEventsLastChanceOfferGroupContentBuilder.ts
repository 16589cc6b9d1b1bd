import { LegacyEventsOfferGroupContentBuilder } from './LegacyEventsOfferGroupContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopOfferGroupHeaderContent } from './ShopOfferGroupContent';

/** Offered once more when the event is over, and not against the clock. */
export class LegacyEventsLastChanceOfferGroupContentBuilder extends LegacyEventsOfferGroupContentBuilder {
  protected override _categoryIsAvailable(): boolean {
    return true;
  }

  protected override _getHeaderContent(groupId: string, context: ShopContext): ShopOfferGroupHeaderContent {
    return { ...super._getHeaderContent(groupId, context), timerDate: null };
  }
}
