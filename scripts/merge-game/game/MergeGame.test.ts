import { globalEvents, make, node } from '@quorvane/stage';
import {
  ActivationComponent,
  type Cell,
  EntitySystem,
  HoldInputComponent,
  MergeSystem,
  SaleComponent,
  TimerComponent,
  TutorialComponent,
} from '@quorvane/tesselix/engine';
import { GridEvent } from '@quorvane/tesselix/view';
import { afterEach, expect, test, vi } from 'vitest';
import { copyOf } from '#scripts/utils/values';
import { TaskCollectionManagerComponent } from '../orders/TaskCollectionManagerComponent';
import { EntityInfoComponent } from '../panels/item-info/EntityInfoComponent';
import { connectBoardInput } from '../scene/connectBoardInput';
import { enterGame, PlayedBoard } from './board.fixture';

const [MONEY, CRYSTAL, ENERGY, LEVEL, AD] = [1, 2, 3, 4, 9];
const beginner = { resources: { [MONEY]: 0, [ENERGY]: 100, [LEVEL]: 1 } };

afterEach(() => void vi.restoreAllMocks());

/** Plays the first lesson, then keeps merging and tapping until an order can be handed in. */
function playToFirstOrder(board: PlayedBoard): void {
  const cell = (row: number, col: number) => board.grid.getCell(row, col);
  for (const [from, to] of [
    [cell(3, 5), cell(3, 4)],
    [cell(3, 4), cell(3, 3)],
    [cell(3, 3), cell(2, 4)],
  ]) {
    board.drag(from, to);
  }
  const merging = board.system(MergeSystem.KEY);
  for (let move = 0; move < 200 && !orderOf(board).isActive; move++) {
    const items = board.grid.filterCells(({ isFill }) => isFill);
    const [pair] = items.flatMap((from) => {
      const item = from.getEntity()!;
      const twin = items.find((to) => merging.canMerge(item, to.getEntity()!));
      return twin && item.hasEnabledComponent('drag') ? [{ from, twin }] : [];
    });
    if (pair) board.drag(pair.from, pair.twin);
    else board.tap(board.find('design-box-4')[0]);
  }
}

const orderOf = ({ game }: PlayedBoard) =>
  game.getWorld().getComponent(TaskCollectionManagerComponent.KEY)!.getCurrentTaskCollection()
    .availableTasks[0];

test('a new player completes the first order, is paid, and gets the same board after a restart', async () => {
  const { player, manager } = await enterGame(beginner);
  const board = new PlayedBoard(manager);
  playToFirstOrder(board);
  const order = orderOf(board);
  const [{ amount }] = order.reward as unknown as [{ amount: number }];
  expect([order.isActive, player.userStorage.getResource(MONEY)]).toEqual([true, 0]);
  expect(board.game.completeTask(order)).toBe(true);
  expect(player.userStorage.getResource(MONEY)).toBe(amount);
  expect(player.userStorage.getResource(ENERGY)).toBeLessThan(100);
  expect(player.reported).toContainEqual([
    'game:resource',
    expect.objectContaining({ type: 'give', source: 'taskRewardOnMerge' }),
    expect.anything(),
  ]);

  const stored = copyOf(player.userStorage.data);
  const again = new PlayedBoard((await enterGame(stored)).manager);
  const tutorialOf = ({ game }: PlayedBoard) =>
    game.getWorld().getComponent(TutorialComponent.KEY)?.serialize();
  expect(again.text).toBe(board.text);
  expect(orderOf(again).type).toBe(orderOf(board).type);
  expect(tutorialOf(again)).toEqual(tutorialOf(board));
});

test.each([
  ['are repeated while the player can’t pay for the room', 0, ['task-1', 'task-2', 'task-3', 'task-4']],
  ['are not repeated once the player can pay for it', 10_000, []],
])('the last orders of a room %s', async (_name, money, expected) => {
  const { player, manager } = await enterGame({ resources: { ...beginner.resources, [MONEY]: money } });
  const groups = manager.getCurrentGameConfig().tasks['officeFrontYard'];
  const group = groups.length - 1;
  const completed = groups[group].map(({ type }) => type);
  player.userStorage.getMergeTasks().collections = { officeFrontYard: { group, completed } };
  const orders = new PlayedBoard(manager).game.getWorld().getComponent(TaskCollectionManagerComponent.KEY)!;
  expect(orders.getCurrentTaskCollection().availableTasks.map(({ type }) => type)).toEqual(expected);
});

test('a chest whose time runs out while the game is closed is open when the player comes back', async () => {
  const { player, manager } = await enterGame(beginner);
  const board = new PlayedBoard(manager);
  const [cell] = board.find('design-box-1');
  cell.clean();
  cell.setEntity(board.system(EntitySystem.KEY).createEntity('chest-1'));
  board.tap(cell);
  board.game.activate();
  const stored = copyOf(player.userStorage.data);

  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  const again = new PlayedBoard((await enterGame(stored)).manager);
  again.game.tick();
  expect(again.at(cell.row, cell.col)?.type).toBe('open-chest-1');
});

test('a chest stays on the board when its bubble is opened, and can then be opened itself', async () => {
  const { player, manager } = await enterGame(beginner);
  const board = new PlayedBoard(manager);
  const [cell] = board.find('design-box-1');
  cell.clean();
  const bubbleAd = { expiredTimeout: 60_000, entityOnExpired: 'money-1' };
  const chest = board.system(EntitySystem.KEY).createEntity('chest-1', { bubbleAd });
  cell.setEntity(chest);
  board.game.process();
  player.userStorage.setResource(CRYSTAL, 1000);
  const pay = (type: number, amount: number) =>
    board.game.unlock({ grid: board.grid, cell, resource: { type, amount } });
  pay(AD, 0);
  expect([cell.getEntity() === chest, chest.hasEnabledComponent('lock')]).toEqual([true, false]);
  board.game.activate({ grid: board.grid, cell });
  pay(CRYSTAL, 1);
  expect(board.find('open-chest-1')).toHaveLength(1);
});

test('what boxes hold comes out of them, though a solar panel beside them waits for free cells', async () => {
  const board = new PlayedBoard((await enterGame(beginner)).manager);
  const cell = (row: number, col: number) => board.grid.getCell(row, col);
  cell(2, 5).clean();
  cell(2, 5).setEntity(board.system(EntitySystem.KEY).createEntity('solar-5'));
  board.drag(cell(3, 5), cell(3, 4));
  const around = [cell(3, 5), cell(2, 4), cell(3, 3), cell(4, 4)];
  expect(around.map((each) => each.getEntity()?.type)).toEqual([
    'energy-1',
    'design-box-3',
    'design-box-2',
    'design-food-3',
  ]);
});

/** Returns the node on which the board hears touches. */
function connectGrid({ game }: PlayedBoard) {
  const [grid, other] = [node(), { node: node() }];
  connectBoardInput(game, {
    grid: { node: grid },
    storage: other,
    orderList: other,
    itemPanel: other,
  } as never);
  return grid;
}

test('a tap counts although the item was held before', async () => {
  const { manager } = await enterGame(beginner);
  const board = new PlayedBoard(manager);
  playToFirstOrder(board);
  const lesson = board.game.getWorld().getComponent(TutorialComponent.KEY)!;
  const isTeaching = vi.spyOn(lesson, 'isTeaching', 'get').mockReturnValue(false);
  const grid = connectGrid(board);
  const [cell] = board.find('design-box-4');
  const count = () => board.grid.filterCells(({ isFill }) => isFill).length;
  const record = () => ({ grid: board.grid, cell, entity: cell.getEntity() });
  grid.emit(GridEvent.INPUT, record());
  const counts = [count()];
  for (const press of ['long', 'long', 'short']) {
    if (press === 'short') grid.emit(GridEvent.INPUT, record());
    else for (const event of [GridEvent.HOLD_START, GridEvent.HOLD_END]) grid.emit(event, record());
    counts.push(count());
  }
  const [start] = counts;
  expect(counts).toEqual([start, start + 1, start + 2, start + 3]);
  // The tap begins a lesson, in which the item must not go on giving things.
  isTeaching.mockReturnValue(true).mockReturnValueOnce(false);
  grid.emit(GridEvent.HOLD_START, record());
  expect(board.game.getWorld().getComponent(HoldInputComponent.KEY)).toBeFalsy();
});

test('a hold ends with the last thing that an item gives, and leaves the remains alone', async () => {
  const board = new PlayedBoard((await enterGame(beginner)).manager);
  const world = board.game.getWorld();
  vi.spyOn(world.getComponent(TutorialComponent.KEY)!, 'isTeaching', 'get').mockReturnValue(false);
  const grid = connectGrid(board);
  const cell = board.grid.getCell(3, 3);
  cell.clean();
  const pinata = board.system(EntitySystem.KEY).createEntity('pinata-4');
  cell.setEntity(pinata);
  const record = () => ({ grid: board.grid, cell, entity: cell.getEntity() });
  grid.emit(GridEvent.INPUT, record());
  while (cell.getEntity() === pinata) {
    for (const full of board.grid.filterCells((one) => one !== cell)) full.clean();
    grid.emit(GridEvent.HOLD_END, record());
    grid.emit(GridEvent.HOLD_START, record());
  }
  expect(world.getComponent(HoldInputComponent.KEY)).toBeFalsy();
});

/** A board with a chest, and the panel that shows the chest. */
async function selectChest(components: Record<string, object> = {}) {
  const { manager, player } = await enterGame(beginner);
  const board = new PlayedBoard(manager);
  const { game } = board;
  const [cell] = board.find('design-box-1');
  cell.clean();
  const chest = board.system(EntitySystem.KEY).createEntity('chest-1', components);
  cell.setEntity(chest);
  const panel = make(EntityInfoComponent);
  const view = { node: node() };
  node({ components: [panel] });
  connectBoardInput(game, { grid: view, storage: view, orderList: view, itemPanel: panel } as never);
  board.tap(cell);
  panel.setWorld(game.getWorld());
  panel.showEntityInfo(chest, cell);
  return { player, game, cell, chest, panel };
}

test('the selected chest is opened, whatever inputs the board has had since', async () => {
  const { game, chest, panel } = await selectChest();
  // The game calls this when an event begins.
  game.updateTasks();
  panel.onActivate();
  expect(chest.getComponent(ActivationComponent.KEY)?.isActivated).toBe(true);
});

test('an ad brings what it was watched for, though an animation locks the board when it ends', async () => {
  const bubbleAd = { expiredTimeout: 60_000, entityOnExpired: 'money-1' };
  const { player, game, chest, panel } = await selectChest({ bubbleAd });
  const world = game.getWorld();
  const run = vi.fn(async () => world.lockInput());
  Object.assign(player.services, { AdService: { hasAd: () => true }, ActionManager: { run } });
  await panel.onUnlockWithAd();
  expect([run.mock.calls.length, chest.hasEnabledComponent('lock')]).toEqual([1, false]);
  world.unlockInput();
  panel.onActivate();
  await panel.onReduceTimer();
  expect(run).toHaveBeenCalledTimes(2);
  expect(chest.getComponent(TimerComponent.KEY)!.skipDuration).toBeGreaterThan(0);
});

test('a saved board that can’t be restored is not overwritten', async () => {
  const first = await enterGame(beginner);
  new PlayedBoard(first.manager);
  const stored = copyOf(first.player.userStorage.data);
  const [item] = Object.values(stored.mergeGames!['main'].items);
  item.state!.components = { wheels: {} };

  const { player, manager } = await enterGame(copyOf(stored));
  expect(() => new PlayedBoard(manager)).toThrow("Not found component by type 'wheels'");
  manager.getCurrentGame()!.process();
  manager.getCurrentGame()!.completeTutorial();
  expect(player.userStorage.data.mergeGames).toEqual(stored.mergeGames);
});

test('a board that can’t be read is reported once, and nothing is saved over it', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const failed = vi.fn();
  globalEvents.on('game:error', failed);
  const { player, manager } = await enterGame(beginner);
  vi.spyOn(player.userStorage, 'getMergeItemsOnField').mockImplementation(() => {
    throw new Error('A damaged record');
  });
  const board = new PlayedBoard(manager);
  board.game.tick();
  globalEvents.off('game:error', failed);
  expect([failed.mock.calls.length, warn.mock.calls]).toEqual([1, [['Not found data for load']]]);
  expect(player.userStorage.isMergeStateInited()).toBe(false);
});

test('changes on the old board are not saved into the next one', async () => {
  const { player, manager } = await enterGame(beginner);
  const board = new PlayedBoard(manager);
  manager.setCurrentGameKey('newYear');
  board.game.completeTutorial();
  expect(player.userStorage.getMergeItems()).toEqual({});
});

test('a locked board accepts only forced inputs', async () => {
  const { manager } = await enterGame(beginner);
  const { game } = new PlayedBoard(manager);
  game.getWorld().lockInput();
  // `updateTasks` always forces its input.
  expect([game.exitGame(), game.exitGame(true), game.updateTasks()]).toEqual([false, true, true]);
  game.getWorld().unlockInput();
  // `tick` returns true after every second without a touch, as a hint may be due.
  expect([game.exitGame(), game.tick()]).toEqual([true, true]);
});

test('the selected item can be sold, and the sale undone', async () => {
  const { player, manager } = await enterGame(beginner);
  const board = new PlayedBoard(manager);
  playToFirstOrder(board);
  const priceAt = (each: Cell) => each.getEntity()?.getEnabledComponent(SaleComponent.KEY)?.cost ?? 0;
  const [cell] = board.grid.filterCells((each) => priceAt(each) > 0);
  const price = priceAt(cell);
  const { type } = cell.getEntity()!;
  board.tap(cell);
  expect([board.game.sale(), cell.isEmpty]).toEqual([true, true]);
  expect(player.userStorage.getResource(MONEY)).toBe(price);
  expect([board.game.undoSale(), cell.getEntity()?.type]).toEqual([true, type]);
  expect(player.userStorage.getResource(MONEY)).toBe(0);
});

test('an order can’t be handed in once its only item is sold, until the sale is undone', async () => {
  const board = new PlayedBoard((await enterGame(beginner)).manager);
  playToFirstOrder(board);
  const order = orderOf(board);
  const [wanted] = Object.keys(order.parts);
  const [part, ...others] = board.find(wanted);
  expect([order.isActive, others]).toEqual([true, []]);
  board.tap(part);
  board.game.sale();
  expect([order.isActive, order.state[wanted]]).toEqual([false, 0]);
  board.game.undoSale();
  expect([order.isActive, order.state[wanted]]).toEqual([true, 1]);
});
