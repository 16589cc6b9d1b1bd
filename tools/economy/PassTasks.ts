import { battlePassTasks } from '#scripts/configs/event-games/recipes/passTasks';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { BattlePassTask, BattlePassTaskType } from '#scripts/meta/actions/tasks/BattlePassTask';
import { BattlePassTaskPicker } from '#scripts/meta/actions/tasks/BattlePassTaskPicker';
import { isReached } from '#scripts/meta/actions/tasks/ProgressCounters';
import type { Order } from './Customers';
import type { OrderEvent } from './eventPoints';
import type { Thing } from './things';

const { cup, energy, money } = resourcesEnum;
const { tasksConfig, tasksTypes } = battlePassTasks('springPassPoint');
const { battlePassTaskEarnCups, battlePassTaskComplete, battlePassTaskEarnMoney, ...always } = tasksTypes;
/** Tasks for a player who still has rooms ahead of him, and for one who has only the championship. */
const fitting = {
  story: { ...always, battlePassTaskComplete, battlePassTaskEarnMoney },
  championship: { ...always, battlePassTaskEarnCups },
};
/** The last task of a day is for those who have bought the pass. */
const dailySlots = tasksConfig.daily.slice(0, -1);
/** From room 5 on, tasks can ask for any item in their lists. */
const metaHelper = { getLastOpenRoom: () => ({ roomId: 5 }) };

/** When new tasks come, as a part of the day. */
const DAY_BEGINS = 10 / 24;

/** What the player has gained in a day for passes and other events. */
export interface Gain extends Record<OrderEvent, number> {
  /** Points for tasks. */
  points: number;
  coins: number;
}

/** The tasks of an endless pass, from the first `look` on. The player does nothing just for their sake. */
export class PassTasks {
  /** One for each day of play. */
  readonly gains: Gain[] = [];
  private today = Number.NEGATIVE_INFINITY;
  private readonly counters = {
    mergeCount: 0,
    tasksCompleteCount: 0,
    earnCount: { [money]: 0, [cup]: 0 },
    spendCount: { [energy]: 0 },
    createCount: {} as Record<string, number>,
  };
  private readonly userStorage = { getParam: () => this.counters as never, setParam() {}, save() {} };
  private readonly permanent: (BattlePassTask | null)[] = tasksConfig.permanent.map(() => null);
  private daily: readonly (BattlePassTask | null)[] = [];
  private readonly types: Readonly<Record<string, BattlePassTaskType>>;

  constructor(period: keyof typeof fitting) {
    // The types' own conditions need a running game. `fitting` replaces them.
    const all = Object.entries(fitting[period]);
    this.types = Object.fromEntries(all.map(([name, type]) => [name, { ...type, conditions: [] }]));
  }

  spendEnergy(): void {
    this.counters.spendCount[energy]++;
  }

  merge(created: Thing): void {
    const { counters } = this;
    counters.mergeCount++;
    if (created.name in counters.createCount) counters.createCount[created.name]++;
  }

  /** The championship pays as many cups as an order pays coins. */
  serve({ money, points }: Order): void {
    this.counters.tasksCompleteCount++;
    this.counters.earnCount[cup] += money;
    const today = this.gains.at(-1);
    if (!today) return;
    today.officePartyNew += points.officePartyNew;
    today.swimDay += points.swimDay;
  }

  earn(coins: number): void {
    this.counters.earnCount[money] += coins;
    const today = this.gains.at(-1);
    if (today) today.coins += coins;
  }

  /**
   * Pays for finished tasks. Permanent ones are replaced at once, daily ones on the next day. `days` is the
   * time since the first midnight.
   */
  look(days: number): void {
    const today = Math.floor(days - DAY_BEGINS);
    if (today > this.today) this.begin(today);
    for (const task of this.daily) this.pay(task);
    for (const [at, { types }] of tasksConfig.permanent.entries()) {
      this.pay(this.permanent[at]);
      if (this.permanent[at]?.isComplete !== false) this.permanent[at] = this.newPicker().draw(types);
    }
  }

  private begin(today: number): void {
    this.today = today;
    this.gains.push({ points: 0, coins: 0, officePartyNew: 0, swimDay: 0 });
    const picker = this.newPicker();
    this.daily = dailySlots.map(({ types }) => picker.draw(types));
  }

  private pay(task: BattlePassTask | null): void {
    if (!task || task.isComplete || !isReached(this.counters, task)) return;
    task.isComplete = true;
    this.gains.at(-1)!.points += task.reward.reduce((sum, { amount }) => sum + amount, 0);
  }

  /** Draws tasks in the same way as the game. */
  private newPicker(): BattlePassTaskPicker {
    const { types } = this;
    return new BattlePassTaskPicker({ types, live: new Set(), userStorage: this.userStorage, metaHelper });
  }
}
