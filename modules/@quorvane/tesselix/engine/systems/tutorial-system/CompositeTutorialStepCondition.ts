import type { World } from '../../entities/World';
import { type ConditionRecord, TutorialStepCondition } from './TutorialStepCondition';

export type ConditionTable = Readonly<Record<string, TutorialStepCondition>>;

/** All of a list. It knows the conditions of its own table only, so a game decides how deep lists may nest. */
export class CompositeTutorialStepCondition extends TutorialStepCondition {
  constructor(private readonly _conditions: ConditionTable = {}) {
    super();
  }

  override check(
    { conditions }: ConditionRecord & { conditions?: ConditionRecord[] },
    world: World,
  ): boolean {
    return (conditions ?? []).every(
      (condition) =>
        Object.hasOwn(this._conditions, condition.type) &&
        this._conditions[condition.type].check(condition, world),
    );
  }
}
