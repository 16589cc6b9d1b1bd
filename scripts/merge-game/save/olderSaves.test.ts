import { EntitySystem } from '@quorvane/tesselix/engine';
import { afterEach, expect, test, vi } from 'vitest';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { copyOf } from '#scripts/utils/values';
import { enterGame, PlayedBoard } from '../game/board.fixture';
import { TaskCollectionManagerComponent } from '../orders/TaskCollectionManagerComponent';

interface SavedState {
  charge: { currentPartCount: number };
  lockOnChargeSpend?: { currentEmitCount: number };
  removeOnEmit?: { currentEmitCount: number };
}

/** Without money, with 100 energy and at level 5. */
const player = { resources: { 1: 0, 3: 100, 4: 5 } };

/** More than any item here can give, and more than it has parts to restore. */
const MANY = 40;

afterEach(() => void vi.restoreAllMocks());

/**
 * Returns a save with an item of this type. It has already given `given` items, and `left` are still to come.
 */
async function storeUsed(type: string, left: number, given: number): Promise<SavedData> {
  const entered = await enterGame(player);
  const board = new PlayedBoard(entered.manager);
  for (const cell of board.grid.filterCells(({ isFill }) => isFill)) cell.clean();
  const cell = board.grid.getCell(0, 0);
  cell.setEntity(board.system(EntitySystem.KEY).createEntity(type));
  board.game.process();
  // Saves the item as one in use. Its counts are replaced below.
  for (let count = 0; count < 3; count++) board.tap(cell);
  const stored = copyOf(entered.player.userStorage.data);
  for (const { state } of Object.values(stored.mergeGames?.['main']?.items ?? {})) {
    const { charge, lockOnChargeSpend, removeOnEmit } = (state?.components ?? {}) as unknown as SavedState;
    if (!charge) continue;
    charge.currentPartCount = left;
    for (const count of [lockOnChargeSpend, removeOnEmit]) if (count) count.currentEmitCount = given;
  }
  return stored;
}

// Boxes and cranes used to hold less than they do now.
test.each([
  ['a box gives what is left and refills to its new size', 'design-box-5', 11, 3, 'design-box-5', 22],
  ['a crane gives what is left and breaks', 'shop-crane-4', 5, 3, 'shop-crane-broken-1', 0],
])('in an older save, %s', async (_name, type, left, given, then, refilled) => {
  const board = new PlayedBoard((await enterGame(await storeUsed(type, left, given))).manager);
  const cell = board.grid.getCell(0, 0);
  const clearOthers = (): number => {
    const others = board.grid.filterCells((other) => other.isFill && other !== cell);
    for (const other of others) other.clean();
    return others.length;
  };
  const tapOut = (): number => {
    let came = 0;
    for (let tap = 0; tap < MANY; tap++) {
      board.tap(cell);
      came += clearOthers();
    }
    return came;
  };
  clearOthers();
  expect([tapOut(), cell.getEntity()?.type]).toEqual([left, then]);
  const tomorrow = Date.now() + 24 * 60 * 60 * 1000;
  vi.spyOn(Date, 'now').mockReturnValue(tomorrow);
  for (let tick = 0; tick < MANY; tick++) board.game.tick();
  expect(tapOut()).toBe(refilled);
});

test('a player whose saved group of orders no longer exists still gets orders', async () => {
  const first = await enterGame(player);
  // Opens the board, which saves it.
  new PlayedBoard(first.manager);
  const stored = copyOf(first.player.userStorage.data);
  const saved = { group: 9, completed: ['task-1', 'task-3'], completedCount: 70 };
  stored.mergeGames!['main'].tasks!.collections!['officeFrontYard'] = saved;
  const { game } = new PlayedBoard((await enterGame(stored)).manager);
  game.updateTasks();
  const orders = game.getWorld().getComponent(TaskCollectionManagerComponent.KEY)!.getCurrentTaskCollection();
  expect(orders.availableTasks).not.toEqual([]);
});
