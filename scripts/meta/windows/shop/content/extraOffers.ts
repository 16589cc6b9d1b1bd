// Offers that bring more while an event runs.

import { endOf } from './dateTimers';
import { LegacyOfferCardContentBuilder } from './LegacyOfferCardContentBuilder';
import { LegacyOfferGroupContentBuilder } from './LegacyOfferGroupContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopOfferCardContent, ShopOfferGroupHeaderContent } from './ShopWindowContent';

/** Adds the bonus of a running event, and a countdown to the event's end. */
export class LegacyExtraOfferGroupContentBuilder extends LegacyOfferGroupContentBuilder {
  /**
   * Returns the running event that gives a bonus on the group's offers, or an empty string. The group has the
   * same name as its category.
   */
  static resolveExtraEventName(groupId: string, { shopConfig, activeEvents }: ShopContext): string {
    const extra: Readonly<Record<string, number | undefined>> = shopConfig[groupId]?.extraOffers ?? {};
    return activeEvents.find((event) => extra[event]) ?? '';
  }

  protected override _getHeaderContent(groupId: string, context: ShopContext): ShopOfferGroupHeaderContent {
    const header = super._getHeaderContent(groupId, context);
    const event = LegacyExtraOfferGroupContentBuilder.resolveExtraEventName(groupId, context);
    const extra: Readonly<Record<string, number | undefined>> =
      context.shopConfig[groupId]?.extraOffers ?? {};
    const timerDate = event ? this._resolveTimerDate(context, event) : header.timerDate;
    return { ...header, timerDate, extraAmount: extra[event] ?? 0 };
  }

  protected _resolveTimerDate({ shopManager }: ShopContext, eventName: string): Date | null {
    return endOf(shopManager.eventGameManager.getEventByName(eventName));
  }
}

/** Adds the event that brings the bonus, and the amount without it. */
export class LegacyExtraOfferCardContentBuilder extends LegacyOfferCardContentBuilder {
  override build(offerId: string, category: string, context: ShopContext): ShopOfferCardContent {
    const defaultReward = context.shopState[category]?.offers?.[offerId]?.offer.give_default;
    return {
      ...super.build(offerId, category, context),
      extraEventName: LegacyExtraOfferGroupContentBuilder.resolveExtraEventName(category, context),
      oldAmount: [defaultReward].flat()[0]?.amount,
    };
  }
}
