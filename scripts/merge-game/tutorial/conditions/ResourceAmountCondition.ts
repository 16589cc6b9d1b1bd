import { TutorialStepCondition } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';
import type { ResourceRecord } from './HasResourceCondition';

/** The player has exactly so much. */
export class ResourceAmountCondition extends TutorialStepCondition {
  override check({ resource }: ResourceRecord): boolean {
    return service('userStorage').getResource(resource.type) === resource.amount;
  }
}
