import { Tutorial, type TutorialData } from './Tutorial';

/** Where the tutorials of a board come from, and in which order. */
export class TutorialRegistry {
  getTutorial(key: string): Tutorial | null {
    return Tutorial.from(this._getTutorialData(key));
  }

  getNextTutorial(currentKey?: string): Tutorial | null {
    return Tutorial.from(this._getNextTutorialData(currentKey));
  }

  protected _getTutorialData(_key: string): TutorialData | null {
    return null;
  }

  protected _getNextTutorialData(_currentKey = ''): TutorialData | null {
    return null;
  }
}
