import { Inject } from '@quorvane/corebits';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { MetaCondition } from '../MetaCondition';

/** The event can begin anew at a higher grade. */
export class EventGamePrestigeAvailableCondition extends MetaCondition {
  @Inject('EventGameManager') private readonly eventGameManager!: EventGameManager;
  private readonly eventName: string;

  constructor({ eventName }: { eventName: string }) {
    super();
    this.eventName = eventName;
  }

  override check(): boolean {
    return this.eventGameManager.getEventByName(this.eventName)?.isPrestigeAvailable() ?? false;
  }
}
