import type { TutorialRegistryAdapter } from './TutorialRegistryAdapter';

/** The tutorials of an event's board stand with the event. */
export class BoardEventGameTutorialRegistryAdapter implements TutorialRegistryAdapter {
  constructor(private readonly _eventGame: TutorialRegistryAdapter) {}

  getCompletedTutorials(): readonly string[] {
    return this._eventGame.getCompletedTutorials();
  }
}
