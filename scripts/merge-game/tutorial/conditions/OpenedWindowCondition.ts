import { globals } from '@quorvane/stage';
import { TutorialStepCondition } from '@quorvane/tesselix/engine';
import { GameFlags } from '../../../common/GameFlags';

const BUSY = [
  GameFlags.WINDOW_IS_OPEN,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.UPDATING_MERGE_STATE,
];

/** The screen is free. */
export class OpenedWindowCondition extends TutorialStepCondition {
  override check(): boolean {
    return !BUSY.some((flag) => globals[flag]);
  }
}
