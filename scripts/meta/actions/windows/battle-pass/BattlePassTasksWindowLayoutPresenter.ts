import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { dayAfter } from '#scripts/utils/calendar';
import type {
  BattlePassTaskContent,
  TaskResource,
} from '../../../windows/battle-pass/BattlePassTaskComponent';
import { BattlePassTaskComponent } from '../../../windows/battle-pass/BattlePassTaskComponent';
import { BattlePassTasksWindowLayoutComponent } from '../../../windows/battle-pass/BattlePassTasksWindowLayoutComponent';
import { type BattlePassTask, type BattlePassTasks, CREATE_COUNT } from '../../tasks/BattlePassTask';
import { countSince, type ProgressCounters } from '../../tasks/ProgressCounters';
import { BattlePassTabPresenter, type BattlePassTabSetting } from './BattlePassTabPresenter';

type Words = Pick<BattlePassTaskContent, 'description' | 'descriptionFormatData'>;

const nameOf = (item: string): string => String(service('languageHelper').get(item, ''));

/** Texts, by the task's `trackingName`. */
const WORDS: Readonly<Record<string, ((count: number, subject: string) => Words) | undefined>> = {
  login: () => ({ description: 'battlePassTaskLogin', descriptionFormatData: false }),
  [CREATE_COUNT]: (count, item) =>
    count === 1
      ? { description: 'battlePassTaskCreateOne', descriptionFormatData: nameOf(item) }
      : { description: 'battlePassTaskCreateMany', descriptionFormatData: [count, nameOf(item)] },
  mergeCount: (count) => ({ description: 'battlePassTaskMerge', descriptionFormatData: count }),
  tasksCompleteCount: (count) => ({ description: 'battlePassTaskComplete', descriptionFormatData: count }),
  spendCount: (count) => ({ description: 'battlePassTaskSpendEnergy', descriptionFormatData: count }),
  earnCount: (count) => ({ description: 'battlePassTaskEarn', descriptionFormatData: count }),
};

const RESOURCES = new Map<number, TaskResource>([
  [resourcesEnum.crystal, 'crystal'],
  [resourcesEnum.energy, 'energy'],
  [resourcesEnum.money, 'money'],
  [resourcesEnum.cup, 'cup'],
]);

/** Shows the tasks that bring points for a pass. */
export class BattlePassTasksWindowLayoutPresenter extends BattlePassTabPresenter {
  static readonly CALLER_SHOW_ENTITY_INFO_WINDOW =
    'BattlePassTasksWindowLayoutPresenterOptions.CALLER_SHOW_ENTITY_INFO_WINDOW';
  static readonly CALLER_SHOW_OFFER_WINDOW =
    'BattlePassTasksWindowLayoutPresenterOptions.CALLER_SHOW_OFFER_WINDOW';

  private layout: BattlePassTasksWindowLayoutComponent | null = null;

  protected override get _mainLayout(): BattlePassTasksWindowLayoutComponent | null {
    return this.layout;
  }

  override configure(setting: BattlePassTabSetting): void {
    super.configure(setting);
    const { events } = setting.window;
    this.layout = setting.window.getLayout('tasksContent', BattlePassTasksWindowLayoutComponent);
    events.on(BattlePassTaskComponent.EVENT_ENTITY_INFO_CLICK, (item: string) => this.showItemInfo(item));
    events.on(BattlePassTaskComponent.EVENT_SHOW_OFFER_WINDOW, () =>
      this._tabOptions.caller.run(BattlePassTasksWindowLayoutPresenter.CALLER_SHOW_OFFER_WINDOW, {
        eventGameName: this._event.eventName,
      }),
    );
  }

  override updateContent(): void {
    const { permanent = [], daily = [] } = this._event.getParam<BattlePassTasks>('tasks') ?? {};
    const describe = (task: BattlePassTask): BattlePassTaskContent => this.describe(task);
    const start = this._event.getConfig().getDailyTasksStartDate?.();
    this.layout?.setContent({
      // Earlier versions of the game have left gaps in the lists.
      permanentTasks: permanent.filter(Boolean).map(describe),
      dailyTasks: daily.filter(Boolean).map(describe),
      dailyTasksDateEnd: start && dayAfter(start),
    });
  }

  private describe(task: BattlePassTask): BattlePassTaskContent {
    const { trackingName, trackingData = [], count, isComplete, reward, isPremiumTask } = task;
    const subject = String(trackingData[0] ?? '');
    const words = WORDS[trackingName]?.(count, subject);
    return {
      isComplete,
      neededCount: count,
      reward,
      isPremiumTask,
      ...(words ?? { description: '', descriptionFormatData: false }),
      currentCount: this.countOf(task),
      resource: resourceOf(task),
      entityType: trackingName === CREATE_COUNT ? subject : '',
      hasBattlePass: this._event.hasBattlePass(),
    };
  }

  /** Nothing counts logins. The player is here, so he has done that task. */
  private countOf(task: BattlePassTask): number {
    const counters = this._tabOptions.userStorage.getParam<ProgressCounters>('progressTracking') ?? {};
    return countSince(counters, task) + (task.trackingName === 'login' ? 1 : 0);
  }

  private async showItemInfo(item: string): Promise<void> {
    const itemId = (config.merge.items as Readonly<Record<string, unknown>>)[item];
    if (itemId === undefined) return;
    const { CALLER_SHOW_ENTITY_INFO_WINDOW } = BattlePassTasksWindowLayoutPresenter;
    await this._tabOptions.caller.run(CALLER_SHOW_ENTITY_INFO_WINDOW, { itemId });
  }
}

function resourceOf({ trackingName, trackingData = [] }: BattlePassTask): TaskResource | false {
  if (trackingName !== 'spendCount' && trackingName !== 'earnCount') return false;
  const resourceKey = trackingData.find((key) => RESOURCES.has(Number(key)));
  return RESOURCES.get(Number(resourceKey)) ?? '';
}
