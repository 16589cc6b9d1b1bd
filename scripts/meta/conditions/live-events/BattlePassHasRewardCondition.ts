import { MetaCondition } from '../MetaCondition';
import type { EventGame } from '../neighbours';

export interface BattlePass extends EventGame {
  getPossibleRewards(): readonly unknown[];
}

interface Events {
  getEventByName(name: string): EventGame | null | undefined;
}

/** Something of the pass is waiting to be taken. */
export class BattlePassHasRewardCondition extends MetaCondition {
  private readonly eventGame: BattlePass | null;

  constructor(eventGameManager: Events, eventName: string) {
    super();
    this.eventGame = (eventGameManager.getEventByName(eventName) ?? null) as BattlePass | null;
  }

  override check(): boolean {
    const { eventGame } = this;
    return Boolean(eventGame?.data.startedAt) && eventGame!.getPossibleRewards().length > 0;
  }
}
