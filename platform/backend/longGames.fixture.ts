import { Inject } from '@quorvane/corebits';
import { metaConfig } from '#scripts/configs/meta/metaConfig';
import type { RoomItemRecord } from '#scripts/legacy/components/meta/items/RoomItemRecord';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';

/** An item as it is saved once the player has moved it. */
const placed: Partial<RoomItemRecord> = {
  applied: true,
  fromStorage: false,
  position: { x: -123.45, y: 234.56 },
  scaleX: -1.1,
  scaleY: 1.1,
  index: 10,
};

/**
 * Returns all rooms with all tasks done. The player has bought up to `bought` of the items in each group that
 * he could choose from.
 */
export async function finishedRooms(bought = Number.POSITIVE_INFINITY): Promise<Record<string, RoomState>> {
  const { record } = await openRecord({ id: 'anna' });
  for (const { configId, tasks, itemsConfig = {} } of Object.values(metaConfig.roomsConfig)) {
    const room = record.addRoom(configId, { opened: true });
    const done = Object.keys(tasks).map((id) => [id, { completed: true, rewarded: true }]);
    room.tasks = Object.fromEntries(done);
    for (const group of new Set(Object.values(tasks).flatMap(({ itemsGroups }) => itemsGroups))) {
      const choice = Object.values(itemsConfig).filter((item) => item.group === group);
      const save = false;
      for (const item of choice.slice(0, bought)) record.addRoomItem(room.uid, item.configId, placed, save);
    }
  }
  // Removes the stand-ins of `openRecord`.
  Inject.setRegistry(null);
  return record.getRooms();
}
