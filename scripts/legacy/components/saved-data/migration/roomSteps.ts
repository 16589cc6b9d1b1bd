import { config } from '#scripts/configs/config';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState } from '../SavedData';
import { at, legacyBoard, type OldRecord, type Steps } from './oldRecord';

const seasonalRooms: number[] = [rooms.frontYardHalloween, rooms.chilloutXmas, rooms.christmasCourtyard];

const allRooms = (record: OldRecord): [string, RoomState][] => Object.entries(record.getRooms());

/** Steps for rooms, their tasks and their furniture, by the record version that they convert. */
export const roomSteps: Steps = {
  4: (record) => {
    const { tasks }: Partial<RoomState> = record.getRoomByConfigId(rooms.officeFrontYard) || {};
    if (!tasks?.[2]?.completed) return;
    // A player who has done this task needs no lesson that leads to it.
    const { completedTutorials } = legacyBoard(record);
    if (!completedTutorials.includes('secondTaskMoney')) completedTutorials.push('secondTaskMoney');
  },
  5: (record) => {
    // Deletes items that no longer exist. Those with `features` must also be placed or stored.
    for (const [, { items = {} }] of allRooms(record)) {
      for (const [uid, item] of Object.entries(items)) {
        const known = config.meta.itemsConfig[item.configId];
        const isAway = !item.applied && !item.inStorage;
        if (!known || (known.features?.length > 0 && isAway)) delete items[uid];
      }
    }
  },
  8: (record) => {
    for (const [key, room] of allRooms(record)) {
      // Old saves number the rooms in the order of the story.
      const next = record.getRoom(String(Number.parseInt(key, 10) + 1));
      if (next?.opened || room.tasksAwardReceived) room.openNewRoomTaskCompleted = true;
    }
  },
  44: (record) => {
    // Lotty no longer appears in any room.
    for (const [, room] of allRooms(record)) delete room.items?.['Character_Lotty'];
  },
  55: (record) => {
    // For players who have taken part in a championship, the trophy room is complete.
    const played = Number(at(record.data.events, 'championship')?.['eventStartCount']) >= 1;
    const room = record.getRoomByConfigId(rooms.officeTrophy);
    const known = config.meta.roomsConfig[rooms.officeTrophy];
    if (!played || !room || !known) return;
    const saved = Object.keys(room.tasks ?? {});
    const ids = saved.length > 0 ? saved : Object.keys(known.tasks);
    const done = ids.map((id) => [id, { ...room.tasks?.[Number(id)], completed: true, rewarded: true }]);
    Object.assign(room, {
      tasks: Object.fromEntries(done),
      firstCleanComplete: true,
      oldFurnitureRemoved: true,
      tasksAwardReceived: true,
      tasksComplete: true,
      tasksHalfAwardReceived: true,
      // After the last step of the room's story.
      roomTutorialStep: 3,
    });
  },
  73: (record) => {
    if (!seasonalRooms.includes(Number(record.getParam('currentRoomConfigId')))) return;
    record.setParam('currentRoomConfigId', rooms.officeFrontYard);
    record.setParam('lastRoomConfigId', rooms.officeFrontYard);
  },
  86: (record) => {
    // The studio's cat no longer comes to the party.
    const party = record.getRoomByConfigId(rooms.officeParty);
    if (!party) return;
    const cats = record.findRoomItems(party.uid, config.meta.items['House_Studio_Office_Cat'] as number);
    for (const uid of Object.keys(cats)) record.deleteRoomItem(party.uid, uid);
  },
};
