import { expect, test } from 'vitest';
import type { SavedMergeItem } from './SavedData';
import { openRecord } from './testRecord';

const turn = () => new Promise((resolve) => setTimeout(resolve));
const coin = 3001;
const [field, inventory, storage] = [1, 2, 3];

const item = (uid: string, place: number, more: Partial<SavedMergeItem> = {}): SavedMergeItem => ({
  uid,
  id: coin,
  place,
  ...more,
});

/** The board has 3 inventory slots at first, and at most 5. */
async function openBoard(items: SavedMergeItem[], slots: Record<number, string> = {}, more: object = {}) {
  const main = { items: Object.fromEntries(items.map((it) => [it.uid, it])), inventory: slots, ...more };
  return openRecord({ id: 'anna', mergeGames: { main: main as never } });
}

test('a board gets what its saved data lacks, and keeps what it has', async () => {
  const { record, board } = await openBoard([item('a', field)], {}, { completedTutorials: '' });
  expect(record.getMergeData()).toMatchObject({ completedTutorials: [], tasks: { current: '' } });
  expect(record.getMergeItemsOnField()).toHaveLength(1);
  board.key = 'newYear';
  record.addMergeCompletedTutorial('start');
  record.addMergeCompletedTutorial('start');
  expect(record.getMergeData('newYear').completedTutorials).toEqual(['start']);
  // The boards have their own copies of the defaults. The new one hasn't received its start items yet.
  expect([record.defaults.mergeGames.main.completedTutorials, record.isMergeStateInited()]).toEqual([
    [],
    false,
  ]);
  expect(record.getMergeItemsOnFieldFromAllGames()).toHaveLength(1);
});

test('a second discovery of an item does not count, and a discovery can be removed', async () => {
  const { record, saved } = await openBoard([]);
  expect([record.markMergeItemOpened(coin), record.markMergeItemOpened(coin)]).toEqual([true, false]);
  await turn();
  expect(record.removeMergeItemFromOpened(coin)).toBe(true);
  await turn();
  // Only the discovery was saved: by default, removing it doesn't save.
  expect([saved.length, record.isOpenedMergeItem(coin)]).toEqual([1, false]);
});

test('the storage returns gifts first, latest first, then the other items in their order', async () => {
  const { record, reported } = await openBoard([
    item('plain 1', field),
    item('plain 2', field),
    item('gift 1', field),
    item('gift 2', field),
  ]);
  const store = (uid: string, isGift: boolean) =>
    record.addMergeItemToStorage(item(uid, field), true, undefined, isGift, 'shop');
  // Refused: an item that is in the storage already, and one that the record doesn't have.
  expect([
    store('plain 1', false),
    store('gift 1', true),
    store('plain 2', false),
    store('gift 2', true),
    store('gift 2', true),
    store('unknown', true),
  ]).toEqual([true, true, true, true, false, false]);
  expect(reported).toHaveLength(4);
  expect(reported[0]).toEqual([
    'game:merge:addToStorage',
    { itemId: coin, itemName: 'money-1', source: 'shop' },
    undefined,
  ]);
  const order = [1, 2, 3, 4, 5].map(() => record.popMergeItemFromStorage());
  expect(order.map((popped) => (popped ? popped.uid : popped))).toEqual([
    'gift 2',
    'gift 1',
    'plain 1',
    'plain 2',
    false,
  ]);
  expect(order[0]).toMatchObject({ place: field });
  expect(order[0]).not.toHaveProperty('sortIndex');
});

test('the inventory closes its gaps, takes an item in the given slot, and refuses one if full', async () => {
  const items = [item('a', inventory), item('b', inventory), item('c', field), item('d', field)];
  const { record, saved } = await openBoard(items, { 1: 'a', 2: '', 3: 'b' });
  expect(record.getInventoryMergeItems()).toEqual({ 1: 'a', 2: 'b', 3: '' });
  expect(record.addMergeItemToInventory({ uid: 'c' }, { slotIndex: 1 })).toBe(true);
  expect(record.getInventoryMergeItems(true)).toMatchObject({
    1: { uid: 'c', place: inventory },
    2: { uid: 'a' },
    3: { uid: 'b' },
  });
  expect(record.addMergeItemToInventory({ uid: 'd' })).toBe(false);
  await turn();
  // Views ask in every frame, which must not save.
  const before = saved.length;
  for (let frame = 0; frame < 10; frame++) record.isAvailablePlaceInInventory();
  await turn();
  expect(saved.length).toBe(before);
});

test('no item lies in two slots, so none comes out twice', async () => {
  const { record } = await openBoard([item('a', inventory), item('b', inventory)], { 1: 'a', 2: 'b' });
  record.addMergeItemToInventory({ uid: 'b' }, { slotIndex: 1 });
  expect(record.getInventoryMergeItems()).toEqual({ 1: 'b', 2: 'a', 3: '' });
  expect([record.deleteMergeItemFromInventory('b'), record.deleteMergeItemFromInventory('b')]).toEqual([
    true,
    false,
  ]);
  expect(record.addMergeItemToInventory({ uid: 'never stored' })).toBe(false);
  expect(record.getInventoryMergeItems()).toEqual({ 1: 'a', 2: '', 3: '' });
});

test('items that no longer fit after the number of slots has dropped go to the storage', async () => {
  const uids = ['a', 'b', 'c', 'd', 'e', 'f'];
  const slots = Object.fromEntries(uids.map((uid, index) => [index + 1, uid]));
  const items = uids.map((uid) => item(uid, inventory));
  const { record } = await openBoard(items, slots, { availableInventorySlotsCount: 45 });
  expect(Object.values(record.getInventoryMergeItems())).toEqual(['a', 'b', 'c', 'd', 'e']);
  expect([record.getAvailableInventorySlotsCount(), record.isInventorySlotsMaxReached()]).toEqual([5, true]);
  expect(record.getFirstItemFromStorage()).toMatchObject({ uid: 'f', place: storage });
});

test('an item that only a later version knows moves from the inventory to the storage, and waits there', async () => {
  const items = [item('new', inventory, { id: 999_999 }), item('a', inventory)];
  const { record } = await openBoard(items, { 1: 'new', 2: 'a', 3: 'lost' });
  expect(record.getInventoryMergeItems()).toEqual({ 1: 'a', 2: '', 3: '' });
  expect(record.getStorageMergeItems()).toMatchObject([{ uid: 'new', place: storage }]);
  expect(record.getFirstItemFromStorage()).toBeUndefined();
});
