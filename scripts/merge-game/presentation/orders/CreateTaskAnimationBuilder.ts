import type { State, Task } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';
import { reportOrder } from './reportOrder';

/** New orders come in. */
export class CreateTaskAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _orders: TaskCollectionViewComponent) {
    super({});
  }

  override build(state: State<readonly Task[]> | null): AnimationData[][] {
    const tasks = state?.data ?? [];
    for (const task of tasks) reportOrder('create', task);
    return [[new AnimationData(null, new FunctionAnimation(() => this._orders.createTasks(tasks)))]];
  }
}
