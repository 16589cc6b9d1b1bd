// Groups that are sold while an event runs.

import { EventDateTimerResolver } from './dateTimers';
import { LegacyOfferGroupContentBuilder, type OfferGroupOptions } from './LegacyOfferGroupContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopOfferGroupContent, ShopOfferGroupHeaderContent } from './ShopWindowContent';

/** Shows the offers of a running event that haven't been bought yet. */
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
    // The event ends as soon as the player leaves the window, and its packs would be lost. A pass still pays.
    const isTooLate = category === 'eventPacks' && event?.timeLeftForEnd === 0;
    if (isTooLate && !shopManager.getBattlePassEventByOfferId(offerId)) return false;
    return super._offerIsAvailable(offerId, context) && event?.isOfferAvailable?.(offerId) !== false;
  }
}

/** Shows a whole chain, as long as there is something left in it. */
export class LegacyEndlessEventsOfferGroupContentBuilder extends LegacyEventsOfferGroupContentBuilder {
  /** All offers of the chain in their order, also those already bought. Set when first needed. */
  private chain: readonly string[] = [];
  /** The offer that was next when the group was last built. */
  private next: string | undefined;

  override build(groupId: string, context: ShopContext): ShopOfferGroupContent | null {
    const group = super.build(groupId, context);
    if (!group) return null;
    const next = group.layout.offers.find(({ positionIndex }) => positionIndex === 0)?.offerId;
    const skipAnimation = next === this.next;
    this.next = next;
    const { category, offerCardBuilder, offersOrderResolver } = this._options;
    if (this.chain.length === 0) {
      const rules = Object.entries(context.shopConfig[category]?.offers ?? {});
      this.chain =
        offersOrderResolver?.resolve(groupId, context) ??
        rules.filter(([, offer]) => offer.groupId === groupId).map(([id]) => id);
    }
    const offers = this.chain.map((id) => ({
      ...offerCardBuilder.build(id, category, context),
      skipAnimation,
    }));
    return { ...group, skipAnimation, layout: { offers } };
  }
}

/** For windows that sell the group once more after its event. It needs no running event and no countdown. */
export class LegacyEventsLastChanceOfferGroupContentBuilder extends LegacyEventsOfferGroupContentBuilder {
  protected override _categoryIsAvailable(): boolean {
    return true;
  }

  protected override _getHeaderContent(groupId: string, context: ShopContext): ShopOfferGroupHeaderContent {
    return { ...super._getHeaderContent(groupId, context), timerDate: null };
  }
}
