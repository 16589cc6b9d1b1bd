import { Task, TaskRegistry } from '@quorvane/tesselix/engine';
import { MemoryResources } from '@quorvane/tesselix/engine/testing';
import { expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { openPlayer } from '../player.fixture';
import type { MergeOrderReward } from './MergeOrder';
import { ResourceTaskRewardAdapter } from './ResourceTaskRewardAdapter';
import { RoomsTaskRegistry } from './RoomsTaskRegistry';

const { cashDashPoint, crystal, inventorySlot, mergeItem, money, swimDayPoint } = config.general.resources;

interface Circumstances {
  needed: number;
  completed?: string[];
  events?: string[];
  tasksKey?: string;
}

/**
 * Returns the numbers of the orders that are offered. Orders 1 to 3 pay 12, 18 and 10 money, which all counts
 * towards the room's needs; the last one pays something else.
 */
const getOrders = async ({ needed, completed = [], events = [], tasksKey = 'hall' }: Circumstances) => {
  const { userStorage, services } = await openPlayer();
  userStorage.getMergeTasks().collections = { hall: { group: 1, completed } };
  vi.spyOn(userStorage, 'getNeededMoneyToCompleteRoomTasks').mockReturnValue(needed);
  services.metaHelper = { getRoomOfOrders: () => ({ roomId: 4, roomName: 'hall' }) };
  class Orders extends TaskRegistry {
    override getTasks() {
      const pays = [12, 18, 10].map((amount, index) => ({
        type: `task-${index + 1}`,
        resource: money,
        amount,
      }));
      return [...pays, { type: 'task-4', resource: crystal, amount: 1 }].map(
        ({ type, ...pay }) =>
          new Task({ type, reward: [{ type: 'resource', ...pay }], payload: { availByMoney: 1 } }),
      );
    }
  }
  const eventGames = { getActiveEvents: () => events.map((eventName) => ({ eventName })) };
  const boards = { getCurrentGameTasksKey: () => tasksKey };
  const registry = new RoomsTaskRegistry(new Orders(), eventGames as never, boards as never);
  return registry.getTasks(1).map(({ type }) => type.slice(5));
};

test.each<[string, Circumstances, string[]]>([
  ['a room that needs 30 gets two orders', { needed: 30 }, ['1', '2']],
  ['a room that needs 31 gets a third one', { needed: 31 }, ['1', '2', '3']],
  ['a room that is paid for gets none', { needed: 0 }, []],
  ['a completed order’s money isn’t counted twice', { needed: 19, completed: ['task-1'] }, ['1', '2', '3']],
  ['the championship shows all orders', { needed: 0, events: ['championship'] }, ['1', '2', '3', '4']],
  ['the winter yard shows all orders', { needed: 0, tasksKey: 'christmasCourtyard' }, ['1', '2', '3', '4']],
])('%s', async (_name, circumstances, expected) => {
  expect(await getOrders(circumstances)).toEqual(expected);
});

const pay = async (...rewards: Omit<MergeOrderReward, 'type'>[]) => {
  const { userStorage, board } = await openPlayer();
  board.startInventorySlotsCount = 5;
  const purse = new MemoryResources();
  const adapter = new ResourceTaskRewardAdapter({
    resourceAdapter: purse,
    mergeGameManager: { getCurrentGameKey: () => 'main' } as never,
    eventGameManager: {
      getActiveEventsIdsByMergeGame: (key: string) => (key === 'main' ? ['cashDash'] : []),
    } as never,
  });
  for (const reward of rewards) adapter.applyReward({ type: 'resource', ...reward } as MergeOrderReward);
  return { userStorage, amounts: purse.amounts };
};

test('an order pays resources, and those of an event only while it runs', async () => {
  const { amounts } = await pay(
    { resource: money, amount: 30 },
    { resource: cashDashPoint, amount: 4, event: 'cashDash' },
    { resource: swimDayPoint, amount: 4, event: 'swimDay' },
  );
  expect(amounts).toEqual({ [money]: 30, [cashDashPoint]: 4 });
});

test('an order puts one item into the storage whatever the amount, a prioritized one to the front', async () => {
  const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { userStorage } = await pay(
    { resource: mergeItem, amount: 3, mergeItemId: 'money-2', isPrioritized: false },
    // Prioritized, as this is the default.
    { resource: mergeItem, amount: 1, mergeItemId: 'money-1' },
    { resource: mergeItem, amount: 1, mergeItemId: 'no-such-thing' },
  );
  const waiting = userStorage.getStorageMergeItems().map(({ id }) => config.merge.items[id]);
  expect(waiting).toEqual(['money-1', 'money-2']);
  expect(complain).toHaveBeenCalledOnce();
});

test('a payment of slots adds to their number, or sets the usual one if none is stored yet', async () => {
  // Nothing is lost in the game, where the inventory's button stores the number as soon as the board opens.
  const slots = { resource: inventorySlot, amount: 2 };
  expect((await pay(slots)).userStorage.getAvailableInventorySlotsCount()).toBe(5);
  expect((await pay(slots, slots)).userStorage.getAvailableInventorySlotsCount()).toBe(7);
});
