import type { EventGame } from '../../modules/events/EventGame';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { MetaCondition } from '../MetaCondition';

interface Options {
  eventName: string;
  tutorialId: string;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
}

interface BoardEvent extends EventGame {
  getCompletedTutorials(): readonly string[];
}

export class CompleteBoardGameTutorialCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, tutorialId, eventGameManager } = this.options;
    const event = eventGameManager.getEventByName(eventName) as BoardEvent | null | undefined;
    if (!event) throw new Error(`Not found event: ${eventName}`);
    return event.getCompletedTutorials().includes(tutorialId);
  }
}
