import type { DI } from '@quorvane/corebits';
import { MetaCondition } from '../MetaCondition';
import { createEventManager } from '../neighbours';

interface Options {
  di: Pick<DI, 'create'>;
  eventName: string;
}

interface Task {
  isComplete?: boolean;
  isRewarded?: boolean;
}

/** Every task of the day is done and paid, and so is the day itself. */
export class DailyTasksComplete extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const event = createEventManager(this.options.di).getEventByName(this.options.eventName);
    if (!event || Date.now() > event.endDate.getTime()) return false;
    const tasks = event.getParam<readonly Task[]>('tasks');
    if (!tasks?.every(({ isComplete, isRewarded }) => isComplete && isRewarded)) return false;
    return event.getParam('isRewardsReceived') === true;
  }
}
