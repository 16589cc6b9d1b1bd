import { service } from '#scripts/common/services';
import type { EventGame } from './EventGame';
import { BattlePassEventGame } from './event-games/BattlePassEventGame';

/** Knows whether the last run of an event is still to be paid. Until then the event doesn't start again. */
export class EventDebts {
  has(event: EventGame): boolean {
    return service('TaskGameManager').isOwing(event.eventName) || isTicketPending(event);
  }
}

/** Whether the store may still deliver a battle pass for the ended run, which would pay for its levels. */
function isTicketPending(event: EventGame): boolean {
  if (!(event instanceof BattlePassEventGame) || !event.isEnded || event.hasBattlePass()) return false;
  const { purchasesSyncInProcess } = service('PaymentHelper');
  return purchasesSyncInProcess && event.getPossibleRewards({ onlyPaid: true }).length > 0;
}
