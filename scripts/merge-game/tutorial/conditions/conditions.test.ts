import { globals } from '@quorvane/stage';
import {
  type ConditionRecord,
  LockComponent,
  MergeSystem,
  SimpleMergeStrategy,
  type TutorialStepCondition,
  type World,
} from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { afterEach, expect, test } from 'vitest';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { ByConfigEntityFinder } from '../../entities/ByConfigEntityFinder';
import { createStepConditions } from '../../game/stepConditions';
import { order, playOrders } from '../../orders/orders.fixture';
import { openPlayer } from '../../player.fixture';
import {
  CanMergeEntitiesTutorialStepCondition,
  CompletedTaskCountTutorialStepCondition,
  HasEmptyCellsTutorialStepCondition,
  HasMergeableItemTutorialStepCondition,
  HasNotEntityTutorialStepCondition,
  InitStateCondition,
  TaskPartStateTutorialStepCondition,
} from './board';
import { AnyTutorialStepCondition, NotTutorialStepCondition } from './combined';
import {
  ActiveEventTutorialStepCondition,
  AvailableEventTutorialStepCondition,
  ExecutedGameTaskCondition,
  FirstItemStorageCondition,
  HasOfferCondition,
  HasResourceCondition,
  LevelUpRewardReceivedCondition,
  OfferPurchasedCondition,
  ResourceAmountCondition,
  RoomOpenedTutorialStepCondition,
  RoomTaskCompletedTutorialStepCondition,
  TutorialStateTutorialStepCondition,
} from './player';
import { OpenedWindowCondition, WindowOpenedCondition } from './windows';

afterEach(() => {
  globals['windowIsOpen'] = undefined;
});

const check = (condition: TutorialStepCondition, options: object = {}, world?: World) =>
  condition.check({ type: 'ignored', ...options } as ConditionRecord, world as World);

const stored = {
  resources: { 3: 11 },
  params: {
    levelUpRewardReceived: { 4: true },
    shopState: {
      packs: { offers: { big: { data: { totalPurchasedCount: 2 } }, new: {}, seen: { data: {} } } },
    },
  },
  rooms: { r: { uid: 'r', configId: '2', lockRemoved: true, tasks: { 5: { completed: true } } } },
  mergeGames: {
    main: { completedTutorials: ['start'], items: { a: { uid: 'a', id: 1, place: 3 } } },
  },
} as unknown as SavedData;

test.each<[TutorialStepCondition, object, boolean]>([
  [new HasResourceCondition(), { resource: { type: 3, amount: 10 } }, true],
  [new HasResourceCondition(), { resource: { type: 1, amount: 1 } }, false],
  // The player must have exactly this amount.
  [new ResourceAmountCondition(), { resource: { type: 3, amount: 10 } }, false],
  [new ResourceAmountCondition(), { resource: { type: 1, amount: 0 } }, true],
  [new LevelUpRewardReceivedCondition(), { level: 4 }, true],
  [new LevelUpRewardReceivedCondition(), { level: 5 }, false],
  [new RoomOpenedTutorialStepCondition(), { roomId: 2 }, true],
  [new RoomOpenedTutorialStepCondition(), { roomId: 3 }, false],
  [new RoomTaskCompletedTutorialStepCondition(), { roomConfigId: 2, taskId: 5 }, true],
  [new RoomTaskCompletedTutorialStepCondition(), { roomConfigId: 2, taskId: 6 }, false],
  [new TutorialStateTutorialStepCondition(), { tutorial: 'storage', isCompleted: false }, true],
  [new TutorialStateTutorialStepCondition(), { tutorial: 'start', isCompleted: false }, false],
  // Without `isCompleted`, the condition never holds.
  [new TutorialStateTutorialStepCondition(), { tutorial: 'storage' }, false],
  [new HasOfferCondition(), { offerCategoryId: 'packs', offerId: 'new' }, true],
  [new HasOfferCondition(), { offerCategoryId: 'flash', offerId: 'new' }, false],
  [new OfferPurchasedCondition(), { offerCategoryId: 'packs', offerId: 'big', purchased: true }, true],
  [new OfferPurchasedCondition(), { offerCategoryId: 'packs', offerId: 'seen', purchased: false }, true],
  // An offer without `data` counts neither as bought nor as not bought.
  [new OfferPurchasedCondition(), { offerCategoryId: 'packs', offerId: 'new', purchased: false }, false],
  // The storage has an item, but not this one.
  [new FirstItemStorageCondition(), { item: 'no-such-thing' }, false],
])('%o with %j returns %s', async (condition, options, expected) => {
  await openPlayer(structuredClone(stored));
  expect(check(condition, options)).toBe(expected);
});

test('a first visit still counts as one after the board has been saved', async () => {
  const { userStorage } = await openPlayer();
  const first = new InitStateCondition();
  userStorage.initMergeState();
  expect([check(first), check(new InitStateCondition())]).toEqual([true, false]);
});

test('conditions check timed events, windows and scripted scenes', () => {
  // A real event that is active is also available. These show which of the two a condition reads.
  const games: Record<string, object> = {
    on: { enabled: true, isActive: true, isAvailable: false },
    soon: { enabled: true, isActive: false, isAvailable: true },
    off: { enabled: false, isActive: true, isAvailable: true },
  };
  const options = { eventGameManager: { getEventByName: (name: string) => games[name] as never } };
  const active = new ActiveEventTutorialStepCondition(options);
  const available = new AvailableEventTutorialStepCondition(options);
  const names = ['on', 'soon', 'off', 'none'];
  expect(names.filter((event) => check(active, { event }))).toEqual(['on']);
  expect(names.filter((event) => check(available, { event }))).toEqual(['soon']);

  let key: string | null = 'shop';
  const opened = new WindowOpenedCondition({ getCurrentWindowKey: () => key });
  expect([check(opened, { windowKey: 'shop' }), check(opened)]).toEqual([true, false]);
  key = null;
  expect([check(opened, { windowKey: 'shop' }), check(opened)]).toEqual([false, true]);

  // Despite its name, this one is true while no window is open.
  expect(check(new OpenedWindowCondition())).toBe(true);
  globals['windowIsOpen'] = true;
  expect(check(new OpenedWindowCondition())).toBe(false);

  const tasks = new ExecutedGameTaskCondition({ load: (id) => ({ executed: id === 'rate' }) });
  expect([check(tasks, { taskId: 'rate' }), check(tasks, { taskId: 'other' })]).toEqual([true, false]);
});

test('a lesson of the board can wait until the player may take a free reward of a pass', async () => {
  await openPlayer();
  const taken = [{ default: false }, { default: false }];
  const pass = {
    getConfig: () => ({ rewards: [{ default: {} }, { default: {} }] }),
    getRewardsState: () => taken,
    getLevel: () => 0,
  };
  const table = createStepConditions({ eventGameManager: { getEventByName: () => pass } } as never);
  const canTake = (rewardNumber?: number) =>
    check(table['BattlePassRewardCheck']!, { battlePassEventGameName: 'pass', rewardNumber });
  expect([canTake(), canTake(1)]).toEqual([true, false]);
  taken[0]!.default = true;
  expect(canTake()).toBe(false);
});

test('conditions check the items on the board', async () => {
  await openPlayer();
  const components = { drag: {}, merge: { entityType: 'pot' } };
  const board = boardFrom('cup cup . .', { entities: { cup: { components } } });
  const { world, entitySystem } = board;
  const entityFinder = new ByConfigEntityFinder();
  const mergeSystem = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
  const on = (condition: TutorialStepCondition, options: object = {}, grid = 'tiles') =>
    check(condition, { grid, ...options }, world);
  const lock = (col: number) =>
    board.at(0, col).addComponent(LockComponent.KEY, new LockComponent({ type: 'web' }));
  const [cup, pot] = [{ entity: { type: 'cup' } }, { entity: { type: 'pot' } }];

  const empty = new HasEmptyCellsTutorialStepCondition();
  expect([0, 2, 3].map((cellCount) => on(empty, { cellCount }))).toEqual([true, true, false]);
  expect(on(empty, {}, 'no-such-grid')).toBe(false);
  const missing = new HasNotEntityTutorialStepCondition({ entityFinder });
  expect([on(missing, cup), on(missing, pot), on(missing, cup, 'no-such-grid')]).toEqual([false, true, true]);

  const pair = new CanMergeEntitiesTutorialStepCondition({ entityFinder });
  const mergeable = new HasMergeableItemTutorialStepCondition({ mergeSystem });
  expect([on(pair, cup), on(mergeable)]).toEqual([true, true]);
  // In the game, `LockSystem` stops the dragging of a locked item. Here the test does it.
  lock(0);
  board.at(0, 0).components.drag.enable = false;
  expect([on(pair, cup), on(mergeable)]).toEqual([true, true]);
  lock(1);
  board.at(0, 1).components.drag.enable = false;
  expect([on(pair, cup), on(mergeable)]).toEqual([false, false]);
});

test('conditions check the progress of the orders', async () => {
  const { board, handIn } = await playOrders('money-1 money-1', [
    [order('task-1', { 'money-1': 1 }), order('task-2', { 'money-1': 2 })],
  ]);
  const isDone = (taskType: string, taskPartIsCompleted: boolean, taskGroup = 0) => {
    const options = { taskGroup, taskType, taskPart: 'money-1', taskPartIsCompleted };
    return check(new TaskPartStateTutorialStepCondition(), options, board.world);
  };
  const completed = () =>
    [0, 1].filter((count) => check(new CompletedTaskCountTutorialStepCondition(), { count }, board.world));
  expect([isDone('task-2', true), isDone('task-2', false), completed()]).toEqual([true, false, [0]]);
  handIn();
  expect([isDone('task-2', true), isDone('task-2', false), completed()]).toEqual([false, true, [1]]);
  // Of an order that is no longer shown, or belongs to another group, neither is true.
  expect([isDone('task-1', false), isDone('task-2', false, 1)]).toEqual([false, false]);
});

test('conditions can be combined and negated', () => {
  const yes = { check: () => true };
  const no = { check: () => false };
  const any = new AnyTutorialStepCondition({ yes, no });
  const not = new NotTutorialStepCondition({ yes, no });
  const lists = [['no', 'yes'], ['no', 'unknown'], []];
  const joined = lists.map((types) => check(any, { conditions: types.map((type) => ({ type })) }));
  expect([...joined, check(any)]).toEqual([true, false, false, false]);
  const turned = ['yes', 'no', 'unknown'].map((type) => check(not, { condition: { type } }));
  expect(turned).toEqual([false, true, false]);
});
