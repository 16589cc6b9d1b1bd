import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';

interface TutorialStateRecord extends ConditionRecord {
  /** Its key. */
  tutorial: string;
  isCompleted: boolean;
}

/** Another tutorial of this board has, or has not, been played. */
export class TutorialStateTutorialStepCondition extends TutorialStepCondition {
  override check({ tutorial, isCompleted }: TutorialStateRecord): boolean {
    return service('userStorage').getMergeCompletedTutorials().includes(tutorial) === isCompleted;
  }
}
