import { Inject } from '@quorvane/corebits';
import { type ActionId, WindowComponent } from '@quorvane/playrig';
import { director, Scene } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { type Cell, EntitySystem } from '@quorvane/tesselix/engine';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import AppDI, { appRegistry } from '#scripts/AppDI';
import { service } from '#scripts/common/services';
import { defaultMergeGame } from '#scripts/legacy/components/saved-data/mergeGameDefaults';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { ItemDefinition } from '#scripts/merge-game/configs/items/ItemDefinition';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import { MainTutorialsConfig } from '#scripts/merge-game/configs/main/MainTutorialsConfig';
import { PlayedBoard } from '#scripts/merge-game/game/board.fixture';
import { TaskCollectionManagerComponent } from '#scripts/merge-game/orders/TaskCollectionManagerComponent';
import { AllRoomsCompletedCondition } from '#scripts/meta/conditions/roomsOfStory';
import { ChampionshipModule } from '#scripts/meta/modules/championship/ChampionshipModule';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { TaskGameManager } from '#scripts/meta/modules/tasks/TaskGameManager';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';
import { TaskIds } from '../constants/TaskIds';
import { type ResourceId, resourcesEnum } from '../general/resourcesEnum';
import type { RewardRecord } from '../general/rewardRecord';
import type { MergeItemName } from '../merge/mergeItemsEnum';
import { rooms } from '../meta/rooms';
import { type EventName, EventNames } from './EventNames';
import { DAY } from './recipes/record';

// Yearly events get their dates from the year in which the game is loaded.
vi.hoisted(() => vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-12-28T12:00') }));

let events: EventGameManager;
let tasks: TaskGameManager;

interface WindowOptions {
  callbacks?: readonly { event: unknown; callback?(): void }[];
  reward?: readonly RewardRecord[] | RewardRecord;
  onPaid?(): void;
  /** Called when the player has taken what the window offers. */
  cb?(): void;
}

/** Actions that show no window and run as in the game. */
const silent: readonly ActionId[] = [
  ACTIONS.RESET_GAME_TASK,
  ACTIONS.RESET_TASKS_COLLECTION,
  ACTIONS.UPDATE_EVENT_GAME_RESOURCE_DEPENDS,
  ACTIONS.CHECK_EVENT_GAME_REWARD,
  ACTIONS.CHECK_BATTLE_PASS_TASKS,
  ACTIONS.UPDATE_BATTLE_PASS_TASKS,
];

/** Acts as a player who looks at everything and takes what it offers. */
function lookAt({ callbacks = [], reward = [], onPaid, cb }: WindowOptions = {}): void {
  const { EVENT_SHOW, EVENT_CLOSE, EVENT_HIDDEN, EVENT_DESTROY } = WindowComponent;
  const tell = (event: unknown) => {
    for (const entry of callbacks) if (entry.event === event) entry.callback?.();
  };
  tell(EVENT_SHOW);
  for (const gift of [reward].flat()) userStorage.receive({ ...gift, mergeGameKey: 'main' });
  onPaid?.();
  cb?.();
  for (const event of [EVENT_CLOSE, EVENT_HIDDEN, EVENT_DESTROY]) tell(event);
}

beforeAll(async () => {
  for (const level of ['log', 'info', 'debug', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockReturnValue();
  createStage();
  director.runScene(new Scene(SceneName.Main));
  await openRecord({ id: 'anna' }, userStorage);
  Inject.setRegistry(appRegistry);
  events = AppDI.create('EventGameManager');
  tasks = AppDI.create('TaskGameManager');
  const actions = service('ActionManager');
  const run = actions.run.bind(actions) as (id: ActionId, options?: object) => Promise<unknown>;
  vi.spyOn(actions, 'run').mockImplementation(async (id, options) =>
    silent.includes(id) ? void (await run(id, options)) : lookAt(options as object),
  );
  vi.spyOn(service('RemoteConfig'), 'getBoolean').mockResolvedValue({ value: false } as never);
  vi.spyOn(service('PaymentHelper'), 'purchasesSyncInProcess', 'get').mockReturnValue(false);
  // The championship needs all rooms to be done, and a service that reports a running one.
  vi.spyOn(AllRoomsCompletedCondition.prototype, 'check').mockReturnValue(true);
  vi.spyOn(ChampionshipModule.prototype, 'isEnabled').mockReturnValue(true);
  vi.spyOn(ChampionshipModule.prototype, 'getStatus').mockReturnValue('started');
  vi.spyOn(ChampionshipModule.prototype, 'sync').mockResolvedValue();
  await events.init();
});
afterAll(() => void vi.useRealTimers());

const definitions: Readonly<Record<string, ItemDefinition>> = MergeEntitiesConfig;

/** Does what players do anyway, and uses what the event gives for it. */
class Player {
  private readonly board = new PlayedBoard(service('MergeGameManager'));

  constructor(private readonly event: EventGame) {}

  has(type: MergeItemName): boolean {
    return this.board.find(type).length > 0;
  }

  playOn(): void {
    for (const cell of this.board.grid.cells.flat()) if (!this.isUsed(cell)) cell.clean();
    this.mergeAnything();
    this.tapAnything();
    this.fillOrder();
    for (let item = userStorage.popMergeItemFromStorage(); item; item = userStorage.popMergeItemFromStorage())
      this.lay(String(config.merge.items[item.id]));
    while (this.board.grid.filterCells((cell) => this.isUsed(cell)).some((cell) => this.use(cell)));
    vi.setSystemTime(Date.now() + 60_000);
    this.board.game.tick();
  }

  private mergeAnything(): void {
    this.board.drag(this.lay('design-tool-7'), this.lay('design-tool-7'));
  }

  private tapAnything(): void {
    const box = this.lay('design-box-4');
    this.board.game.process();
    for (let tap = 0; tap < 5; tap++) this.board.tap(box);
  }

  private fillOrder(): void {
    const { game } = this.board;
    // No customers come while the player can pay for the room.
    userStorage.setResource(resourcesEnum.money, 0, false);
    game.updateTasks();
    const collections = game.getWorld().getComponent(TaskCollectionManagerComponent.KEY)!;
    const [order] = collections.getCurrentTaskCollection().availableTasks;
    for (const [part, count] of Object.entries(order!.parts))
      for (let one = 0; one < count; one++) this.lay(part);
    game.process();
    game.completeTask(order!);
  }

  private lay(type: string): Cell {
    const cell = this.board.grid.filterCells(({ isEmpty }) => isEmpty)[0]!;
    cell.setEntity(this.board.system(EntitySystem.KEY).createEntity(type));
    return cell;
  }

  /** True for the event's own items, and for all that give a resource, such as coins and cups. */
  private isUsed(cell: Cell): boolean {
    const { event, resource } = definitions[cell.getEntity()?.type ?? ''] ?? {};
    return resource !== undefined || event === this.event.eventName;
  }

  /** Returns false if the item can't be used now. */
  private use(cell: Cell): boolean {
    const { board } = this;
    const entity = cell.getEntity()!;
    const { resource, chargeable, generator } = definitions[entity.type]!;
    if (resource) return board.game.collect({ grid: board.grid, cell, entity });
    const before = board.text;
    // What opens the locked item, or else another one of its type to merge it with.
    const [wanted = entity.type] = Object.keys(chargeable?.entitiesToUnlock ?? {});
    const match = board.find(wanted).find((other) => other !== cell);
    if (match) board.drag(match, cell);
    // The first tap only selects it.
    else if (generator) for (let tap = 0; tap < 2; tap++) board.tap(cell);
    return board.text !== before;
  }
}

type Goal = (event: EventGame, player: Player) => boolean;

const has =
  (resource: ResourceId, amount: number): Goal =>
  () =>
    userStorage.getResource(resource) >= amount;
/** Reached when the player has the item. For long orders, one halfway to the last is enough. */
const makes =
  (item: MergeItemName): Goal =>
  (_, player) =>
    player.has(item);
const climbs: Goal = ({ config: { levelResourceType } }) => userStorage.getResource(levelResourceType!) > 1;
const wins: Goal = ({ isCompleted }) => isCompleted === true;
const doesAllTasks: Goal = (event) =>
  event.getParam<readonly { isComplete: boolean }[]>('tasks')!.every(({ isComplete }) => isComplete);

interface Row {
  name: EventName;
  date: string;
  /** What counts as progress in the event. */
  goal: Goal;
  /** Events that the player has had before. Without them, this one wouldn't begin on `date`. */
  after?: readonly EventName[];
}

const E = EventNames;
/** Players who have played these two get the weekly events on their usual days. */
const firstGames = [E.BOARD_GAME, E.PRECISE_THROW];
const rows: readonly Row[] = [
  { name: E.EASTER, date: '2026-04-05', goal: wins },
  { name: E.DAILY_TASKS, date: '2026-12-27', goal: doesAllTasks },
  { name: E.LONG_ORDER, date: '2026-12-27', goal: makes('longorder-cattoy-5') },
  {
    name: E.RUDUR_LONG_ORDER,
    date: '2026-12-27',
    goal: makes('longorder-rudurscake-5'),
    after: [E.LONG_ORDER],
  },
  {
    name: E.EVA_LONG_ORDER,
    date: '2026-12-27',
    goal: makes('longorder-evatoys-5'),
    after: [E.RUDUR_LONG_ORDER],
  },
  // For the three galleries, the first stage of a picture.
  { name: E.ART_GALLERY, date: '2026-09-02', goal: has(resourcesEnum.artGalleryPoint, 300) },
  { name: E.ART_GALLERY_2025, date: '2026-02-11', goal: has(resourcesEnum.artGallery2025Point, 100) },
  { name: E.PHOTO_GALLERY, date: '2026-05-12', goal: has(resourcesEnum.photoGalleryPoint, 300) },
  { name: E.SPRING_BATTLE_PASS, date: '2026-04-09', goal: climbs },
  { name: E.SUMMER_BATTLE_PASS, date: '2026-07-09', goal: climbs },
  { name: E.AUTUMN_BATTLE_PASS, date: '2026-10-09', goal: climbs },
  { name: E.WINTER_BATTLE_PASS, date: '2026-12-09', goal: climbs },
  { name: E.MID_SEASON_BATTLE_PASS, date: '2026-11-29', goal: climbs },
  { name: E.SWIM_DAY, date: '2026-08-04', goal: climbs },
  { name: E.GARDEN_PARTY, date: '2026-07-05', goal: climbs },
  { name: E.OFFICE_PARTY_NEW, date: '2026-11-06', goal: climbs },
  { name: E.MAKEOVER_1, date: '2026-12-26', goal: climbs },
  { name: E.MAKEOVER_2, date: '2026-12-26', goal: climbs, after: [E.MAKEOVER_1, E.MAKEOVER_2_ANNOUNCEMENT] },
  { name: E.MAKEOVER_3, date: '2026-12-26', goal: climbs, after: [E.MAKEOVER_2, E.MAKEOVER_3_ANNOUNCEMENT] },
  { name: E.MAKEOVER_RUDUR_1, date: '2025-08-12', goal: climbs },
  {
    name: E.MAKEOVER_RUDUR_2,
    date: '2025-08-15',
    goal: climbs,
    after: [E.MAKEOVER_RUDUR_1, E.MAKEOVER_RUDUR_2_ANNOUNCEMENT],
  },
  {
    name: E.MAKEOVER_RUDUR_3,
    date: '2025-08-19',
    goal: climbs,
    after: [E.MAKEOVER_RUDUR_2, E.MAKEOVER_RUDUR_3_ANNOUNCEMENT],
  },
  { name: E.HALLOWEEN, date: '2025-10-28', goal: climbs },
  { name: E.XMAS, date: '2025-12-18', goal: climbs },
  { name: E.CHAMPIONSHIP, date: '2026-12-26', goal: has(resourcesEnum.cup, 1) },
  { name: E.CASH_DASH, date: '2026-12-21', goal: climbs, after: firstGames },
  // Each run begins with two throws of the dice or two darts, so the third one is earned.
  {
    name: E.SPRING_BOARD_GAME,
    date: '2026-04-10',
    goal: has(resourcesEnum.springBoardGameDiceRoll, 3),
    after: firstGames,
  },
  {
    name: E.SUMMER_BOARD_GAME,
    date: '2026-07-10',
    goal: has(resourcesEnum.summerBoardGameDiceRoll, 3),
    after: firstGames,
  },
  {
    name: E.AUTUMN_BOARD_GAME,
    date: '2026-10-09',
    goal: has(resourcesEnum.autumnBoardGameDiceRoll, 3),
    after: firstGames,
  },
  {
    name: E.WINTER_BOARD_GAME,
    date: '2026-12-25',
    goal: has(resourcesEnum.winterBoardGameDiceRoll, 3),
    after: firstGames,
  },
  {
    name: E.PRECISE_THROW,
    date: '2026-12-23',
    goal: has(resourcesEnum.preciseThrowDarts, 3),
    after: firstGames,
  },
];

/** Lets the event begin by itself, with no other event there to help. */
async function begin(name: EventName, date: string, after: readonly EventName[] = []): Promise<EventGame> {
  const now = Date.parse(`${date}T12:00`);
  vi.setSystemTime(now);
  const over = { ended: true, completed: true, endedAt: new Date(now - 30 * DAY).toISOString() };
  const studio = { uid: 'studio', configId: rooms.officeStudio, opened: true, lockRemoved: true };
  // The championship needs its own room to be finished, and the last chapter of the story.
  const trophies = { uid: 'trophies', configId: rooms.officeTrophy, tasksAwardReceived: true };
  const lastChapter = TaskIds.SHOW_MUSIC_BAR_CHAPTER_COMPLETE_WINDOW;
  const main = {
    ...defaultMergeGame,
    inited: true,
    tutorial: { isComplete: true },
    completedTutorials: Object.keys(MainTutorialsConfig),
  };
  // Everything that earlier events owed has been paid.
  const played = tasks.gameTasks.filter(({ paysFor }) => paysFor.length > 0).map(({ taskId }) => taskId);
  const record: SavedData = {
    id: 'anna',
    params: { currentRoomConfigId: rooms.officeStudio },
    resources: { [resourcesEnum.experienceLevel]: 14, [resourcesEnum.energy]: 100_000 },
    events: Object.fromEntries(after.map((earlier) => [earlier, over])),
    tasks: Object.fromEntries([...played, lastChapter].map((id) => [id, { executed: true }])),
    rooms: { studio, trophies },
    mergeGames: { main },
  };
  await openRecord(record, userStorage);
  Inject.setRegistry(appRegistry);
  for (const event of events.gameEvents) event.loadData();
  for (const task of tasks.gameTasks) task.loadData();
  for (const other of events.gameEvents) {
    if (other.eventName === name || other.config.masterEvent === name) continue;
    const spy = vi.spyOn(other, 'enabled', 'get').mockReturnValue(false);
    onTestFinished(() => spy.mockRestore());
  }
  director.runScene(new Scene(SceneName.Main));
  // A greeting or a change of scene ends a check, and the next one goes on.
  for (let look = 0; look < 5; look++) {
    await events.check();
    await tasks.check();
  }
  const event = events.getEventByName(name)!;
  expect(event.isActive).toBe(true);
  // The customer of a long order greets the player when tapped.
  const { showIntroWindowAction, introReward: reward } = event.config;
  if (showIntroWindowAction) lookAt({ reward });
  return event;
}

test.each(rows)(
  'a player who goes on playing during $name makes progress in it',
  async ({ name, date, goal, after }) => {
    const event = await begin(name, date, after);
    const player = new Player(event);
    for (let turn = 0; !goal(event, player); turn++) {
      expect(turn, 'turns without getting there').toBeLessThan(150);
      player.playOn();
      await events.check();
    }
  },
);

test('a championship that is due while the player merges begins with the first orders', async () => {
  const championship = await begin(E.CHAMPIONSHIP, '2026-12-26');
  Object.assign(championship, { isActive: false, isEnded: true, endedAt: new Date() }).syncData();
  const openBoard = () => {
    const { game } = new PlayedBoard(service('MergeGameManager'));
    const collections = game.getWorld().getComponent(TaskCollectionManagerComponent.KEY)!;
    return { game, orders: collections.getTaskCollection('championship')! };
  };
  director.runScene(new Scene(SceneName.Merge));
  const { game, orders } = openBoard();
  // The last championship got this far.
  orders.group = 3;
  await events.check();
  // Saves the board, as when the player leaves it.
  game.completeTutorial();
  director.runScene(new Scene(SceneName.Main));
  await events.check();
  expect([championship.isActive, openBoard().orders.group]).toEqual([true, 0]);
});

test('an item that an event asks for can’t be sold', () => {
  const goals = events.gameEvents.flatMap(({ config: settings }) => settings.mergeItemIdToComplete ?? []);
  expect(goals.length).toBeGreaterThan(0);
  expect(goals.filter((goal) => definitions[goal]!.sellCost)).toEqual([]);
});

/** Events that no row plays. */
const others: readonly EventName[] = [
  // The winter fair has a board of its own.
  E.NEW_YEAR,
  // These only wait for the next evening.
  E.MAKEOVER_2_ANNOUNCEMENT,
  E.MAKEOVER_3_ANNOUNCEMENT,
  E.MAKEOVER_RUDUR_2_ANNOUNCEMENT,
  E.MAKEOVER_RUDUR_3_ANNOUNCEMENT,
  // No longer starts.
  E.BOARD_GAME,
];

test('every event in which the player can make progress has a row, or a reason for having none', () => {
  const known = new Set<string>([...rows.map(({ name }) => name), ...others]);
  const asks = ({ config: settings }: EventGame) =>
    [settings.levelResourceType, settings.pointsResourceType, settings.mergeItemIdToComplete].some(Boolean);
  const forgotten = events.gameEvents.filter(
    (event) => asks(event) && !known.has(event.eventName) && !known.has(event.config.masterEvent ?? ''),
  );
  expect(forgotten.map(({ eventName }) => eventName)).toEqual([]);
});
