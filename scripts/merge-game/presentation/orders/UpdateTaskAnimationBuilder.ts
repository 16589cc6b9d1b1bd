import {
  type Entity,
  type State,
  TaskPartComponent,
  type UpdateTasksRecord,
} from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';
import { itemView } from '../toolkit/itemViews';
import { OrderChime } from './OrderChime';

/** Marks the items that orders ask for on the items themselves. */
export class UpdateTaskAnimationBuilder extends GameActionBuilder {
  private readonly _chime = new OrderChime();

  constructor(private readonly _orders: TaskCollectionViewComponent) {
    super({});
  }

  override build(state: State<Partial<UpdateTasksRecord>> | null): AnimationData[][] {
    const { tasks, entities = [] } = state?.data ?? {};
    const update = (): void => {
      for (const item of entities) mark(item);
      if (tasks) this._orders.updateTasks(tasks);
    };
    return [...this._chime.build(entities), [new AnimationData(null, new FunctionAnimation(update))]];
  }
}

function mark(item: Entity): void {
  const part = item.getEnabledComponent(TaskPartComponent.KEY);
  const sign = part && itemView(item)?.getDecorator('task');
  if (sign) sign.active = part.isActive;
}
