import type { Input } from '@quorvane/tesselix/engine';
import { expect, test } from 'vitest';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { recordEvents, watchActions } from '../actions.fixture';
import { BuyInventorySlotAction } from './BuyInventorySlotAction';
import { GetMergeItemFromInventoryAction } from './GetMergeItemFromInventoryAction';
import { MergeGameInputAction } from './MergeGameInputAction';
import { ResetTasksCollectionAction } from './ResetTasksCollectionAction';

const CRYSTAL = 2;

test('inventory slots are sold one at a time, up to the maximum of the board', async () => {
  const player = await openRecord({ id: 'anna', resources: { [CRYSTAL]: 150 } });
  const { callerOf, optionsOf, ran } = watchActions();
  const inventorySlotsCost = { 4: 40, 5: 120, 6: 1 };
  const mergeGameManager = {
    getCurrentGameParams: () => ({ maxInventorySlotsCount: 5, inventorySlotsCost }),
  };
  const sdks = player.services['sdks'] as never;
  const { heard, stop } = recordEvents('playSound', 'inventory:slotPurchased');
  const buy = async () => {
    const caller = callerOf([BuyInventorySlotAction.CALLER_NO_RUBY, 'noRuby']);
    await new BuyInventorySlotAction({ userStorage: player.record, sdks, mergeGameManager, caller }).run();
    const slots = Object.keys(player.record.getInventoryMergeItems()).length;
    return [slots, player.record.getResource(CRYSTAL)];
  };
  // The next slot costs 120.
  expect([await buy(), await buy()]).toEqual([
    [4, 110],
    [4, 110],
  ]);
  expect([heard, optionsOf['noRuby']]).toEqual([
    ['playSound purchase', 'inventory:slotPurchased'],
    { resource: CRYSTAL, price: 120 },
  ]);
  expect(player.reported.at(-1)).toEqual(['game:merge', { type: 'buySlot', slotId: 4 }]);
  player.record.setResource(CRYSTAL, 500);
  // A sixth slot has a price, but exceeds `maxInventorySlotsCount`.
  expect([await buy(), await buy()]).toEqual([
    [5, 380],
    [5, 380],
  ]);
  expect(ran).toHaveLength(1);
  stop();
});

test('an input reaches the board if there is one, and only an item that exists leaves the inventory', async () => {
  const inputs: unknown[] = [];
  const board = { input: ({ type, data }: Input, force?: boolean) => inputs.push([type, data, force]) };
  const send = (game: typeof board | null, force?: boolean) =>
    new MergeGameInputAction({
      mergeGameManager: { getCurrentGame: () => game },
      inputType: 'tap',
      data: {},
      force,
    }).run();
  await send(null);
  await send(board);
  await send(board, true);
  expect(inputs).toEqual([
    ['tap', {}, false],
    ['tap', {}, true],
  ]);

  const { record: userStorage } = await openRecord({ id: 'anna' });
  const item = userStorage.addMergeItem({ id: 100 });
  const { heard, stop } = recordEvents('getMergeItemFromInventory');
  for (const itemUid of ['unknown', item.uid])
    await new GetMergeItemFromInventoryAction({ userStorage, itemUid }).run();
  stop();
  expect(heard).toHaveLength(1);
});

test('only the named list of orders is reset', async () => {
  const { record: userStorage } = await openRecord({ id: 'anna' });
  const collections = { main: { group: 2 }, championship: { group: 3 } };
  userStorage.setMergeTasks({ collections }, false, 'main');
  const reset = (game: string) =>
    new ResetTasksCollectionAction({ userStorage, collection: 'championship', game }).run();
  await reset('main');
  // This board has no such list yet.
  await reset('newYear');
  expect(userStorage.getMergeTasks('main').collections).toEqual({ main: { group: 2 }, championship: {} });
  expect(userStorage.getMergeTasks('newYear').collections).toMatchObject({ championship: {} });
});
