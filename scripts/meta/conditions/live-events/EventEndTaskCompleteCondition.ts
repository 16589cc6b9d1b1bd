import type { DI } from '@quorvane/corebits';
import type { StoredTasks } from '#scripts/meta/modules/tasks/taskGameStorage';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { MetaCondition } from '../MetaCondition';

interface Options {
  di: Pick<DI, 'create'>;
  taskStorageAdapter: StoredTasks;
  eventName: string;
  /** The scenes that may close the event; one of them plays. */
  endTasksIds: readonly string[];
}

/** Nothing of the event's end is left to be shown. */
export class EventEndTaskCompleteCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { di, taskStorageAdapter, eventName, endTasksIds } = this.options;
    if (!di.create<EventGameManager>('EventGameManager').getEventByName(eventName)?.isEnded) return true;
    return endTasksIds.some((id) => taskStorageAdapter.load(id).executed === true);
  }
}
