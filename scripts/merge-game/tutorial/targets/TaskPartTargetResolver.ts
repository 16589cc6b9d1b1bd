import { ScenarioTargetResolver } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';
import { isTargetOf } from './isTargetOf';

interface TaskPartTarget {
  taskType: string;
  /** Item type. */
  taskPart: string;
}

/** Knows the items that are drawn on an order's card. */
export class TaskPartTargetResolver extends ScenarioTargetResolver {
  constructor(private readonly _orderList: TaskCollectionViewComponent) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isTargetOf<TaskPartTarget>(target, 'taskPart')) return super.resolveTarget(target);
    const [part] = this._orderList.getTaskViewByType(target.taskType)?.getTaskParts(target.taskPart) ?? [];
    return part ? [part.node] : [];
  }
}
