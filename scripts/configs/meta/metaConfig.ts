import { twoWay } from '../twoWay';
import { itemGroups } from './itemGroups';
import {
  bottomItemLayers,
  itemComponents,
  itemFeatures,
  itemLayers,
  itemPlaces,
  itemsMarkersIds,
  shopGroups,
} from './itemVocabulary';
import { metaItemsEnum } from './metaItemsEnum';
import { roomItems } from './roomItems';
import type { RoomItemDefinition, RoomRecord } from './roomRecord';
import { roomRecords } from './roomRecords';
import { houses, rooms } from './rooms';

const roomNames = twoWay(rooms);

type Items = Record<number, RoomItemDefinition>;

const byId = (items: RoomItemDefinition[]): Items =>
  Object.fromEntries(items.map((item) => [item.configId, item]));

const itemsByRoom: Record<number, Items> = {};
for (const item of roomItems)
  for (const room of item.rooms) {
    itemsByRoom[room] ??= {};
    itemsByRoom[room][item.configId] = item;
  }

function fillRoomRecord(room: RoomRecord): RoomRecord {
  room.name = String(roomNames[room.configId]);
  room.itemsConfig = itemsByRoom[room.configId] ?? {};
  const count = Object.keys(room.tasks).length;
  for (let number = 1; number <= count; number++) room.tasks[number].taskId = number;
  return room;
}

/** The decoration game: houses, rooms and what can stand in them. */
export const metaConfig = {
  houses: twoWay(houses),
  rooms: roomNames,
  items: twoWay(metaItemsEnum),
  itemGroups: twoWay(itemGroups),
  itemLayers: twoWay(itemLayers),
  itemPlaces: twoWay(itemPlaces),
  itemFeatures: twoWay(itemFeatures),
  itemComponents: twoWay(itemComponents),
  bottomItemLayers,
  itemsMarkersIds: twoWay(itemsMarkersIds),
  shopGroups: twoWay(shopGroups),
  /** Reserved: still empty, and no code reads it yet. */
  charactersAnimationsConfig: {},
  roomsConfig: Object.fromEntries(roomRecords.map((room) => [room.configId, fillRoomRecord(room)])),
  itemsConfig: byId(roomItems),
  /** Reserved, too. */
  dailyRewards: {},
  /** The seconds of a day. No code reads this yet. */
  fullDay: 86_400,
  defaultMetaMusic: 'musicRoom2' as const,
  taskIconPath: 'meta/taskIcons',
};
