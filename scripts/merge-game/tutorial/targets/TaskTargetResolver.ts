import { ScenarioTargetResolver } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';
import { isTargetOf } from './isTargetOf';

interface TaskTarget {
  taskType?: string;
  /** Any card will do that is in sight and shows a hint. */
  topVisible?: boolean;
}

/** Knows the cards of the orders. */
export class TaskTargetResolver extends ScenarioTargetResolver {
  constructor(private readonly _orderList: TaskCollectionViewComponent) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    const card = isTargetOf<TaskTarget>(target, 'task') && this._findCard(target);
    return card ? [card.node] : super.resolveTarget(target);
  }

  private _findCard({ taskType, topVisible }: TaskTarget) {
    const named = taskType ? this._orderList.getTaskViewByType(taskType) : null;
    return named ?? (topVisible ? this._orderList.getTopVisibleTaskView() : null);
  }
}
