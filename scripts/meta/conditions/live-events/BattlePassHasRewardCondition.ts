import type { EventGameManager } from '../../modules/events/EventGameManager';
import type { BattlePassEventGame } from '../../modules/events/event-games/BattlePassEventGame';
import { MetaCondition } from '../MetaCondition';

/** Something of the pass is waiting to be taken. */
export class BattlePassHasRewardCondition extends MetaCondition {
  private readonly eventGame: BattlePassEventGame | null;

  constructor(eventGameManager: Pick<EventGameManager, 'getEventByName'>, eventName: string) {
    super();
    this.eventGame = eventGameManager.getEventByName(eventName);
  }

  override check(): boolean {
    const { eventGame } = this;
    return Boolean(eventGame?.data.startedAt) && eventGame!.getPossibleRewards().length > 0;
  }
}
