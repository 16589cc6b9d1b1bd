import type { DateTimerResolver } from './DefaultDateTimerResolver';
import { endOf } from './refreshDate';
import type { ShopContext } from './ShopContext';

/** The group goes with its event. */
export class EventDateTimerResolver implements DateTimerResolver {
  constructor(private readonly options: { eventName?: string }) {}

  resolve(_groupId: string, { activeEventGames }: ShopContext): Date | null {
    return endOf(activeEventGames.find(({ eventName }) => eventName === this.options.eventName));
  }
}
