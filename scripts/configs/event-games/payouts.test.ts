import { Inject } from '@quorvane/corebits';
import { type ActionId, WindowComponent } from '@quorvane/playrig';
import { director, globals, Scene, SystemEvent, system } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import AppDI, { appRegistry } from '#scripts/AppDI';
import { RewardHelper } from '#scripts/common/RewardHelper';
import { service } from '#scripts/common/services';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { AllRoomsCompletedCondition } from '#scripts/meta/conditions/roomsOfStory';
import { RoomTasksFullRewardReceivedCondition } from '#scripts/meta/conditions/roomTasks';
import { ChampionshipStatus } from '#scripts/meta/modules/championship/ChampionshipModule';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { EventRecord } from '#scripts/meta/modules/events/EventState';
import type { ArtGalleryEventGame } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import type { ChampionshipEventGame } from '#scripts/meta/modules/events/event-games/championship/ChampionshipEventGame';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import type { TaskGameManager } from '#scripts/meta/modules/tasks/TaskGameManager';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';
import { eventFollowUps } from '../constants/eventFollowUps';
import { TaskIds } from '../constants/TaskIds';
import { Rewards } from '../general/Rewards';
import { resourcesEnum } from '../general/resourcesEnum';
import type { RewardRecord } from '../general/rewardRecord';
import { metaItemsEnum } from '../meta/metaItemsEnum';
import { rooms } from '../meta/rooms';
import { type EventName, EventNames } from './EventNames';
import { championship as championshipPage, type PlaceReward } from './events/championship';
import { swimDay } from './events/swimDay';
import { DAY } from './recipes/record';

// Yearly events get their dates from the year in which the game is loaded.
vi.hoisted(() => vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-12-28T12:00') }));

type Prizes = readonly RewardRecord[];

interface WindowOptions {
  callbacks?: readonly { event: unknown; callback?(): void }[];
  reward?: Prizes | RewardRecord;
  /** The reward has been paid already. */
  onlyAnimation?: boolean;
  /** Crystals by the number of completed evenings. Here, all of them are paid. */
  rewards?: readonly number[];
  onPaid?(): void;
  cb?(): void;
}

let events: EventGameManager;
let tasks: TaskGameManager;
let run: (id: ActionId, options?: object) => Promise<unknown>;
/** All records that were saved, in order. */
let saved: SavedData[] = [];

/** All rewards paid so far. They are part of the record: saved or lost with the marks that they are paid. */
const purse = (record: SavedData = userStorage.data): Prizes => (record.params?.['purse'] ?? []) as Prizes;

/** These pay within a save of their caller, so they can't wait until it is written. */
const partsOfOneSave: readonly ActionId[] = [ACTIONS.GIVE_REWARD, ACTIONS.ADD_REWARD_TO_STORAGE];

async function take(id: ActionId, rewards: Prizes, mark?: () => void): Promise<void> {
  await userStorage.inOneSave(async () => {
    userStorage.setParam('purse', [...purse(), ...rewards], false);
    mark?.();
    userStorage.save();
  });
  if (!partsOfOneSave.includes(id)) await userStorage.saved();
}

/** The events whose rewards an end window pays by itself. */
const endWindows: Partial<Record<ActionId, EventName>> = {
  [ACTIONS.SHOW_SPRING_BATTLE_PASS_END_WINDOW]: EventNames.SPRING_BATTLE_PASS,
  [ACTIONS.SHOW_SUMMER_BATTLE_PASS_END_WINDOW]: EventNames.SUMMER_BATTLE_PASS,
  [ACTIONS.SHOW_AUTUMN_BATTLE_PASS_END_WINDOW]: EventNames.AUTUMN_BATTLE_PASS,
  [ACTIONS.SHOW_WINTER_BATTLE_PASS_END_WINDOW]: EventNames.WINTER_BATTLE_PASS,
  [ACTIONS.SHOW_MID_SEASON_BATTLE_PASS_END_WINDOW]: EventNames.MID_SEASON_BATTLE_PASS,
  [ACTIONS.SHOW_CASH_DASH_BATTLE_PASS_END_WINDOW]: EventNames.CASH_DASH_BATTLE_PASS,
  [ACTIONS.SHOW_SPRING_BOARD_GAME_END_WINDOW]: EventNames.SPRING_BOARD_GAME_BATTLE_PASS,
  [ACTIONS.SHOW_SUMMER_BOARD_GAME_END_WINDOW]: EventNames.SUMMER_BOARD_GAME_BATTLE_PASS,
  [ACTIONS.SHOW_AUTUMN_BOARD_GAME_END_WINDOW]: EventNames.AUTUMN_BOARD_GAME_BATTLE_PASS,
  [ACTIONS.SHOW_WINTER_BOARD_GAME_END_WINDOW]: EventNames.WINTER_BOARD_GAME_BATTLE_PASS,
  [eventFollowUps.SHOW_NEW_YEAR_PASS_END_WINDOW]: EventNames.NEW_YEAR_BATTLE_PASS,
};

/** Actions that show no window and run as in the game. */
const silent: readonly ActionId[] = [
  ACTIONS.RESET_GAME_TASK,
  ACTIONS.CHECK_EVENT_GAME_REWARD,
  ACTIONS.UPDATE_EVENT_GAME_RESOURCE_DEPENDS,
  ACTIONS.FINISH_CHAMPIONSHIP_WITH_REWARD,
  ACTIONS.SET_CHAMPIONSHIP_FINISH_CONFIRMED,
  ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS,
  ACTIONS.UPDATE_BATTLE_PASS_TASKS,
];

/** Takes the reward of the next uncovered stage of a picture. */
async function takeStage(id: ActionId, gallery: ArtGalleryEventGame): Promise<void> {
  const stage = gallery.getRewardIndexToConsume(gallery.getComputedValues()?.progress ?? 0);
  if (stage !== undefined) await take(id, gallery.getReward(stage), () => gallery.consumeReward(stage));
}

/** Takes the winner's prize, which is handed out in the trophy room. */
async function takeTrophies(): Promise<void> {
  const championship = events.getEventByName<ChampionshipEventGame>(EventNames.CHAMPIONSHIP);
  const reward = championship?.getCurrentUserFinalResult()?.reward?.getAllItems();
  if (reward) await run(ACTIONS.FINISH_CHAMPIONSHIP_WITH_REWARD, { reward });
  else if (championship?.getCurrentUserFinalResult()) await run(ACTIONS.FINISH_CHAMPIONSHIP);
}

async function play(id: ActionId, options: WindowOptions = {}): Promise<void> {
  if (silent.includes(id)) {
    await run(id, options);
    return;
  }
  if (options.onlyAnimation) return;
  if (id === ACTIONS.CHECK_CHAMPIONSHIP_FINISH) {
    await takeTrophies();
    return;
  }
  if (
    id === ACTIONS.CHECK_ART_GALLERY_EVENT_GAME_REWARD ||
    id === ACTIONS.CHECK_PHOTO_GALLERY_EVENT_GAME_REWARD
  ) {
    await takeStage(id, (options as { eventGame: ArtGalleryEventGame }).eventGame);
    return;
  }
  const entered = events.gameEvents.find(({ config: own }) => own.openEventRoomAction === id);
  if (entered) globals.currentRoom = { configId: entered.config.relatedRoomConfigId } as never;
  const { callbacks = [], reward = [], rewards = [], onPaid, cb } = options;
  const tell = (event: unknown) => {
    for (const entry of callbacks) if (entry.event === event) entry.callback?.();
  };
  tell(WindowComponent.EVENT_SHOW);
  const pass = endWindows[id] && events.getEventByName<BattlePassEventGame>(endWindows[id]);
  if (pass) {
    const due = pass.getPossibleRewards();
    await take(id, due, () => void pass.getPossibleRewards({ consume: true }));
  } else {
    const crystals = rewards.map((amount) => ({ type: resourcesEnum.crystal, amount }));
    await take(id, [reward, crystals].flat() as Prizes, onPaid);
  }
  cb?.();
  for (const event of [
    WindowComponent.EVENT_CLOSE,
    WindowComponent.EVENT_HIDDEN,
    WindowComponent.EVENT_DESTROY,
  ])
    tell(event);
}

beforeAll(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'info').mockReturnValue();
  vi.spyOn(console, 'debug').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  createStage();
  director.runScene(new Scene('main'));
  await openRecord({ id: 'anna' }, userStorage);
  Inject.setRegistry(appRegistry);
  events = AppDI.create('EventGameManager');
  tasks = AppDI.create('TaskGameManager');
  const actions = service('ActionManager');
  run = actions.run.bind(actions) as typeof run;
  vi.spyOn(actions, 'run').mockImplementation((id, options) => play(id, options as object));
  vi.spyOn(service('RemoteConfig'), 'getBoolean').mockResolvedValue({ value: false } as never);
  vi.spyOn(service('PaymentHelper'), 'purchasesSyncInProcess', 'get').mockReturnValue(false);
  // There is no shop here, so a ticket is stored with the run for which it was bought.
  vi.spyOn(BattlePassEventGame.prototype, 'hasBattlePass').mockImplementation(function (this: EventGame) {
    return this.getParam('boughtEventOffers') !== undefined;
  });
  await events.init();
});
afterAll(() => void vi.useRealTimers());

async function load(data: SavedData): Promise<void> {
  ({ saved } = await openRecord(data, userStorage));
  Inject.setRegistry(appRegistry);
  for (const event of events.gameEvents) event.loadData();
  for (const task of tasks.gameTasks) task.loadData();
}

/** Stops an event that keeps ending and beginning, which would run the test for ever. */
const MOST_LOOKS = 100;

async function visit(date: number): Promise<void> {
  vi.setSystemTime(date);
  const look = () => JSON.stringify([purse(), userStorage.data.events, userStorage.data.tasks]);
  // Repeats the room's checks until nothing changes any more.
  for (let before = '', looks = 0; before !== look(); looks++) {
    if (looks === MOST_LOOKS) throw new Error('The events never come to rest');
    before = look();
    globals.currentRoom = { configId: rooms.officeStudio } as never;
    await events.check();
    await tasks.check();
  }
  await userStorage.saved();
}

/** Closes the game just before a prize is paid, right after, and just before the next run has begun. */
async function visitAndLose(date: number, name: EventName): Promise<void> {
  const before = purse().length;
  const findPaid = () => saved.findIndex((record) => purse(record).length > before);
  await visit(date);
  for (const step of [1, 0]) {
    const paid = findPaid();
    if (paid < 0) break;
    await load(saved[Math.max(paid - step, 0)]!);
    await visit(date);
  }
  const begun = saved.findIndex(({ events: all = {} }) => all[name]?.['eventStartCount'] === 2);
  if (begun < 1) return;
  await load(saved[begun - 1]!);
  await visit(date);
}

interface Row {
  name: EventName;
  /** Date of the next beginning. */
  date: string;
  /** Days from one beginning to the next. */
  days: number;
  /** Length of the last run, in days. */
  length: number;
  /** Does everything there is to do, and returns the rewards for it. */
  earn(event: EventGame): Prizes;
}

/** Leaves out cards, which mean nothing without a season. */
const usable = (reward: Prizes): Prizes => service('RewardManager').get({ type: Rewards.Raw, reward });

/** Raises the player to the level that the event asks for. */
const climb = ({ config: { levelResourceType, requiredEventLevelToComplete } }: EventGame): void =>
  userStorage.setResource(levelResourceType!, requiredEventLevelToComplete!);
const prizeOf = ({ config: { completionReward = [] } }: EventGame): Prizes => completionReward;

/** Buys a pass and reaches all its levels. `event` is the pass itself or the event that it belongs to. */
function fillPass(event: EventGame): Prizes {
  const pass = [event, ...events.gameEvents].find(
    (one): one is BattlePassEventGame =>
      one instanceof BattlePassEventGame && (one === event || one.config.masterEvent === event.eventName),
  )!;
  pass.resetParams();
  Object.assign(pass, { isActive: true, startedAt: event.startedAt, endDate: event.endDate });
  pass.setParam('boughtEventOffers', [pass.config.offerId]);
  const levels = pass.config.levelResourceType ?? event.config.levelResourceType!;
  // Each of the two levels beyond the last one gives a safe, if the pass has any.
  userStorage.setResource(levels, pass.getConfig().rewards!.at(-1)!.level + 2);
  // Some levels also have goods that only the event can use, and pay the others when it is over.
  pass.isEnded = true;
  const rewards = pass.getPossibleRewards();
  pass.isEnded = false;
  return rewards;
}

/** The event has ended and was won, but the prize hasn't been paid. */
function winAfterEnd(event: EventGame): Prizes {
  Object.assign(event, { isActive: false, isEnded: true, isCompleted: true, endedAt: event.endDate });
  return prizeOf(event);
}

/** Reaches all levels and furnishes the room. The event then ends while the player is away. */
function winAtReturn(event: EventGame): Prizes {
  climb(event);
  userStorage.addRoom(event.config.relatedRoomConfigId!).tasksComplete = true;
  return prizeOf(event);
}

const uncover = (event: EventGame): Prizes => {
  const gallery = event as ArtGalleryEventGame;
  gallery.resetParams();
  gallery.setComputedValues({ progress: 1, isComplete: true });
  return usable(gallery.getCurrentPaintingConfig().rewards.flatMap(({ reward }) => reward));
};

/** Completes the day's tasks, the first of which has already been paid. */
function finishDay(event: EventGame): Prizes {
  const reward = [1, 2, 3].map((amount) => ({ type: resourcesEnum.crystal, amount }));
  event.setParam(
    'tasks',
    reward.map((one, index) => ({ reward: one, isComplete: true, isRewarded: index === 0 })),
  );
  return [
    ...reward.slice(1),
    ...(event.config as { defaultCompletionReward?: Prizes }).defaultCompletionReward!,
  ];
}

/** The first two evenings were won and paid. The third is still running, and has all its levels. */
function dressForLastTime(first: EventGame): Prizes {
  const { startedAt, endDate } = first;
  const over = { isActive: false, isEnded: true, isCompleted: true, startedAt, endedAt: startedAt };
  const series = first.eventName === EventNames.MAKEOVER_1 ? 'MAKEOVER_' : 'MAKEOVER_RUDUR_';
  const [second, third] = [EventNames[`${series}2`], EventNames[`${series}3`]].map(
    (name) => events.getEventByName(name)!,
  );
  for (const event of [first, second!]) Object.assign(event, over).syncData();
  for (const name of [EventNames[`${series}2_ANNOUNCEMENT`], EventNames[`${series}3_ANNOUNCEMENT`]])
    Object.assign(events.getEventByName(name)!, over).syncData();
  Object.assign(third!, { isActive: true, startedAt, endDate }).syncData();
  climb(third!);
  for (const evening of [1, 2] as const) {
    const id = TaskIds[`SHOW_${series}${evening}_COMPLETION_WINDOW`];
    Object.assign(tasks.getTaskById(id)!, { isExecuted: true }).syncData();
  }
  const crystals = config.general.finalMakeoverCrystalReward.map((amount) => ({
    type: resourcesEnum.crystal,
    amount,
  }));
  return [...prizeOf(third!), ...crystals];
}

function popAll(event: EventGame): Prizes {
  const game = event as PreciseThrowEventGame;
  game.resetParams();
  // Players who know the game get no tutorial.
  game.addCompletedTutorial('start');
  userStorage.setResource(game.config.levelResource, game.config.rewards.length);
  return game.getPossibleRewards();
}

const swim = (event: EventGame): Prizes => {
  climb(event);
  return usable(Object.values(swimDay.levels ?? {}).flatMap((level) => level?.reward ?? []));
};

/** A large swim ring collected on the last evening, whose points haven't been counted yet. */
function swimAtLast(event: EventGame): Prizes {
  userStorage.setResource(event.config.levelResourceType!, 1);
  // Enough for the first four levels, but not for the fifth.
  userStorage.setResource(event.config.pointsResourceType!, 345);
  event.setParam('pointsBeforeNewLevel', 0);
  return usable([1, 2, 3, 4].flatMap((level) => swimDay.levels?.[level]?.reward ?? []));
}

const E = EventNames;
const rows: Row[] = [
  { name: E.SPRING_BATTLE_PASS, date: '2026-04-09T12:00', days: 31, length: 18, earn: fillPass },
  { name: E.SUMMER_BATTLE_PASS, date: '2026-07-09T12:00', days: 30, length: 18, earn: fillPass },
  { name: E.AUTUMN_BATTLE_PASS, date: '2026-10-09T12:00', days: 30, length: 18, earn: fillPass },
  { name: E.WINTER_BATTLE_PASS, date: '2026-12-09T12:00', days: 31, length: 18, earn: fillPass },
  { name: E.MID_SEASON_BATTLE_PASS, date: '2026-11-29T12:00', days: 31, length: 8, earn: fillPass },
  { name: E.CASH_DASH, date: '2026-12-21T12:00', days: 7, length: 2, earn: fillPass },
  { name: E.AUTUMN_BOARD_GAME, date: '2026-10-09T12:00', days: 7, length: 3, earn: fillPass },
  { name: E.WINTER_BOARD_GAME, date: '2026-12-25T12:00', days: 7, length: 3, earn: fillPass },
  { name: E.SPRING_BOARD_GAME, date: '2026-04-10T12:00', days: 7, length: 3, earn: fillPass },
  { name: E.SUMMER_BOARD_GAME, date: '2026-07-10T12:00', days: 7, length: 3, earn: fillPass },
  { name: E.PRECISE_THROW, date: '2026-12-23T12:00', days: 7, length: 2, earn: popAll },
  { name: E.DAILY_TASKS, date: '2026-12-27T10:01', days: 1, length: 0.9, earn: finishDay },
  { name: E.EASTER, date: '2026-04-05T12:00', days: 365, length: 7, earn: winAfterEnd },
  { name: E.SWIM_DAY, date: '2026-08-04T12:00', days: 365, length: 3, earn: swim },
  { name: E.SWIM_DAY, date: '2026-08-04T12:00', days: 365, length: 3, earn: swimAtLast },
  { name: E.GARDEN_PARTY, date: '2026-07-05T12:00', days: 365, length: 7, earn: winAfterEnd },
  { name: E.GARDEN_PARTY, date: '2026-07-05T12:00', days: 365, length: 7, earn: winAtReturn },
  { name: E.OFFICE_PARTY_NEW, date: '2026-11-06T12:00', days: 365, length: 7, earn: winAfterEnd },
  { name: E.ART_GALLERY, date: '2026-09-02T12:00', days: 365, length: 7, earn: uncover },
  { name: E.ART_GALLERY_2025, date: '2026-02-11T12:00', days: 365, length: 7, earn: uncover },
  { name: E.PHOTO_GALLERY, date: '2026-05-12T12:00', days: 365, length: 7, earn: uncover },
  { name: E.HALLOWEEN, date: '2025-10-28T12:00', days: 365, length: 7, earn: winAtReturn },
  { name: E.XMAS, date: '2025-12-18T12:00', days: 365, length: 7, earn: winAtReturn },
  { name: E.NEW_YEAR, date: '2025-12-27T12:00', days: 365, length: 14, earn: fillPass },
  { name: E.MAKEOVER_RUDUR_1, date: '2025-08-12T12:00', days: 365, length: 4, earn: dressForLastTime },
  { name: E.MAKEOVER_1, date: '2026-12-26T12:00', days: 16, length: 3, earn: dressForLastTime },
];

const others: readonly string[] = [
  // They don't run again.
  E.LONG_ORDER,
  E.RUDUR_LONG_ORDER,
  E.EVA_LONG_ORDER,
  E.BOARD_GAME,
  // They follow the first evening, whose row covers them.
  E.MAKEOVER_2_ANNOUNCEMENT,
  E.MAKEOVER_2,
  E.MAKEOVER_3_ANNOUNCEMENT,
  E.MAKEOVER_3,
  E.MAKEOVER_RUDUR_2_ANNOUNCEMENT,
  E.MAKEOVER_RUDUR_2,
  E.MAKEOVER_RUDUR_3_ANNOUNCEMENT,
  E.MAKEOVER_RUDUR_3,
  // A service decides who has won, so it has a test of its own.
  E.CHAMPIONSHIP,
];

test('every event that comes again and gives rewards is tested', () => {
  const covered = new Set<string>([...rows.map(({ name }) => name), ...others]);
  const isPaying = ({ config: own }: EventGame) =>
    [own.completionReward, 'rewards' in own && own.rewards, own.levelResourceType].some(Boolean);
  const isCovered = ({ eventName, config: own }: EventGame) =>
    covered.has(eventName) || covered.has(own.masterEvent ?? '');
  const forgotten = events.gameEvents.filter((event) => isPaying(event) && !isCovered(event));
  expect(forgotten.map(({ eventName }) => eventName)).toEqual([]);
});

/** Keeps other events from beginning during the test. */
function keepOnly(isKept: (event: EventGame) => boolean): void {
  for (const other of events.gameEvents.filter((event) => !isKept(event))) {
    const spy = vi.spyOn(other, 'enabled', 'get').mockReturnValue(false);
    onTestFinished(() => spy.mockRestore());
  }
}

type Return = 'at the next beginning' | 'after a year' | 'day by day';
const returns: readonly Return[] = ['at the next beginning', 'after a year', 'day by day'];

test.each(
  rows.flatMap((row) =>
    returns.flatMap((when) => [false, true].map((isKilled) => [row.name, when, isKilled, row] as const)),
  ),
)('all rewards of %s are paid once if a player returns %s (game closed meanwhile: %s)', async (...given) => {
  const [name, when, isKilled, { date, days, length, earn }] = given;
  const next = new Date(date).getTime();
  const begin = next - (when === 'after a year' ? 365 : days) * DAY;
  const endDate = begin + length * DAY;
  const isOwn = (eventName: string): boolean =>
    eventName === name || events.getEventByName(eventName)?.config.masterEvent === name;
  const played = Object.fromEntries(
    tasks.gameTasks.map(({ taskId, paysFor }) => [taskId, { executed: !paysFor.some(isOwn) }]),
  );
  vi.setSystemTime(begin);
  // The first runs of these two don't follow the calendar, so both have had one.
  const former = { ended: true, endedAt: new Date(begin - 30 * DAY).toISOString() };
  await load({
    id: 'anna',
    params: { currentRoomConfigId: rooms.officeStudio },
    resources: { [resourcesEnum.experienceLevel]: 20 },
    tasks: played,
    events: { boardGame: former, preciseThrow: former },
    rooms: {},
    mergeGames: {},
  } as SavedData);
  const event = events.getEventByName(name)!;
  keepOnly(
    ({ eventName, config: own }) =>
      eventName === name ||
      own.masterEvent === name ||
      (/^makeover/.test(name) && eventName.replace(/\d.*/, '') === name.replace(/\d.*/, '')),
  );
  Object.assign(event, {
    isActive: true,
    startedAt: new Date(begin),
    startDate: new Date(begin),
    endDate: new Date(endDate),
    eventStartCount: 1,
  }).syncData();
  const earned = earn(event);
  event.syncData();
  expect(earned.length).toBeGreaterThan(0);
  await userStorage.saved();
  // After five weeks every run is over and paid.
  const visits = when === 'day by day' ? Array.from({ length: 35 }, (_, day) => begin + (day + 1) * DAY) : [];
  for (const day of [...visits.filter((day) => day < next), next])
    if (event.eventStartCount === 1) await (isKilled ? visitAndLose(day, name) : visit(day));
  // Nothing of the last run counts in the next one.
  await visit(Date.now() + 60_000);
  const record = userStorage.getEventGameData<EventRecord>(name);
  const { introReward = [] } = event.config;
  const isFurnished = Object.values(userStorage.getRooms()).some(({ tasksComplete }) => tasksComplete);
  expect([record.active, record.eventStartCount, isFurnished]).toEqual([true, 2, false]);
  expect(RewardHelper.sum([...purse()])).toEqual(RewardHelper.sum([...earned, ...introReward]));
});

test('a cat waits in the studio until its order is paid', async () => {
  keepOnly(({ eventName }) => eventName === E.LONG_ORDER);
  const studio = { uid: 'studio', configId: rooms.officeStudio, opened: true };
  await load({
    id: 'anna',
    params: { currentRoomConfigId: rooms.officeStudio },
    resources: { [resourcesEnum.experienceLevel]: 20 },
    rooms: { studio },
    mergeGames: {},
  } as SavedData);
  const cats = () => Object.keys(userStorage.findRoomItems('studio', metaItemsEnum.House_Studio_Office_Cat));
  await visit(Date.now());
  expect(cats()).toHaveLength(1);
  events.getEventByName(E.LONG_ORDER)!.setParam('isRewardsReceived', true);
  await visit(Date.now() + 60_000);
  expect(cats()).toEqual([]);
});

interface Tourney {
  /** Anna's place in the last championship, until its end is confirmed. */
  result: object | null;
  /** Whether requests reach the service. */
  hears: boolean;
  /** Whether its answers reach the game. */
  answers: boolean;
  /** Anna's points, as she has reported them. */
  score: number;
  /** Holds back the answer to the next request for the standings. */
  delay?: Promise<void>;
}

/** Fakes the championship's service. */
function openTourney(): Tourney {
  const tourney: Tourney = { result: null, hears: true, answers: true, score: 0 };
  vi.stubGlobal('fetch', async (address: string, { body }: { body: string | null }) => {
    const { result } = tourney;
    const isEnd = address.includes('confirmFinish');
    if (isEnd && tourney.hears) tourney.result = null;
    if (tourney.hears) tourney.score = JSON.parse(body ?? '{}').score ?? tourney.score;
    if (!tourney.hears || !tourney.answers) throw new Error('No line');
    if (isEnd) return new Response('{}', { status: result ? 200 : 404 });
    const standings = [{ userId: 'anna', name: 'Anna', place: 1, score: 0 }];
    const isSync = address.includes('syncData');
    const { delay } = tourney;
    if (isSync) {
      tourney.delay = undefined;
      await delay;
    }
    return Response.json(isSync ? { status: {}, profile: { qualified: true }, result } : standings);
  });
  onTestFinished(() => void vi.unstubAllGlobals());
  return tourney;
}

/** Starts the game in the middle of a championship, for a player who meets all conditions to take part. */
async function joinChampionship(params: object, points = 0) {
  const championship = events.getEventByName<ChampionshipEventGame>(E.CHAMPIONSHIP)!;
  keepOnly((event) => event === championship);
  await load({
    id: 'anna',
    params: { currentRoomConfigId: rooms.officeStudio },
    resources: { [resourcesEnum.cup]: points },
    events: { [E.CHAMPIONSHIP]: { active: true, eventStartCount: 1, params } },
    tasks: Object.fromEntries(tasks.gameTasks.map(({ taskId }) => [taskId, { executed: true }])),
    rooms: {},
    mergeGames: {},
  } as SavedData);
  // Clears what the game knows of the championship, as if it had just started.
  await service('ChampionshipModule').confirmFinish();
  const enabled = vi.spyOn(service('ChampionshipModule'), 'isEnabled').mockReturnValue(true);
  const spies = [
    enabled,
    vi.spyOn(AllRoomsCompletedCondition.prototype, 'check').mockReturnValue(true),
    vi.spyOn(RoomTasksFullRewardReceivedCondition.prototype, 'check').mockReturnValue(true),
  ];
  onTestFinished(() => {
    for (const spy of spies) spy.mockRestore();
  });
  return { championship, enabled };
}

const victory = { place: 1, score: 5 };

test.each<[what: string, Partial<Tourney>, isPaidAtOnce: boolean, next?: object]>([
  ['no longer knows the result', {}, true],
  ['no longer knows the result and is out of reach', { hears: false }, false],
  ['confirms the end', { result: victory }, true],
  ['confirms the end, but its answer is lost', { result: victory, answers: false }, false],
  [
    'confirms the end, but its answer is lost and the next championship ends, too',
    { result: victory, answers: false },
    false,
    // Without points, the place earns nothing.
    { place: 40, score: 0 },
  ],
  ['is out of reach', { result: victory, hears: false }, false],
])(
  'a championship pays its prize only once, and not before the service has answered: it %s',
  async (...given) => {
    const [, state, isPaidAtOnce, next] = given;
    const [{ reward: prize }] = championshipPage.record.rewards as readonly [PlaceReward];
    const tourney = openTourney();
    const { championship, enabled } = await joinChampionship({ dueReward: prize });
    Object.assign(tourney, state);
    // Ends the running championship.
    enabled.mockReturnValue(false);
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    onTestFinished(() => warn.mockRestore());
    // The championship isn't updated before it ends, as while another event's window is open.
    const update = vi.spyOn(championship, 'onUpdate').mockResolvedValue(undefined);
    const begin = Date.now();
    await visit(begin + DAY);
    update.mockRestore();
    expect([championship.isActive, purse()]).toEqual([false, isPaidAtOnce ? prize : []]);

    enabled.mockReturnValue(true);
    Object.assign(tourney, { hears: true, answers: true }, next && { result: next });
    // A result that is still pending takes a run of its own. No other run is cut short.
    const runs = tourney.result ? 3 : 2;
    for (const day of [2, 3, 4]) await visit(begin + day * DAY);
    expect([championship.isActive, championship.eventStartCount]).toEqual([true, runs]);
    expect([championship.getDueReward(), purse()]).toEqual([undefined, prize]);
  },
);

test('a championship whose end was confirmed without an answer does not go on as the next one', async () => {
  openTourney();
  const { championship } = await joinChampionship({ finishWindowShowed: true }, 64);
  await visit(Date.now() + DAY);
  const { isActive, eventStartCount } = championship;
  expect([isActive, eventStartCount, userStorage.getResource(resourcesEnum.cup)]).toEqual([true, 2, 0]);
});

test('after a championship without a prize, the game asks for the next one, even if older news come late', async () => {
  const tourney = openTourney();
  const { championship } = await joinChampionship({});
  tourney.result = { place: 40, score: 0 };
  await championship.syncChampionship(true);
  let arrive = (): void => {};
  tourney.delay = new Promise((resolve) => {
    arrive = resolve;
  });
  void championship.syncChampionship(true);
  await events.check();
  arrive();
  await vi.waitFor(() => expect(championship.checkChampionshipStatus(ChampionshipStatus.Started)).toBe(true));
  expect(championship.isActive).toBe(false);
});

test('points are reported again after a failure, and at once when the player leaves', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval'], now: Date.now() });
  onTestFinished(() => void vi.useFakeTimers({ toFake: ['Date'], now: Date.now() }));
  const tourney = openTourney();
  const { championship } = await joinChampionship({});
  await championship.onInitialized();
  await championship.syncChampionship(true);
  const earn = (points: number) => userStorage.setResource(resourcesEnum.cup, points);
  const interval = championshipPage.record.finishCheckUpdateInterval;

  tourney.hears = false;
  earn(30);
  await vi.advanceTimersByTimeAsync(interval);
  expect(tourney.score).toBe(0);
  tourney.hears = true;
  await vi.advanceTimersByTimeAsync(interval);
  expect(tourney.score).toBe(30);

  earn(40);
  system.events.emit(SystemEvent.HIDE);
  await vi.advanceTimersByTimeAsync(1);
  expect(tourney.score).toBe(40);
});

test('a player without a prize waits for a silent service once, and not at every check', async () => {
  const championship = events.getEventByName<ChampionshipEventGame>(E.CHAMPIONSHIP)!;
  const canUpdate = vi.spyOn(championship, 'canUpdate').mockReturnValue(true);
  const action = vi.mocked(service('ActionManager').run);
  const usual = action.getMockImplementation()!;
  action.mockImplementation(async (id) => {
    if (id === ACTIONS.CHECK_CHAMPIONSHIP_FINISH) throw new Error('No answer');
  });
  onTestFinished(() => {
    canUpdate.mockRestore();
    action.mockImplementation(usual);
  });
  await expect(championship.onUpdate()).rejects.toThrow('No answer');
  await championship.onUpdate();
});

test('if the service confirms the end of a championship late, the game still asks for the next one', async () => {
  openTourney();
  const { championship } = await joinChampionship({ finishWindowShowed: true });
  await championship.syncChampionship(true);
  championship.putOffFinish();
  await service('ChampionshipModule').confirmFinish();
  await vi.waitFor(() => expect(championship.checkChampionshipStatus(ChampionshipStatus.Started)).toBe(true));
});

test('an event pays what the last task of its room promises', () => {
  const [paid, promised]: Record<string, unknown>[] = [{}, {}];
  for (const { eventName, config: own } of events.gameEvents) {
    const room = config.meta.roomsConfig[own.relatedRoomConfigId ?? 0];
    const [last] = room?.disableReceiveRewardForTasks ?? [];
    if (!last || !own.completionReward) continue;
    paid[eventName] = own.completionReward;
    promised[eventName] = room?.tasks[last]?.rewards;
  }
  expect(paid).toEqual(promised);
});

test('no level of a pass pays only cards, which mean nothing without an album', () => {
  const passes = events.gameEvents.filter((event) => event instanceof BattlePassEventGame);
  const useless = passes.flatMap((pass) =>
    pass
      .getConfig()
      .rewards!.filter(({ default: free, extra }) => [free, extra].some((one) => one && !usable(one).length))
      .map(({ level }) => `${pass.eventName} ${level}`),
  );
  expect(useless).toEqual([]);
});

test('a pass begins anew only when the store can deliver no more tickets for its last run', async () => {
  const endedAt = '2026-12-06T10:00:00.000Z';
  await load({
    id: 'anna',
    params: { currentRoomConfigId: rooms.officeStudio },
    resources: { [resourcesEnum.experienceLevel]: 20, [resourcesEnum.midSeasonPassLevel]: 7 },
    events: { [E.MID_SEASON_BATTLE_PASS]: { ended: true, active: false, endedAt } },
    tasks: {},
    rooms: {},
    mergeGames: {},
  } as SavedData);
  const pass = events.getEventByName<BattlePassEventGame>(E.MID_SEASON_BATTLE_PASS)!;
  const store = vi.spyOn(service('PaymentHelper'), 'purchasesSyncInProcess', 'get').mockReturnValue(true);
  const date = new Date('2026-12-29T12:00').getTime();
  await visit(date);
  expect([pass.isActive, pass.getLevel()]).toEqual([false, 7]);
  store.mockReturnValue(false);
  await visit(date);
  expect([pass.isActive, pass.getLevel()]).toEqual([true, 0]);
});

test('items that an ended event left on the board are removed when the game is opened again', async () => {
  const things = ['easter-egg-5', 'makeover1-handbag-1', 'design-tool-1'] as const;
  const items = things.map((name) => [name, { uid: name, id: config.merge.items[name], place: 1 }]);
  await load({
    id: 'anna',
    events: { [E.EASTER]: { ended: true, active: false }, [E.MAKEOVER_1]: { ended: false, active: true } },
    mergeGames: { main: { inited: true, items: Object.fromEntries(items) } },
  } as unknown as SavedData);
  await events.init();
  expect(Object.keys(userStorage.getMergeItems('main'))).toEqual(things.slice(1));
});
