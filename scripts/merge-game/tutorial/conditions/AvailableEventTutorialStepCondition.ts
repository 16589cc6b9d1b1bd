import { TutorialStepCondition } from '@quorvane/tesselix/engine';
import type { TimedEvents } from '../../neighbours';
import type { EventRecord } from './ActiveEventTutorialStepCondition';

/** The event runs or may start. */
export class AvailableEventTutorialStepCondition extends TutorialStepCondition {
  private readonly _eventGameManager: Pick<TimedEvents, 'getEventByName'>;

  constructor({ eventGameManager }: { eventGameManager: Pick<TimedEvents, 'getEventByName'> }) {
    super();
    this._eventGameManager = eventGameManager;
  }

  override check({ event: name }: EventRecord): boolean {
    const event = this._eventGameManager.getEventByName(name);
    return Boolean(event?.enabled && event.isAvailable);
  }
}
