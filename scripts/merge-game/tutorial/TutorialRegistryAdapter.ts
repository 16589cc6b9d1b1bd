import { service } from '../../common/services';

/** Where a board keeps which tutorials the player has completed on it. */
export interface TutorialRegistryAdapter {
  /** Their keys. Asked anew whenever the next tutorial is looked for. */
  getCompletedTutorials(): readonly string[];
}

/** A merge board's tutorials stand in its own record. */
export class MergeTutorialRegistryAdapter implements TutorialRegistryAdapter {
  getCompletedTutorials(): readonly string[] {
    return service('userStorage').getMergeCompletedTutorials();
  }
}

/** The tutorials of an event's board stand with the event. */
export class BoardEventGameTutorialRegistryAdapter implements TutorialRegistryAdapter {
  constructor(private readonly _eventGame: TutorialRegistryAdapter) {}

  getCompletedTutorials(): readonly string[] {
    return this._eventGame.getCompletedTutorials();
  }
}
