import { service } from '#scripts/common/services';
import type { EventGame } from './EventGame';
import { BattlePassEventGame } from './event-games/BattlePassEventGame';

/** What the last run of an event still owes the player. No event begins again before it is paid. */
export class EventDebts {
  has(event: EventGame): boolean {
    return service('TaskGameManager').isOwing(event.eventName) || isTicketPending(event);
  }
}

/** Whether a paid ticket may still arrive, to pay for the levels of the run for which it was bought. */
function isTicketPending(event: EventGame): boolean {
  if (!(event instanceof BattlePassEventGame) || !event.isEnded || event.hasBattlePass()) return false;
  const { purchasesSyncInProcess } = service('PaymentHelper');
  return purchasesSyncInProcess && event.getPossibleRewards({ onlyPaid: true }).length > 0;
}
