import { config } from '#scripts/configs/config';
import { generateId } from '../services/ids';
import type { RecordCore } from './RecordCore';
import { isSameId, type RecordRooms } from './RecordRooms';
import type { RoomItemState, RoomState, StoredRecord } from './SavedData';

type Id = number | string;
type Items = Record<string, RoomItemState>;
type Unlocked = Record<Id, StoredRecord>;

/** An item from the storage that is only tried out in the room still counts as stored. */
const isStored = ({ inStorage, fromStorage }: RoomItemState): boolean => Boolean(inStorage || fromStorage);

function pick(items: Items, fits: (item: RoomItemState) => boolean): Items {
  return Object.fromEntries(Object.entries(items).filter(([, item]) => fits(item)));
}

function itemsOf(room: RoomState): Items {
  room.items ??= {};
  return room.items;
}

function unlockedOf(room: RoomState): Unlocked {
  room.unlockedItems ??= {};
  return room.unlockedItems;
}

/** Furniture and characters. For a room that isn't there, nothing is stored, and most calls return false. */
export class RecordRoomItems {
  constructor(
    private readonly record: RecordCore,
    private readonly rooms: RecordRooms,
  ) {}

  getRoomItems(roomUid: string): Items | false {
    const room = this.rooms.getRoom(roomUid);
    return room ? itemsOf(room) : false;
  }

  getRoomItem(roomUid: string, uid: string): RoomItemState | undefined | false {
    const items = this.getRoomItems(roomUid);
    return items ? items[uid] : false;
  }

  setRoomItem(roomUid: string, uid: string, item = {} as RoomItemState, save = true): RoomItemState | false {
    const items = this.getRoomItems(roomUid);
    if (!items) return false;
    items[uid] = item;
    if (save) this.record.save();
    return item;
  }

  addRoomItem(
    roomUid: string,
    itemConfigId: Id,
    fields: Partial<RoomItemState> = {},
    save = true,
  ): RoomItemState | false {
    const room = this.rooms.getRoom(roomUid);
    if (!room) return false;
    const uid = generateId();
    const ids = { roomConfigId: Number(room.configId), configId: Number(itemConfigId), roomUid, uid };
    return this.setRoomItem(roomUid, uid, { ...fields, ...ids }, save);
  }

  deleteRoomItem(roomUid: string, uid: string, save = true): boolean {
    const items = this.getRoomItems(roomUid);
    if (!items) return false;
    delete items[uid];
    if (save) this.record.save();
    return true;
  }

  findRoomItems(roomUid: string, itemConfigId: Id, onlyStorage = false): Items | false {
    const items = this.getRoomItems(roomUid);
    const fits = (item: RoomItemState) =>
      isSameId(item.configId, itemConfigId) && (!onlyStorage || isStored(item));
    return items && pick(items, fits);
  }

  /** Returns an empty map, not false, for a room that isn't there. */
  findRoomItemsByGroup(roomUid: string, group: number, onlyStorage = false): Items {
    return pick(this.getRoomItems(roomUid) || {}, (item) => {
      const isOfGroup = config.meta.itemsConfig[item.configId]?.group === group;
      return isOfGroup && (!onlyStorage || isStored(item));
    });
  }

  /** Searches the items displaced by those that the player is only trying out. */
  findRoomReturnItems(roomUid: string, itemConfigId: Id): Items | false {
    const items = this.getRoomItems(roomUid);
    if (!items) return false;
    const replaced: Items = Object.assign({}, ...Object.values(items).map(({ returnItems }) => returnItems));
    return pick(replaced, ({ configId }) => isSameId(configId, itemConfigId));
  }

  getRoomUnlockedItems(roomUid: string): Unlocked | false {
    const room = this.rooms.getRoom(roomUid);
    return room ? unlockedOf(room) : false;
  }

  getRoomUnlockedItem(roomUid: string, itemConfigId: Id): StoredRecord | undefined | false {
    const unlocked = this.getRoomUnlockedItems(roomUid);
    return unlocked ? unlocked[itemConfigId] : false;
  }

  setRoomUnlockedItem(
    roomUid: string,
    itemConfigId: Id,
    record: StoredRecord = {},
    save = true,
  ): StoredRecord | false {
    const unlocked = this.getRoomUnlockedItems(roomUid);
    if (!unlocked) return false;
    unlocked[itemConfigId] = record;
    if (save) this.record.save();
    return record;
  }

  addRoomUnlockedItem(
    roomUid: string,
    itemConfigId: Id,
    record: StoredRecord = {},
    save = true,
  ): StoredRecord | false {
    record['isUnlocked'] = true;
    return this.setRoomUnlockedItem(roomUid, itemConfigId, record, save);
  }
}
