import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import type { TimedEvents } from '../../neighbours';

export interface EventRecord extends ConditionRecord {
  event: string;
}

export class ActiveEventTutorialStepCondition extends TutorialStepCondition {
  private readonly _eventGameManager: Pick<TimedEvents, 'getEventByName'>;

  constructor({ eventGameManager }: { eventGameManager: Pick<TimedEvents, 'getEventByName'> }) {
    super();
    this._eventGameManager = eventGameManager;
  }

  override check({ event: name }: EventRecord): boolean {
    const event = this._eventGameManager.getEventByName(name);
    return Boolean(event?.enabled && event.isActive);
  }
}
