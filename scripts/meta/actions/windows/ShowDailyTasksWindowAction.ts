import type { WindowComponent } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { Rewards } from '#scripts/configs/general/Rewards';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import type {
  DailyTaskIcon,
  DailyTaskRow,
  DailyTasksContent,
} from '../../windows/daily-tasks/DailyTasksContent';
import { DailyTasksWindowLayoutComponent } from '../../windows/daily-tasks/DailyTasksWindowLayoutComponent';
import type { CompleteDailyTasksActionOptions } from '../tasks/CompleteDailyTasksAction';
import type { DailyTask, DailyTasksEvent, DailyTrackingName, ExtraReward } from '../tasks/DailyTask';
import { countSince, type ProgressCounters } from '../tasks/ProgressCounters';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowDailyTasksWindowActionOptions extends BaseWindowActionOptions {
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  eventGameName: string;
  userStorage: Pick<UserStorage, 'getParam'>;
  rewardManager: Pick<RewardManager, 'get'>;
}

/** What the player has tapped. */
type Claim = Pick<CompleteDailyTasksActionOptions, 'taskIndex' | 'reward' | 'rewardHolder' | 'extraReward'>;

const descriptions: Readonly<Record<DailyTrackingName, TextKey>> = {
  emitCount: 'dailyTaskCreate',
  mergeCount: 'dailyTaskMerge',
  tasksCompleteCount: 'dailyTaskComplete',
  spendCount: 'dailyTaskSpend',
  earnCount: 'dailyTaskEarn',
};
/** Saved games may hold tasks that this version doesn't know. */
const describe = (trackingName: string): TextKey | '' =>
  (descriptions as Readonly<Record<string, TextKey | undefined>>)[trackingName] ?? '';

const { crystal, energy, money, cup } = resourcesEnum;
const { EVENT_GET_REWARD_CLICK, EVENT_GET_REWARD_CLICK_FINISHED, EVENT_GET_FINAL_REWARD_CLICK } =
  DailyTasksWindowLayoutComponent;

/** Shows the tasks of the day, and lets the player collect what they pay. */
export class ShowDailyTasksWindowAction extends BaseWindowAction<ShowDailyTasksWindowActionOptions> {
  static readonly CALLER_COMPLETE_TASK = Symbol('ShowDailyTasksWindowAction.CALLER_COMPLETE_TASK');

  private readonly event: DailyTasksEvent;
  private isClaimingDay = false;

  constructor(options: ShowDailyTasksWindowActionOptions) {
    const event = options.eventGameManager.getEventByName<DailyTasksEvent>(options.eventGameName);
    if (!event) throw new Error(`There is no event "${options.eventGameName}"`);
    super({ ...options, window: { key: event.config.mainWindow ?? '', options: {} } });
    this.event = event;
  }

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', DailyTasksWindowLayoutComponent);
    window.events.on(EVENT_GET_REWARD_CLICK, async (claim: Claim) => {
      try {
        await this.collect(false, claim);
        if (layout?.isValid) layout.setContent(this.content());
      } finally {
        // Also after a failure: the player may try again.
        await window.events.emit(EVENT_GET_REWARD_CLICK_FINISHED);
      }
    });
    window.events.on(EVENT_GET_FINAL_REWARD_CLICK, async (claim: Claim) => {
      if (this.isClaimingDay) return;
      this.isClaimingDay = true;
      try {
        await this.collect(true, claim);
        if (layout?.isValid) await this.closeWindow(window);
      } finally {
        this.isClaimingDay = false;
      }
    });
    layout?.setContent(this.content());
  }

  private async collect(isFinalTask: boolean, claim: Claim): Promise<void> {
    const { taskIndex, rewardHolder, reward, extraReward } = claim;
    const options = { isFinalTask, taskIndex, rewardHolder, reward, extraReward };
    await this.caller?.run(ShowDailyTasksWindowAction.CALLER_COMPLETE_TASK, options);
  }

  private content(): DailyTasksContent {
    const { endDate, getEndDate, championshipCompletionReward, defaultCompletionReward, extraReward } =
      this.event.config;
    const tasks = this.event.getParam<DailyTask[]>('tasks') ?? [];
    const extras = this.active(extraReward?.task);
    return {
      dailyTasksDateEnd: endDate ?? getEndDate?.(),
      reward: (this.isChampionship ? championshipCompletionReward : defaultCompletionReward) ?? [],
      extraReward: this.active(extraReward?.completion),
      tasks: tasks.map((task, taskIndex) => this.rowOf(task, taskIndex, extras)),
    };
  }

  private rowOf(task: DailyTask, taskIndex: number, extraReward: readonly RewardRecord[]): DailyTaskRow {
    const { isRewarded, isComplete, count, trackingName } = task;
    this.replaceEmptyReward(task);
    return {
      taskIndex,
      isRewarded,
      isComplete,
      neededCount: count,
      extraReward,
      reward: task.reward,
      currentCount: countOf(
        this.options.userStorage.getParam<ProgressCounters>('progressTracking') ?? {},
        task,
      ),
      description: describe(trackingName),
      resource: trackingName === 'spendCount' || trackingName === 'earnCount' ? this.iconOf(task) : '',
    };
  }

  /** Replaces a reward that is worth nothing now, such as a pack of cards whose event is over. */
  private replaceEmptyReward(task: DailyTask): void {
    const { defaultReward } = this.event.config;
    if (!task.reward || !defaultReward) return;
    if (this.options.rewardManager.get({ type: Rewards.Raw, reward: [task.reward] }).length === 0)
      task.reward = defaultReward;
  }

  private iconOf({ trackingData = [] }: DailyTask): DailyTaskIcon {
    const icons: Record<number, DailyTaskIcon | undefined> = {
      [crystal]: 'crystal',
      [energy]: 'energy',
      // During the championship, the task to earn money asks for cups.
      ...(this.isChampionship ? { [cup]: 'cup' } : { [money]: 'money' }),
    };
    return trackingData.map((id) => icons[Number(id)]).find((icon) => icon) ?? '';
  }

  private get isChampionship(): boolean {
    return this.isActive(EventNames.CHAMPIONSHIP);
  }

  private isActive(name: string): boolean {
    return this.options.eventGameManager.getEventByName(name)?.isActive === true;
  }

  private active(extras: ExtraReward | readonly ExtraReward[] = []): readonly RewardRecord[] {
    return [extras].flat().filter(({ event }) => this.isActive(event));
  }
}

/** Returns 0 if a saved task has no start count. Those that are drawn now have one. */
const countOf = (counters: ProgressCounters, { startCount, ...task }: DailyTask): number =>
  startCount === undefined ? 0 : countSince(counters, { ...task, startCount });
