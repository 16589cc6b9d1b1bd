import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';

/** All orders go, since others are to come. */
export class CleanTaskAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _orders: TaskCollectionViewComponent) {
    super({});
  }

  override build(): AnimationData[][] {
    return [[new AnimationData(null, new FunctionAnimation(() => this._orders.clean()))]];
  }
}
