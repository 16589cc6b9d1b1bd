import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';
import { config } from '../../../configs/config';

/** The next item out of the storage is this one. */
export class FirstItemStorageCondition extends TutorialStepCondition {
  override check({ item }: ConditionRecord & { item: string }): boolean {
    const first = service('userStorage').getFirstItemFromStorage();
    return first !== undefined && first.id === config.merge.items[item];
  }
}
