import { LegacyEventsOfferGroupContentBuilder } from './LegacyEventsOfferGroupContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopOfferGroupContent } from './ShopOfferGroupContent';

/** A whole chain, as long as there is something left in it. */
export class LegacyEndlessEventsOfferGroupContentBuilder extends LegacyEventsOfferGroupContentBuilder {
  private chain: readonly string[] = [];
  /** What was to be bought next when the group was built last. */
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
