import { Action, type ActionManager, type ActionOptions } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { blockInput, report } from '#scripts/common/ask';
import { GameEvents } from '#scripts/common/GameEvents';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { PanelEvents } from '#scripts/merge-game/panels/PanelEvents';
import { payAndMark } from '../rewards/payAndMark';
import type { BattlePassEvent, BattlePassTask, BattlePassTasks } from './BattlePassTask';
import { cup, isReached, isReachedBySelling, money, type ProgressCounters } from './ProgressCounters';

export interface CheckBattlePassTasksActionOptions extends ActionOptions {
  eventGame: BattlePassEvent;
  userStorage: Pick<UserStorage, 'getParam'>;
  actionManager: Pick<ActionManager, 'run'>;
}

/** Pays the tasks that are done, without waiting for the payment. */
export class CheckBattlePassTasksAction extends Action<CheckBattlePassTasksActionOptions> {
  override async run(): Promise<void> {
    const tasks = this.options.eventGame.getParam<BattlePassTasks>('tasks');
    if (!tasks) return;
    // Paid together, as new tasks may be drawn right after this and replace those that aren't paid yet.
    const done = [...this.findDone(tasks.permanent), ...this.findDone(tasks.daily)];
    if (done.length > 0) this.pay(done).catch(reportError);
  }

  private findDone(tasks: readonly BattlePassTask[]): BattlePassTask[] {
    const { eventGame, userStorage } = this.options;
    const counters = userStorage.getParam<ProgressCounters>('progressTracking') ?? {};
    const done: BattlePassTask[] = [];
    for (const [position, task] of tasks.entries()) {
      // Only the last task can be for owners of the pass. Old saved games have empty places.
      if (task?.isPremiumTask && !eventGame.hasBattlePass()) break;
      if (!task || task.isComplete || !isReached(counters, task)) continue;
      if (isReachedBySelling(task, money, cup)) globalEvents.emit(PanelEvents.HIDE_ITEM_INFO);
      // A pass has two permanent tasks and four daily ones.
      const isDaily = tasks.length > 2;
      report('game:events:battlepass', { type: 'taskComplete', index: position + 1, isDaily });
      done.push(task);
    }
    return done;
  }

  private async pay(done: readonly BattlePassTask[]): Promise<void> {
    const { eventGame, actionManager } = this.options;
    blockInput(true);
    try {
      const rewards = {
        reward: done.flatMap(({ reward }) => reward),
        rewardSource: 'battlePassTasks',
        highlightRewardTargets: false,
        // For flights. So far there are none, as these rewards have no icons.
        duplicateAnimatedNodes: false,
        speedFactor: 0.8,
        scaleFactor: 2,
      };
      await payAndMark(actionManager, rewards, (isPaid) => {
        for (const task of done) task.isComplete = isPaid;
        eventGame.syncData();
      });
      globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
    } finally {
      blockInput(false);
    }
    // Normally finds nothing to do: the event's own update has replaced the tasks during the payment.
    await actionManager.run(ACTIONS.UPDATE_BATTLE_PASS_TASKS, { eventGame });
  }
}
