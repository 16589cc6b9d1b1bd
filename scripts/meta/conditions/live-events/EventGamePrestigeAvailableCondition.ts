import { Inject } from '@quorvane/corebits';
import { MetaCondition } from '../MetaCondition';
import { EVENT_GAME_MANAGER, type EventGameManager } from '../neighbours';

/** The event can begin anew at a higher grade. */
export class EventGamePrestigeAvailableCondition extends MetaCondition {
  @Inject(EVENT_GAME_MANAGER) private readonly eventGameManager!: EventGameManager;
  private readonly eventName: string;

  constructor({ eventName }: { eventName: string }) {
    super();
    this.eventName = eventName;
  }

  override check(): boolean {
    return this.eventGameManager.getEventByName(this.eventName)?.isPrestigeAvailable() ?? false;
  }
}
