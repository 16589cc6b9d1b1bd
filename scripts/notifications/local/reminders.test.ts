import { Inject } from '@quorvane/corebits';
import { LocalNotificationMessage } from '@quorvane/hostlink';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import {
  ChestTimerUnlockedLocalNotificationHandler,
  GeneratorsRecoveredLocalNotificationHandler,
} from './boardReminders';
import {
  BoardGameFinishLocalNotificationHandler,
  BoardGameStartLocalNotificationHandler,
  CashDashFinishLocalNotificationHandler,
  CashDashStartLocalNotificationHandler,
  ChampionshipLocalNotificationHandler,
  DailyTasksFinishLocalNotificationHandler,
  DailyTasksStartLocalNotificationHandler,
  EasterFinishLocalNotificationHandler,
} from './eventReminders';
import {
  AvailDailyBonusLocalNotificationHandler,
  RecoveredEnergyLocalNotificationHandler,
} from './playerReminders';

const { energy } = config.general.resources;
const hour = 3_600_000;
const message = () => new LocalNotificationMessage();
const delayOf = async (rule: { handle(): Promise<LocalNotificationMessage | false> }) => {
  const result = await rule.handle();
  return result ? result.delay : false;
};
/** 6 July 2025 is a Sunday. */
const at = (day: number, time: string) =>
  vi.setSystemTime(new Date(`2025-07-${String(day).padStart(2, '0')}T${time}`));

beforeEach(() => {
  vi.useFakeTimers();
  Inject.setRegistry({ getInject: () => userStorage });
});
afterEach(() => {
  Inject.setRegistry(null);
  vi.useRealTimers();
  for (const key of Object.keys(userStorage.data)) delete userStorage.data[key];
});

test.each([
  ['09:30:00', 1800],
  ['10:00:00', 86_400],
  ['23:00:00', 39_600],
])('at %s the next daily bonus is %i seconds away', async (time, delay) => {
  at(7, time);
  expect(await delayOf(new AvailDailyBonusLocalNotificationHandler({ message: message() }))).toBe(delay);
});

test.each([
  [98, 30_000, 210],
  [98, 240_000, false],
  [100, 0, false],
])('the reminder is right for %i energy that has been refilling for %i ms', async (amount, since, delay) => {
  userStorage.data.resources = { [energy]: amount };
  userStorage.data.params = { energyRecoveryData: { startTime: Date.now() - since } };
  expect(await delayOf(new RecoveredEnergyLocalNotificationHandler({ message: message() }))).toBe(delay);
});

function putOnBoard(...items: [name: string, secondsLeft: number, components: object][]): void {
  const saved = items.map(([name, seconds, components], index) => {
    const timer = { startTime: Date.now() - 1000, duration: 5000 + seconds * 1000, skipDuration: 4000 };
    const id = config.merge.items[name as 'chest-1'];
    return [
      `item ${index}`,
      { uid: `item ${index}`, id, place: 1, state: { components: { timer, ...components } } },
    ];
  });
  Object.assign(userStorage.data, { mergeGames: { main: { items: Object.fromEntries(saved) } } });
}

test('a reminder waits for the first activated chest that is still opening', async () => {
  const rule = new ChestTimerUnlockedLocalNotificationHandler({ message: message() });
  const activation = { activated: true };
  putOnBoard(['chest-1', 9, {}], ['chest-2', 0, { activation }], ['magic-chest-1', 20, { activation }]);
  expect(await delayOf(rule)).toBe(20);
  putOnBoard(['chest-1', 9, {}], ['choice-chest-1', 20, { activation }]);
  expect(await delayOf(rule)).toBe(false);
});

test('a reminder waits for the timer lock that opens first', async () => {
  const rule = new GeneratorsRecoveredLocalNotificationHandler({ message: message() });
  const lock = { type: 'timer' };
  putOnBoard(
    ['chest-1', 50, { lock }],
    ['chest-1', 0, { lock }],
    ['chest-1', 20, { lock }],
    ['chest-1', 5, {}],
  );
  expect(await delayOf(rule)).toBe(20);
  putOnBoard(['chest-1', 5, { lock: { type: 'web' } }]);
  expect(await delayOf(rule)).toBe(false);
});

const running = { enabled: true, isActive: true, timeLeftForEnd: 36 * hour };
const waiting = { enabled: true, isActive: false };
const championship = { enabled: true, isActive: false, availableCondition: { check: () => true } };

test.each([
  [DailyTasksStartLocalNotificationHandler, 7, '08:00', { dailyTasks: waiting }, 7200],
  [
    DailyTasksStartLocalNotificationHandler,
    7,
    '08:00',
    { dailyTasks: { ...running, enabled: false } },
    false,
  ],
  [DailyTasksFinishLocalNotificationHandler, 7, '20:00', { dailyTasks: running }, 3600],
  [DailyTasksFinishLocalNotificationHandler, 7, '22:00', { dailyTasks: running }, false],
  [DailyTasksFinishLocalNotificationHandler, 7, '20:00', { dailyTasks: waiting }, false],
  [EasterFinishLocalNotificationHandler, 7, '08:00', { easter: running }, 43_200],
  [
    EasterFinishLocalNotificationHandler,
    7,
    '08:00',
    { easter: { ...running, timeLeftForEnd: 20 * hour } },
    false,
  ],
  [BoardGameStartLocalNotificationHandler, 10, '10:00', { boardGame: waiting }, 86_400],
  [BoardGameStartLocalNotificationHandler, 12, '08:00', { boardGame: waiting }, false],
  [BoardGameFinishLocalNotificationHandler, 6, '08:00', { boardGame: running }, 7200],
  [BoardGameFinishLocalNotificationHandler, 12, '08:00', { boardGame: running }, false],
  [CashDashStartLocalNotificationHandler, 9, '10:00', { cashDash: waiting }, 6 * 86_400],
  [CashDashStartLocalNotificationHandler, 9, '10:00', { cashDash: waiting, championship }, false],
  [CashDashFinishLocalNotificationHandler, 10, '06:00', { cashDash: running }, 3600],
  [CashDashFinishLocalNotificationHandler, 10, '08:00', { cashDash: running }, false],
  [ChampionshipLocalNotificationHandler, 7, '08:00', { championship }, 300],
  [
    ChampionshipLocalNotificationHandler,
    7,
    '08:00',
    { championship: { ...championship, isActive: true } },
    false,
  ],
])(
  '%o has the right delay, or no reminder, on %i July at %s',
  async (Rule, day, time, events: Record<string, object>, delay) => {
    at(day, time);
    const di = { create: () => ({ getEventByName: (name: string) => events[name] }) as never };
    expect(await delayOf(new Rule({ di, message: message() }))).toBe(delay);
  },
);
