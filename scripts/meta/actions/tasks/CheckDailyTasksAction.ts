import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { PanelEvents } from '#scripts/merge-game/panels/PanelEvents';
import type { DailyTask, DailyTasksEvent } from './DailyTask';
import { isReached, isReachedBySelling, money, type ProgressCounters } from './ProgressCounters';

export interface CheckDailyTasksActionOptions extends ActionOptions {
  eventGame: DailyTasksEvent;
  userStorage: Pick<UserStorage, 'getParam'>;
}

/** Marks the tasks of the day that are done. The marks are saved with whatever the player does next. */
export class CheckDailyTasksAction extends Action<CheckDailyTasksActionOptions> {
  override async run(): Promise<void> {
    const { eventGame, userStorage } = this.options;
    if (eventGame.getParam('isRewardsReceived')) return;
    const counters = userStorage.getParam<ProgressCounters>('progressTracking') ?? {};
    for (const task of eventGame.getParam<DailyTask[]>('tasks') ?? []) {
      if (task.isComplete || !isReached(counters, task)) continue;
      if (isReachedBySelling(task, money)) globalEvents.emit(PanelEvents.HIDE_ITEM_INFO);
      task.isComplete = true;
    }
  }
}
