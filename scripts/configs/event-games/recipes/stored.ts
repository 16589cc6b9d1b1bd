import { service } from '#scripts/common/services';
import type { EventRecord } from '#scripts/meta/modules/events/EventState';
import type { EventName } from '../EventNames';

/** Returns when the event last began; an invalid date before its first run. */
export const startedAt = (event: EventName) => (): Date =>
  new Date(service('userStorage').getEventGameData<EventRecord>(event).startedAt ?? Number.NaN);

/** Returns when the player last paid; 0 for those who never did. */
export const lastPaidAt = (): number => service('userStorage').getParam<number>('lastPaymentDate') ?? 0;
