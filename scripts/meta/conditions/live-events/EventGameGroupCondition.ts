import { Inject } from '@quorvane/corebits';
import { MetaCondition } from '../MetaCondition';
import { EVENT_GAME_MANAGER, type EventGameManager } from '../neighbours';

interface Options {
  group: string;
  isFirstStart: boolean;
}

/** Whether the player has yet to see the end of an event of the group. */
export class EventGameGroupCondition extends MetaCondition {
  @Inject(EVENT_GAME_MANAGER) private readonly eventGameManager!: EventGameManager;

  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { group, isFirstStart } = this.options;
    return this.eventGameManager.eventGroupIsFirstStart(group) === isFirstStart;
  }
}
