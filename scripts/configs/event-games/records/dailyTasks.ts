/*
 * Configures the daily tasks: the kinds of task with their counts, the three slots that draw on
 * these kinds, and the rewards. The slots refer to the kinds by name, and the end of the day is
 * worked out from the clock at each call.
 */
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { pay, type RewardRecord } from '../../general/rewardRecord';
import { mostRecentHour } from '../schedules/mostRecentHour';
import { crystals, DAY, type EventGameRecord, energy, gifts } from './entry';

/** The day of the tasks begins at this hour. */
export const DAY_BEGINS = 10;

/**
 * Renamed because energy is already the imported function that makes a reward.
 */
const { energy: energyId, money } = resourcesEnum;

interface DailyTaskFields {
  /**
   * These are plain strings, so the compiler does not notice a name without an entry in
   * tasksTypes; rename a type in both places.
   */
  tasksConfig: readonly { types: readonly string[]; reward: readonly RewardRecord[] }[];
  defaultReward: RewardRecord;
  defaultCompletionReward: readonly RewardRecord[];
  /**
   * Repeats the default list and adds cup-1. Both are written out, so a change to one does not
   * reach the other.
   */
  championshipCompletionReward: readonly RewardRecord[];
}

/** Three small tasks a day: what one does anyway, some work, and an order for somebody. */
export const dailyTasks: EventGameRecord & DailyTaskFields = {
  availableFromUserLevel: 4,
  requiredUserLevel: 4,
  maxDuration: DAY,
  // At 9:00 on the 5th the last 10 o'clock was on the 4th, so the end is the 5th at 10:00; at
  // 11:00 it is already the 6th.
  getEndDate: () => new Date(mostRecentHour(DAY_BEGINS).getTime() + DAY),
  mainWindow: WINDOWS.DAILY_TASKS_MAIN,
  showEventWindowAction: 'window:showDailyTasks',
  tasksTypes: {
    merge: { trackingName: 'mergeCount', count: { min: 30, max: 60, step: 10 }, conditions: [] },
    emit: { trackingName: 'emitCount', count: { min: 20, max: 40, step: 10 }, conditions: [] },
    spendEnergy: {
      trackingName: 'spendCount',
      trackingData: [energyId],
      count: { min: 30, max: 60, step: 10 },
      conditions: [],
    },
    orders: { trackingName: 'tasksCompleteCount', count: { min: 3, max: 5 }, conditions: [] },
    earnMoney: {
      trackingName: 'earnCount',
      trackingData: [money],
      count: { min: 100, max: 200, step: 50 },
      conditions: [],
    },
  },
  tasksConfig: [
    { types: ['merge', 'emit'], reward: [...gifts('energy-2'), energy(15)] },
    { types: ['spendEnergy', 'merge', 'emit'], reward: [...gifts('ruby-1', 'box-1'), pay('money', 20)] },
    { types: ['orders', 'earnMoney'], reward: [...gifts('choice-item-box-1', 'energy-3'), crystals(3)] },
  ],
  defaultReward: energy(10),
  defaultCompletionReward: gifts(crystals(5), 'energy-bar-1'),
  championshipCompletionReward: gifts(crystals(5), 'energy-bar-1', 'cup-1'),
};
