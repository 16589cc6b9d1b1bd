import { Action, type ActionManager, type ActionOptions } from '@quorvane/playrig';
import { globalEvents, type Node } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { HudEvents } from '#scripts/common/HudEvents';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import type { GivenReward } from '../rewards/AddRewardToStorageAction';
import { payAndMark } from '../rewards/payAndMark';
import type { DailyTask, DailyTasksEvent } from './DailyTask';
import { rewardOfDay, withIcons } from './dailyPrizes';

export interface CompleteDailyTasksActionOptions extends ActionOptions {
  actionManager: Pick<ActionManager, 'run'>;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  metaHelper: Pick<MetaHelper, 'getInterfaceItemNodeByName' | 'getResourceAsync'>;
  eventGameName: string;
  /** Claims the reward for the whole day. */
  isFinalTask?: boolean;
  taskIndex?: number;
  /** The task's reward, as its window shows it. */
  reward?: GivenReward | null;
  /** The node of the window from which the reward for the whole day flies. */
  rewardHolder?: Node | null;
  /** What other events add to the reward. So far, none does. */
  extraReward?: readonly GivenReward[] | null;
}

/** The button of the daily tasks in the interface, and the source of the rewards for statistics. */
const WIDGET = 'dailyTasks';

/** Pays what the player claims in the window of the daily tasks. */
export class CompleteDailyTasksAction extends Action<CompleteDailyTasksActionOptions> {
  private readonly eventGame: DailyTasksEvent | null;

  constructor(options: CompleteDailyTasksActionOptions) {
    super(options);
    this.eventGame = options.eventGameManager.getEventByName<DailyTasksEvent>(options.eventGameName) ?? null;
  }

  override async run(): Promise<void> {
    const { eventGame } = this;
    const { actionManager, eventGameManager, metaHelper, extraReward } = this.options;
    const tasks = eventGame?.getParam<DailyTask[]>('tasks');
    if (!eventGame || !tasks || eventGame.getParam('isRewardsReceived')) return;
    // The button is there while the event is active. Later, `payLastDay` pays what wasn't claimed.
    if (!metaHelper.getInterfaceItemNodeByName(WIDGET)) return;
    const isWholeDay =
      this.options.isFinalTask === true && tasks.every((task) => task.isComplete && task.isRewarded);
    const task = isWholeDay ? null : this.findClaimed(tasks);
    if (!isWholeDay && !task) return;
    const claimed = isWholeDay ? rewardOfDay(eventGame, eventGameManager) : [task?.reward ?? []].flat();
    const extras = (extraReward ?? []).map((reward) => ({ ...reward, isPrioritized: true }));
    const shown = await this.show(claimed);
    // Another tap may have claimed it meanwhile.
    if (task ? task.isRewarded : eventGame.getParam('isRewardsReceived')) return;
    const rewards = {
      reward: [...extras, ...shown],
      rewardSource: WIDGET,
      duplicateAnimatedNodes: false,
      speedFactor: 0.8,
      scaleFactor: 1,
      rewardNodesToCanvas: true,
    };
    await payAndMark(actionManager, rewards, (isPaid) => {
      if (task) task.isRewarded = isPaid;
      else eventGame.setParam('isRewardsReceived', isPaid, false);
      eventGame.syncData();
    });
    if (isWholeDay) globalEvents.emit(HudEvents.HIDE_DAILY_TASKS);
    globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
  }

  /** Returns null if there is no such task, or if it isn't done or has been paid. */
  private findClaimed(tasks: readonly DailyTask[]): DailyTask | null {
    const task = tasks[this.options.taskIndex ?? -1];
    return task?.isComplete && !task.isRewarded ? task : null;
  }

  /** Returns the rewards with what will fly: new icons for the whole day, the window's own for a task. */
  private async show(claimed: readonly RewardRecord[]): Promise<GivenReward[]> {
    const { isFinalTask, rewardHolder, reward } = this.options;
    if (isFinalTask && rewardHolder) {
      if (rewardHolder.isValid) rewardHolder.destroyAllChildren();
      return withIcons(claimed, rewardHolder, this.options.metaHelper);
    }
    if (!reward) return claimed.map((record) => ({ ...record, isPrioritized: true }));
    const { type, amount, mergeItemId, animatedNode } = reward;
    return [{ type, amount, mergeItemId, animatedNode, isPrioritized: true }];
  }
}
