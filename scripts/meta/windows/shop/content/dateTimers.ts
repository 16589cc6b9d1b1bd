// The dates to which the shop counts down.

import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import type { ShopContext } from './ShopContext';

/** When the offers of a category change, or their sale ends. Null if no such date is set. */
export function refreshDateOf(category: string, { shopState, shopConfig }: ShopContext): Date | null {
  const startedAt = shopState[category]?.startedAt;
  const { refreshTime, refreshOnEndOfDay } = shopConfig[category] ?? {};
  if (!startedAt) return null;
  if (refreshTime) return new Date(startedAt + refreshTime);
  return refreshOnEndOfDay ? new Date(timerHelper.getShopRefreshDate(startedAt)) : null;
}

/** When an event ends. */
export function endOf(event: { timeLeftForEnd?: number | false | null } | null | undefined): Date | null {
  const left = Number(event?.timeLeftForEnd);
  return left > 0 ? new Date(Date.now() + left) : null;
}

/** Returns the date to which the heading of a group counts down. */
export interface DateTimerResolver {
  resolve(groupId: string, context: ShopContext): Date | null;
}

/** For groups with the same name as their category. */
export class DefaultDateTimerResolver implements DateTimerResolver {
  resolve(groupId: string, context: ShopContext): Date | null {
    return refreshDateOf(groupId, context);
  }
}

/** For groups that disappear with their event. */
export class EventDateTimerResolver implements DateTimerResolver {
  constructor(private readonly options: { eventName?: string }) {}

  resolve(_groupId: string, { activeEventGames }: ShopContext): Date | null {
    return endOf(activeEventGames.find(({ eventName }) => eventName === this.options.eventName));
  }
}
