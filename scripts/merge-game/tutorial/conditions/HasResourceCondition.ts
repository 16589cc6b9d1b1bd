import { type ConditionRecord, TutorialStepCondition, type UnlockResource } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';

export interface ResourceRecord extends ConditionRecord {
  resource: UnlockResource;
}

/** The player has so much, or more. */
export class HasResourceCondition extends TutorialStepCondition {
  override check({ resource }: ResourceRecord): boolean {
    return service('userStorage').getResource(resource.type) >= resource.amount;
  }
}
