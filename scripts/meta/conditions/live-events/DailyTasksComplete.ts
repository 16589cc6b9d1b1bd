import type { DI } from '@quorvane/corebits';
import type { DailyTask } from '../../actions/tasks/DailyTask';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { MetaCondition } from '../MetaCondition';

interface Options {
  di: Pick<DI, 'create'>;
  eventName: string;
}

/** Every task of the day is done and paid, and so is the day itself. */
export class DailyTasksComplete extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const event = this.options.di
      .create<EventGameManager>('EventGameManager')
      .getEventByName(this.options.eventName);
    if (!event || Date.now() > event.endDate.getTime()) return false;
    const tasks = event.getParam<readonly DailyTask[]>('tasks');
    if (!tasks?.every(({ isComplete, isRewarded }) => isComplete && isRewarded)) return false;
    return event.getParam('isRewardsReceived') === true;
  }
}
