import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { houses, rooms } from '#scripts/configs/meta/rooms';
import type { RoomItemState } from './SavedData';
import { openRecord } from './testRecord';

test.each([{ stored: undefined }, { stored: 999 }, { stored: 'nowhere' }])(
  'with $stored saved as the current room, the player is in the first one',
  async ({ stored }) => {
    const { record } = await openRecord({ id: 'anna', params: { currentRoomConfigId: stored } });
    const room = record.getCurrentRoom();
    expect(room).toMatchObject({ configId: rooms.officeFrontYard, opened: true, tasks: {} });
    expect(record.getParam('currentRoomConfigId')).toBe(rooms.officeFrontYard);
    expect(record.getCurrentHouse()).toMatchObject({ configId: houses.office, opened: true });
    expect(record.getCurrentRoom()).toBe(room);
  },
);

test('the house of a new room is added once; a room id may be a string, and must be in the configuration', async () => {
  const { record } = await openRecord({ id: 'anna' });
  const garden = record.addRoom(rooms.richladyGarden);
  const bathroom = record.addRoom(String(rooms.richladyBathroom));
  expect([garden.houseUid, garden.opened]).toEqual([bathroom.houseUid, false]);
  expect(Object.values(record.getHouses())).toMatchObject([{ configId: houses.richlady, opened: false }]);
  expect(record.getRoomByConfigId(String(rooms.richladyGarden))).toBe(garden);
  record.deleteRoomByConfigId(rooms.richladyGarden);
  expect(record.getRoomByConfigId(rooms.richladyGarden)).toBe(false);
  expect(() => record.addRoom(999)).toThrow('Not found room config: 999');
});

test('furniture is found by its id or group, in the storage, and among displaced pieces', async () => {
  const { record } = await openRecord({ id: 'anna' });
  const { uid } = record.getCurrentRoom();
  const [kind, other] = Object.values(config.meta.itemsConfig);
  const placed = record.addRoomItem(uid, kind.configId, { applied: true, uid: 'ignored' });
  const stored = record.addRoomItem(uid, String(kind.configId), { inStorage: true });
  // Furniture that this version doesn't know must not disturb the search.
  record.addRoomItem(uid, 123_456_789);
  if (!placed || !stored) throw new Error('There is no room');
  placed.returnItems = { old: { uid: 'old', configId: other.configId } };
  expect(placed).toMatchObject({ roomUid: uid, roomConfigId: rooms.officeFrontYard });
  expect(Object.keys(record.findRoomItems(uid, kind.configId))).toEqual([placed.uid, stored.uid]);
  expect(record.findRoomItems(uid, kind.configId, true)).toEqual({ [stored.uid]: stored });
  expect(record.findRoomItemsByGroup(uid, kind.group, true)).toEqual({ [stored.uid]: stored });
  expect(record.findRoomReturnItems(uid, other.configId)).toEqual(placed.returnItems);
});

test('unlocking an item returns its record, and deleting one succeeds even if the room has none', async () => {
  const { record } = await openRecord({ id: 'anna' });
  const { uid } = record.getCurrentRoom();
  const unlockedByResourceId = 9;
  expect(record.addRoomUnlockedItem(uid, 7, { unlockedByResourceId })).toEqual({
    unlockedByResourceId,
    isUnlocked: true,
  });
  const added = record.addRoomItem(uid, 7) as RoomItemState;
  expect([record.deleteRoomItem(uid, added.uid), record.deleteRoomItem(uid, added.uid)]).toEqual([
    true,
    true,
  ]);
  expect(record.getRoomItems(uid)).toEqual({});
});

test('a room that does not exist takes no items', async () => {
  const { record } = await openRecord({ id: 'anna' });
  expect([
    record.addRoomItem('none', 1),
    record.setRoomItem('none', 'a'),
    record.findRoomItems('none', 1),
    record.findRoomItemsByGroup('none', 1),
    record.addRoomUnlockedItem('none', 1),
    record.getRoom('none'),
  ]).toEqual([false, false, false, {}, false, undefined]);
  expect(record.getRooms()).toEqual({});
});
