import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { config } from '../../../configs/config';
import { services } from '../../services';

/** The next item out of the storage is this one. */
export class FirstItemStorageCondition extends TutorialStepCondition {
  override check({ item }: ConditionRecord & { item: string }): boolean {
    const first = services.userStorage.getFirstItemFromStorage();
    return first !== undefined && first.id === config.merge.items[item];
  }
}
