import { type ConditionRecord, HasEntityTutorialStepCondition, type World } from '@quorvane/tesselix/engine';

type HasEntityRecord = ConditionRecord & Parameters<HasEntityTutorialStepCondition['check']>[0];

export class HasNotEntityTutorialStepCondition extends HasEntityTutorialStepCondition {
  override check(condition: HasEntityRecord, world: World): boolean {
    return !super.check(condition, world);
  }
}
