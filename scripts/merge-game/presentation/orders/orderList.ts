// Animations of orders that come and go.

import type { State, Task } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';

export function reportOrder(type: 'create' | 'complete', { type: taskId, group: taskGroup }: Task): void {
  service('sdks').analytics.event('game:merge:tasks', { type, taskId, taskGroup });
}

/** Adds the cards of new orders. */
export class CreateTaskAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _orders: TaskCollectionViewComponent) {
    super();
  }

  override build(state: State<readonly Task[]> | null): AnimationData[][] {
    const tasks = state?.data ?? [];
    for (const task of tasks) reportOrder('create', task);
    return [[new AnimationData(null, new FunctionAnimation(() => this._orders.createTasks(tasks)))]];
  }
}

/** Removes the cards of all orders, because others are about to come. */
export class CleanTaskAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _orders: TaskCollectionViewComponent) {
    super();
  }

  override build(): AnimationData[][] {
    return [[new AnimationData(null, new FunctionAnimation(() => this._orders.clean()))]];
  }
}
