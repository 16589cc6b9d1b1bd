import { Action, type ActionOptions } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import {
  type BattlePassEvent,
  type BattlePassTask,
  type BattlePassTasks,
  CREATE_COUNT,
} from './BattlePassTask';
import { BattlePassTaskPicker } from './BattlePassTaskPicker';
import { endCounting } from './createCounters';

export interface UpdateBattlePassTasksActionOptions extends ActionOptions {
  eventGame: BattlePassEvent;
  userStorage: Pick<UserStorage, 'data' | 'getParam' | 'setParam' | 'save'>;
  metaHelper: Pick<MetaHelper, 'getLastOpenRoom'>;
}

type Slots = readonly { types: readonly string[] }[];

/** A task that is done already, as the player is here. It pays nothing. */
const createLoginTask = (): BattlePassTask => ({
  trackingName: 'login',
  startCount: 0,
  count: 1,
  reward: [],
  startDate: Date.now(),
  isComplete: true,
});

/** Gives a battle pass its tasks. Replaces permanent ones that are done, and daily ones of past days. */
export class UpdateBattlePassTasksAction extends Action<UpdateBattlePassTasksActionOptions> {
  override async run(): Promise<void> {
    const { eventGame, userStorage, metaHelper } = this.options;
    const { tasksConfig, tasksTypes } = eventGame.config;
    if (!tasksConfig || !tasksTypes) return;
    const tasks = eventGame.getParam<BattlePassTasks>('tasks');
    const activeTasks = new Set([...(tasks?.permanent ?? []), ...(tasks?.daily ?? [])].filter(Boolean));
    const picker = new BattlePassTaskPicker({
      types: tasksTypes,
      live: activeTasks,
      userStorage,
      metaHelper,
    });
    const { permanent, daily } = tasksConfig;
    if (!tasks) {
      eventGame.setParam('tasks', {
        permanent: drawPermanent(picker, permanent),
        daily: drawDaily(picker, daily),
      });
      return;
    }
    // Tasks that were drawn while the clock was ahead would otherwise stay until that date.
    for (const task of tasks.daily) if (task) task.startDate = Math.min(task.startDate, Date.now());
    const today = Number(eventGame.config.getDailyTasksStartDate());
    const replace = (
      list: BattlePassTask[],
      slots: Slots,
      isOver: (task: BattlePassTask) => boolean,
    ): void => {
      for (const [index, old] of list.entries()) {
        if (old && !isOver(old)) continue;
        activeTasks.delete(old);
        // An old version has left some places empty. Of the daily ones, the last is for owners of the pass.
        const isPremium = old ? old.isPremiumTask : list === tasks.daily && index === slots.length - 1;
        const next = picker.draw(slots[index]?.types, isPremium);
        // No place may become empty: the old task stays until another fits the player.
        if (next) list[index] = next;
        else if (old) activeTasks.add(old);
      }
    };
    replace(tasks.permanent, permanent, ({ isComplete }) => isComplete);
    // Only daily tasks ask for created items, whose counters have to stop.
    const outdated = tasks.daily.filter((task) => task && task.startDate < today);
    replace(tasks.daily, daily, ({ startDate }) => startDate < today);
    this.forget(
      outdated.filter((task) => !activeTasks.has(task)),
      activeTasks,
    );
  }

  /** Stops counting for old tasks, except for what a new task or another pass also asks for. */
  private forget(old: readonly BattlePassTask[], live: ReadonlySet<BattlePassTask>): void {
    const { userStorage, eventGame } = this.options;
    const others = Object.entries(userStorage.data.events ?? {}).flatMap(([name, stored]) => {
      const params = stored?.['params'] as { tasks?: Partial<BattlePassTasks> } | undefined;
      const { permanent = [], daily = [] } = params?.tasks ?? {};
      return name === eventGame.eventName ? [] : [...permanent, ...daily].filter(Boolean);
    });
    const itemsOf = (tasks: Iterable<BattlePassTask>) =>
      [...tasks]
        .filter(({ trackingName }) => trackingName === CREATE_COUNT)
        .flatMap((task) => task.trackingData ?? []);
    const needed = new Set(itemsOf([...live, ...others]));
    endCounting(
      userStorage,
      itemsOf(old).filter((item) => !needed.has(item)),
    );
  }
}

const drawPermanent = (picker: BattlePassTaskPicker, slots: Slots): BattlePassTask[] =>
  slots.map(({ types }) => picker.draw(types)).filter((task) => task !== null);

/** On the first day, the first task is to log in. The last task is for owners of the pass. */
const drawDaily = (picker: BattlePassTaskPicker, slots: Slots): BattlePassTask[] => [
  createLoginTask(),
  ...slots
    .slice(1)
    .map(({ types }, index, { length }) => picker.draw(types, index === length - 1))
    .filter((task) => task !== null),
];
