import { config } from '#scripts/configs/config';
import { houses, rooms } from '#scripts/configs/meta/rooms';
import { generateId } from '../services/ids';
import type { RecordCore } from './RecordCore';
import type { RecordParams } from './RecordParams';
import type { HouseState, RoomState } from './SavedData';

type Id = number | string;

interface Opened {
  opened?: boolean;
}

/** In old saves, some config ids are strings. */
export const isSameId = (a: unknown, b: unknown): boolean =>
  a !== undefined && a !== null && b !== undefined && b !== null && String(a) === String(b);

function findByConfigId<T extends { configId: number }>(records: Record<string, T>, id: Id): T | false {
  return Object.values(records).find(({ configId }) => isSameId(configId, id)) ?? false;
}

/** Doesn't save. Returns false in every case, so the result says nothing. */
function deleteByConfigId(records: Record<string, { configId: number }>, id: Id): false {
  for (const [uid, { configId }] of Object.entries(records)) if (isSameId(configId, id)) delete records[uid];
  return false;
}

/** The houses and rooms that the player has reached. */
export class RecordRooms {
  constructor(
    private readonly record: RecordCore,
    private readonly params: RecordParams,
  ) {}

  getHouses(): Record<string, HouseState> {
    return this.record.section('houses');
  }

  setHouse(uid: string, house: HouseState): void {
    this.getHouses()[uid] = house;
    this.record.save();
  }

  addHouse(configId: Id, { opened = false }: Opened = {}): HouseState {
    const house = { configId: Number(configId), uid: generateId(), opened };
    this.setHouse(house.uid, house);
    return house;
  }

  getHouseByConfigId(configId: Id): HouseState | false {
    return findByConfigId(this.getHouses(), configId);
  }

  deleteHouseByConfigId(configId: Id): false {
    return deleteByConfigId(this.getHouses(), configId);
  }

  getCurrentHouse(): HouseState | false {
    const { houseConfigId } = this.getCurrentRoom();
    return houseConfigId !== undefined && this.getHouseByConfigId(houseConfigId);
  }

  getRooms(): Record<string, RoomState> {
    return this.record.section('rooms');
  }

  getRoom(uid: string): RoomState | undefined {
    return this.getRooms()[uid];
  }

  getRoomByConfigId(configId: Id): RoomState | false {
    return findByConfigId(this.getRooms(), configId);
  }

  deleteRoomByConfigId(configId: Id): false {
    return deleteByConfigId(this.getRooms(), configId);
  }

  setRoom(uid: string, room: RoomState): void {
    this.getRooms()[uid] = room;
    this.record.save();
  }

  addRoom(configId: Id, { opened = false }: Opened = {}): RoomState {
    const record = config.meta.roomsConfig[Number(configId)];
    if (!record) throw new Error(`Not found room config: ${configId}`);
    // The story begins in the office, so only that house is open from the start.
    const house =
      this.getHouseByConfigId(record.house) ||
      this.addHouse(record.house, { opened: record.house === houses.office });
    const room: RoomState = {
      uid: generateId(),
      configId: record.configId,
      houseUid: house.uid,
      houseConfigId: house.configId,
      opened,
      oldFurnitureItemsRemoved: [],
      maxAchievedTasksGroupId: 0,
      lastShowedTasksGroupId: 0,
      tasks: {},
      halfTasksCompleted: false,
      tasksComplete: false,
      openNewRoomTaskCompleted: false,
      tasksHalfAwardReceived: false,
      tasksAwardReceived: false,
      hideRoomCharacters: false,
      firstCleanComplete: false,
      oldFurnitureRemoved: false,
      sharingAwardReceived: false,
    };
    this.setRoom(room.uid, room);
    return room;
  }

  /** There always is one: a player in an unknown room is moved back to the first. */
  getCurrentRoom(): RoomState {
    let id = this.params.getParam<Id>('currentRoomConfigId');
    if (!isKnownRoom(id)) {
      id = rooms.officeFrontYard;
      this.params.setParam('currentRoomConfigId', id);
    }
    return this.getRoomByConfigId(id) || this.addRoom(id, { opened: isSameId(id, rooms.officeFrontYard) });
  }
}

function isKnownRoom(id: Id | null | undefined): id is Id {
  if (id === undefined || id === null || id === '') return false;
  const number = Number(id);
  return config.meta.rooms[number] !== undefined && config.meta.roomsConfig[number] !== undefined;
}
