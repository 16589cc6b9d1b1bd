import { TutorialStepCondition } from '@quorvane/tesselix/engine';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { EventRecord } from './ActiveEventTutorialStepCondition';

/** The event runs or may start. */
export class AvailableEventTutorialStepCondition extends TutorialStepCondition {
  private readonly _eventGameManager: Pick<EventGameManager, 'getEventByName'>;

  constructor({ eventGameManager }: { eventGameManager: Pick<EventGameManager, 'getEventByName'> }) {
    super();
    this._eventGameManager = eventGameManager;
  }

  override check({ event: name }: EventRecord): boolean {
    const event = this._eventGameManager.getEventByName(name);
    return Boolean(event?.enabled && event.isAvailable);
  }
}
