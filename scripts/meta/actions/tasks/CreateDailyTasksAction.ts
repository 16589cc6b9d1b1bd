import { Action, type ActionOptions } from '@quorvane/playrig';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import type { EventRecord } from '../../modules/events/EventState';
import type { DailyTask, DailyTasksConfig, DailyTasksEvent, DailyTaskType } from './DailyTask';
import { pickAny, pickCount, usableTypes } from './draw';
import { cup, money, type ProgressCounters, startCountOf } from './ProgressCounters';

export interface CreateDailyTasksActionOptions extends ActionOptions {
  eventGame: DailyTasksEvent;
  userStorage: Pick<UserStorage, 'getParam' | 'getEventGameData' | 'getNeededMoneyToCompleteTasks'>;
  rewardManager: Pick<RewardManager, 'get'>;
}

/** Draws the tasks of the day. */
export class CreateDailyTasksAction extends Action<CreateDailyTasksActionOptions> {
  private readonly usedTypes = new Set<DailyTaskType>();
  private readonly usedRewards = new Set<RewardRecord>();

  override async run(): Promise<void> {
    const { eventGame } = this.options;
    const tasks = eventGame.config.tasksConfig.map((slot) => this.draw(slot)).filter((task) => task !== null);
    // If left over from the day before, it would keep the player from finishing the new day.
    if (eventGame.getParam('isRewardsReceived')) eventGame.setParam('isRewardsReceived', false, false);
    eventGame.setParam('tasks', tasks);
  }

  private draw({ types, reward }: DailyTasksConfig['tasksConfig'][number]): DailyTask | null {
    const { eventGame, userStorage } = this.options;
    const type = pickAny(usableTypes(types, eventGame.config.tasksTypes, this.usedTypes));
    if (!type) return null;
    this.usedTypes.add(type);
    const { trackingName, trackingData } = type;
    const count = pickCount(type.count);
    const startCount = startCountOf(userStorage.getParam<ProgressCounters>('progressTracking') ?? {}, type);
    const task = { trackingName, trackingData, startCount, count, reward: this.drawReward(reward) };
    return { ...task, isComplete: false, isRewarded: false };
  }

  /** Draws a reward that the player can use and that no other task of the day has, if one is left. */
  private drawReward(candidates: readonly RewardRecord[]): RewardRecord | undefined {
    const { userStorage, rewardManager } = this.options;
    const { active } = userStorage.getEventGameData<EventRecord>(EventNames.CHAMPIONSHIP);
    const useless = new Set<number>();
    if (!active) useless.add(cup);
    if (userStorage.getNeededMoneyToCompleteTasks() === 0) useless.add(money);
    const available = candidates.filter(
      (reward) => !this.usedRewards.has(reward) && !useless.has(reward.type),
    );
    const reward = pickAny(rewardManager.get({ type: Rewards.Raw, reward: available }));
    if (reward) this.usedRewards.add(reward);
    return reward;
  }
}
