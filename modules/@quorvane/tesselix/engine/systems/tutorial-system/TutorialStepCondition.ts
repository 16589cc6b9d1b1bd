import type { World } from '../../entities/World';
import type { Options } from '../../models/records';

/** A condition record from the tutorial's data; `type` names the condition that reads it. */
export interface ConditionRecord extends Options {
  type: string;
}

/** Decides whether a tutorial step may start or complete. */
export class TutorialStepCondition {
  check(_condition: ConditionRecord, _world: World): boolean {
    return false;
  }
}
