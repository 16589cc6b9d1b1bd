import { LegacyOfferGroupContentBuilder } from './LegacyOfferGroupContentBuilder';
import { endOf } from './refreshDate';
import type { ShopContext } from './ShopContext';
import type { ShopOfferGroupContent } from './ShopOfferGroupContent';

/** Brings more of everything while one of its events runs. */
export class LegacyExtraOfferGroupContentBuilder extends LegacyOfferGroupContentBuilder {
  /** Empty when none runs. The group is called like its category. */
  static resolveExtraEventName(groupId: string, { shopConfig, activeEvents }: ShopContext): string {
    const extra: Readonly<Record<string, number | undefined>> = shopConfig[groupId]?.extraOffers ?? {};
    return activeEvents.find((event) => extra[event]) ?? '';
  }

  override build(groupId: string, context: ShopContext): ShopOfferGroupContent | null {
    const group = super.build(groupId, context);
    if (!group) return null;
    const event = LegacyExtraOfferGroupContentBuilder.resolveExtraEventName(groupId, context);
    const extra: Readonly<Record<string, number | undefined>> =
      context.shopConfig[groupId]?.extraOffers ?? {};
    const timerDate = event ? this._resolveTimerDate(context, event) : group.header.timerDate;
    return { ...group, header: { ...group.header, timerDate, extraAmount: extra[event] ?? 0 } };
  }

  protected _resolveTimerDate({ shopManager }: ShopContext, eventName: string): Date | null {
    return endOf(shopManager.eventGameManager.getEventByName(eventName));
  }
}
