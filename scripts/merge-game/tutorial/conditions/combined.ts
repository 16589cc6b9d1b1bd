// Tutorial conditions that combine others.

import {
  type ConditionRecord,
  type ConditionTable,
  TutorialStepCondition,
  type World,
} from '@quorvane/tesselix/engine';

/** True when at least one condition of a list is. Types missing from the table don't count. */
export class AnyTutorialStepCondition extends TutorialStepCondition {
  constructor(private readonly _conditions: ConditionTable = {}) {
    super();
  }

  override check(
    { conditions = [] }: ConditionRecord & { conditions?: ConditionRecord[] },
    world: World,
  ): boolean {
    return conditions.some(
      (condition) =>
        Object.hasOwn(this._conditions, condition.type) &&
        this._conditions[condition.type].check(condition, world),
    );
  }
}

/**
 * True when the condition isn't. If its type is missing from the table, nothing is known of it, so this is
 * false too.
 */
export class NotTutorialStepCondition extends TutorialStepCondition {
  constructor(private readonly _conditions: ConditionTable = {}) {
    super();
  }

  override check({ condition }: ConditionRecord & { condition: ConditionRecord }, world: World): boolean {
    return (
      Object.hasOwn(this._conditions, condition.type) &&
      !this._conditions[condition.type].check(condition, world)
    );
  }
}
