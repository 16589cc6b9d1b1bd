import { service } from '#scripts/common/services';

/** Knows which tutorials the player has completed on a board. */
export interface TutorialRegistryAdapter {
  /** Returns their keys. Called whenever the next tutorial is looked for. */
  getCompletedTutorials(): readonly string[];
}

/** Reads the completed tutorials from the merge board's own record. */
export class MergeTutorialRegistryAdapter implements TutorialRegistryAdapter {
  getCompletedTutorials(): readonly string[] {
    return service('userStorage').getMergeCompletedTutorials();
  }
}

/** Reads the completed tutorials of an event's board from the event. */
export class BoardEventGameTutorialRegistryAdapter implements TutorialRegistryAdapter {
  constructor(private readonly _eventGame: TutorialRegistryAdapter) {}

  getCompletedTutorials(): readonly string[] {
    return this._eventGame.getCompletedTutorials();
  }
}
