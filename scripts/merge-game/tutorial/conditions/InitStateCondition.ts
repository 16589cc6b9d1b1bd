import { TutorialStepCondition } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';

/** The player has never been on the board before. Stays so until they leave it, though it is saved meanwhile. */
export class InitStateCondition extends TutorialStepCondition {
  private readonly _isFirstVisit = !service('userStorage').isMergeStateInited();

  override check(): boolean {
    return this._isFirstVisit;
  }
}
