import { Inject } from '@quorvane/corebits';
import { LocalNotificationMessage } from '@quorvane/hostlink';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import {
  ChestTimerUnlockedLocalNotificationHandler,
  GeneratorsRecoveredLocalNotificationHandler,
} from './boardReminders';
import {
  BoardGameFinishLocalNotificationHandler as BoardGameFinish,
  BoardGameStartLocalNotificationHandler as BoardGameStart,
  CashDashFinishLocalNotificationHandler as CashDashFinish,
  CashDashStartLocalNotificationHandler as CashDashStart,
  ChampionshipLocalNotificationHandler as Championship,
  DailyTasksFinishLocalNotificationHandler as DailyTasksFinish,
  DailyTasksStartLocalNotificationHandler as DailyTasksStart,
  EasterFinishLocalNotificationHandler as EasterFinish,
} from './eventReminders';
import {
  AvailDailyBonusLocalNotificationHandler,
  RecoveredEnergyLocalNotificationHandler,
} from './playerReminders';

const { energy } = config.general.resources;
const hour = 3_600_000;
const message = () => new LocalNotificationMessage();
/** Returns the seconds until the reminder, or false if there is none. */
const delayOf = async (handler: { handle(): Promise<LocalNotificationMessage | false> }) => {
  const result = await handler.handle();
  return result ? result.delay : false;
};
/** Sets the clock to a day in July 2025. The 6th is a Sunday. */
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
])(
  'energy refills to 100, one every 120 s: from %i, and %i ms after that began, it is full in %s s',
  async (amount, since, delay) => {
    userStorage.data.resources = { [energy]: amount };
    userStorage.data.params = { energyRecoveryData: { startTime: Date.now() - since } };
    expect(await delayOf(new RecoveredEnergyLocalNotificationHandler({ message: message() }))).toBe(delay);
  },
);

/** Each item has a timer that began a second ago, and of which 4 seconds were skipped. */
function putOnBoard(...items: [name: MergeItemName, secondsLeft: number, components: object][]): void {
  const saved = items.map(([name, seconds, components], index) => {
    const timer = { startTime: Date.now() - 1000, duration: 5000 + seconds * 1000, skipDuration: 4000 };
    const id = config.merge.items[name];
    return [
      `item ${index}`,
      { uid: `item ${index}`, id, place: 1, state: { components: { timer, ...components } } },
    ];
  });
  Object.assign(userStorage.data, { mergeGames: { main: { items: Object.fromEntries(saved) } } });
}

test('a reminder waits for an activated chest that is still opening', async () => {
  const handler = new ChestTimerUnlockedLocalNotificationHandler({ message: message() });
  const activation = { activated: true };
  putOnBoard(['chest-1', 9, {}], ['chest-2', 0, { activation }], ['magic-chest-1', 20, { activation }]);
  expect(await delayOf(handler)).toBe(20);
  // Other kinds of chests are never announced.
  putOnBoard(['chest-1', 9, {}], ['choice-chest-1', 20, { activation }]);
  expect(await delayOf(handler)).toBe(false);
});

test('a reminder waits for the timer lock that opens first', async () => {
  const handler = new GeneratorsRecoveredLocalNotificationHandler({ message: message() });
  const lock = { type: 'timer' };
  putOnBoard(
    ['chest-1', 50, { lock }],
    ['chest-1', 0, { lock }],
    ['chest-1', 20, { lock }],
    ['chest-1', 5, {}],
  );
  expect(await delayOf(handler)).toBe(20);
  putOnBoard(['chest-1', 5, { lock: { type: 'web' } }]);
  expect(await delayOf(handler)).toBe(false);
});

const running = { enabled: true, isActive: true, timeLeftForEnd: 36 * hour };
const lastDay = { ...running, timeLeftForEnd: 20 * hour };
const waiting = { enabled: true, isActive: false };
const switchedOff = { enabled: false, isActive: true };
const championship = { enabled: true, isActive: false, availableCondition: { check: () => true } };
const begun = { ...championship, isActive: true };

const [SUNDAY, MONDAY, WEDNESDAY, THURSDAY, SATURDAY] = [6, 7, 9, 10, 12];

test.each([
  ['at 10, when daily tasks begin', DailyTasksStart, MONDAY, '08:00', { dailyTasks: waiting }, 7200],
  ['none for an event that is off', DailyTasksStart, MONDAY, '08:00', { dailyTasks: switchedOff }, false],
  ['at 21, before daily tasks end', DailyTasksFinish, MONDAY, '20:00', { dailyTasks: running }, 3600],
  ['none after 21', DailyTasksFinish, MONDAY, '22:00', { dailyTasks: running }, false],
  ['none before daily tasks begin', DailyTasksFinish, MONDAY, '20:00', { dailyTasks: waiting }, false],
  ['a day before Easter ends', EasterFinish, MONDAY, '08:00', { easter: running }, 43_200],
  ['none on the last day', EasterFinish, MONDAY, '08:00', { easter: lastDay }, false],
  ['on Friday at 10, with the dice game', BoardGameStart, THURSDAY, '10:00', { boardGame: waiting }, 86_400],
  ['none after Friday', BoardGameStart, SATURDAY, '08:00', { boardGame: waiting }, false],
  ['on Sunday, before a dice game ends', BoardGameFinish, SUNDAY, '08:00', { boardGame: running }, 7200],
  [
    'none on Saturday, as weeks begin on Sunday',
    BoardGameFinish,
    SATURDAY,
    '08:00',
    { boardGame: running },
    false,
  ],
  // These reminders have days of their own: the event itself runs from Monday to Wednesday.
  ['next Tuesday, with Cash Dash', CashDashStart, WEDNESDAY, '10:00', { cashDash: waiting }, 6 * 86_400],
  ['none with a championship', CashDashStart, WEDNESDAY, '10:00', { cashDash: waiting, championship }, false],
  ['three hours before Cash Dash ends', CashDashFinish, THURSDAY, '06:00', { cashDash: running }, 3600],
  ['none in the last three hours', CashDashFinish, THURSDAY, '08:00', { cashDash: running }, false],
  ['in 5 minutes, for the championship', Championship, MONDAY, '08:00', { championship }, 300],
  ['no invitation during the championship', Championship, MONDAY, '08:00', { championship: begun }, false],
])('event reminder: %s', async (_, Handler, day, time, events: Record<string, object>, delay) => {
  at(day, time);
  const di = { create: () => ({ getEventByName: (name: string) => events[name] }) as never };
  expect(await delayOf(new Handler({ di, message: message() }))).toBe(delay);
});
