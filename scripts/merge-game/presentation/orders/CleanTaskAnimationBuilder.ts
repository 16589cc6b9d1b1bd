import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { OrderList } from '../neighbours';

/** All orders go, since others are to come. */
export class CleanTaskAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _orders: OrderList) {
    super({});
  }

  override build(): AnimationData[][] {
    return [[new AnimationData(null, new FunctionAnimation(() => this._orders.clean()))]];
  }
}
