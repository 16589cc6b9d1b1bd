import { type ConditionRecord, TutorialStepCondition, type World } from '@quorvane/tesselix/engine';
import { TaskCollectionManagerComponent } from '../../orders/TaskCollectionManagerComponent';

/** Exactly so many orders of the present collection have been handed in. */
export class CompletedTaskCountTutorialStepCondition extends TutorialStepCondition {
  override check({ count }: ConditionRecord & { count: number }, world: World): boolean {
    const manager = world.getEnabledComponent(TaskCollectionManagerComponent.KEY);
    return manager?.getCurrentTaskCollection().completedCount === count;
  }
}
