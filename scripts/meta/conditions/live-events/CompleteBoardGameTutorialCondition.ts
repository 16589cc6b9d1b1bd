import type { EventGameManager } from '../../modules/events/EventGameManager';
import type { BoardEventGame } from '../../modules/events/event-games/miniGames';
import { MetaCondition } from '../MetaCondition';

interface Options {
  eventName: string;
  tutorialId: string;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
}

export class CompleteBoardGameTutorialCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, tutorialId, eventGameManager } = this.options;
    const event = eventGameManager.getEventByName(eventName) as BoardEventGame | null | undefined;
    if (!event) throw new Error(`Not found event: ${eventName}`);
    return event.getCompletedTutorials().includes(tutorialId);
  }
}
