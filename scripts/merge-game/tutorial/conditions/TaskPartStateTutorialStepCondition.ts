import { type ConditionRecord, TutorialStepCondition, type World } from '@quorvane/tesselix/engine';
import { TaskCollectionManagerComponent } from '../../orders/TaskCollectionManagerComponent';

interface TaskPartRecord extends ConditionRecord {
  taskGroup: number;
  taskType: string;
  /** Item type. */
  taskPart: string;
  taskPartIsCompleted: boolean;
}

/** A shown order has, or lacks, the items of one kind that it asks for. */
export class TaskPartStateTutorialStepCondition extends TutorialStepCondition {
  override check(condition: TaskPartRecord, world: World): boolean {
    const { taskGroup, taskType, taskPart, taskPartIsCompleted } = condition;
    const collection = world.getComponent(TaskCollectionManagerComponent.KEY)?.getCurrentTaskCollection();
    if (collection?.group !== taskGroup) return false;
    const task = collection.availableTasks.find(({ type }) => type === taskType);
    const needed = task?.parts[taskPart];
    return Boolean(task && needed) && task!.state[taskPart] >= needed! === taskPartIsCompleted;
  }
}
