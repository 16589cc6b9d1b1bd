import { Inject } from '@quorvane/corebits';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { MetaCondition } from '../MetaCondition';

interface Options {
  group: string;
  isFirstStart: boolean;
}

/** Whether the player has yet to see the end of an event of the group. */
export class EventGameGroupCondition extends MetaCondition {
  @Inject('EventGameManager') private readonly eventGameManager!: EventGameManager;

  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { group, isFirstStart } = this.options;
    return this.eventGameManager.eventGroupIsFirstStart(group) === isFirstStart;
  }
}
