import { Inject } from '@quorvane/corebits';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { MetaCondition } from '../MetaCondition';

interface Options {
  eventName: string;
  firstStartCondition?: MetaCondition | null;
  regularStartCondition?: MetaCondition | null;
}

/** Newcomers to an event are asked something else than those who know it. */
export class EventGameStartDependentCondition extends MetaCondition {
  @Inject('EventGameManager') private readonly eventGameManager!: EventGameManager;

  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, firstStartCondition, regularStartCondition } = this.options;
    const event = this.eventGameManager.getEventByName(eventName);
    if (!event) return false;
    const isFirst = this.eventGameManager.eventGroupIsFirstStart(event);
    return (isFirst ? firstStartCondition : regularStartCondition)?.check() ?? true;
  }
}
