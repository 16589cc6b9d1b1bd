import {
  type Animation,
  FunctionAnimation,
  GroupAnimation,
  type Reward,
  type RewardCreator,
} from '@quorvane/tesselix/view';
import { service } from '../../../common/services';
import type { EventBarComponent } from './EventBarComponent';

/** Brings the widget into sight to which an event's points are about to fly. Over with the first that is there. */
export class EventBarScrollAnimationCreator implements RewardCreator {
  constructor(private readonly _bar: EventBarComponent) {}

  create({ resources }: Pick<Reward, 'resources'>): Animation {
    const names = resources
      .map(({ type }) => service('metaHelper').getInterfaceItemName(type))
      .filter(Boolean);
    return new GroupAnimation(
      names.map((name) => new FunctionAnimation(() => this._bar.scrollTo(name))),
      true,
    );
  }
}
