import { Action, type ActionManager, type ActionOptions } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { blockInput, report } from '#scripts/common/ask';
import { GameEvents } from '#scripts/common/GameEvents';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { PanelEvents } from '#scripts/merge-game/panels/PanelEvents';
import type { BattlePassEvent, BattlePassTask, BattlePassTasks } from './BattlePassTask';
import { cup, isReached, isReachedBySelling, money, type ProgressCounters } from './ProgressCounters';

export interface CheckBattlePassTasksActionOptions extends ActionOptions {
  eventGame: BattlePassEvent;
  userStorage: Pick<UserStorage, 'getParam'>;
  actionManager: Pick<ActionManager, 'run'>;
}

/** Pays the tasks that are done. Ends before the rewards have flown. */
export class CheckBattlePassTasksAction extends Action {
  private readonly options: CheckBattlePassTasksActionOptions;

  constructor(options: CheckBattlePassTasksActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const tasks = this.options.eventGame.getParam<BattlePassTasks>('tasks');
    if (!tasks) return;
    // All at once: new tasks may be drawn right after this.
    const reward = [...this.complete(tasks.permanent), ...this.complete(tasks.daily)];
    if (reward.length > 0) this.pay(reward).catch(reportError);
  }

  private complete(tasks: readonly BattlePassTask[]): RewardRecord[] {
    const { eventGame, userStorage } = this.options;
    const counters = userStorage.getParam<ProgressCounters>('progressTracking') ?? {};
    const rewards: RewardRecord[] = [];
    for (const [position, task] of tasks.entries()) {
      if (task?.isPremiumTask && !eventGame.hasBattlePass()) break;
      if (!task || task.isComplete || !isReached(counters, task)) continue;
      if (isReachedBySelling(task, money, cup)) globalEvents.emit(PanelEvents.HIDE_ITEM_INFO);
      task.isComplete = true;
      const isDaily = tasks.length > 2;
      report('game:events:battlepass', { type: 'taskComplete', index: position + 1, isDaily });
      rewards.push(...task.reward);
    }
    return rewards;
  }

  private async pay(reward: readonly RewardRecord[]): Promise<void> {
    const { eventGame, userStorage, actionManager } = this.options;
    blockInput(true);
    try {
      await actionManager.run(ACTIONS.GIVE_REWARD, {
        reward,
        rewardSource: 'battlePassTasks',
        duplicateAnimatedNodes: false,
        speedFactor: 0.8,
        scaleFactor: 2,
        highlightRewardTargets: false,
      });
      globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
    } finally {
      blockInput(false);
    }
    await actionManager.run(ACTIONS.UPDATE_BATTLE_PASS_TASKS, { eventGame, userStorage });
  }
}
