import {
  type Animation,
  FunctionAnimation,
  GroupAnimation,
  type Reward,
  type RewardCreator,
} from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import type { EventBarComponent } from './EventBarComponent';

/**
 * Scrolls to the widgets that an event's points are about to fly to. Ends as soon as the first one is
 * visible.
 */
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
