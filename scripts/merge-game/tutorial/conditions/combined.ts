// Conditions of lessons that are made of others.

import {
  type ConditionRecord,
  type ConditionTable,
  TutorialStepCondition,
  type World,
} from '@quorvane/tesselix/engine';

/** At least one of a list. Conditions that its table lacks don't count. */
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

/** The contrary. Of a condition that its table lacks nothing is known, so it doesn't pass either way. */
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
