import type { DI } from '@quorvane/corebits';
import { globals } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { isFurnished } from '#scripts/configs/meta/furnishedRooms';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { RoomState } from '../saved-data/SavedData';
import { userStorage } from '../saved-data/userStorage';
import { RoomAssets } from './RoomAssets';
import { roomTaskProgress } from './roomTaskProgress';

export interface RoomInfo {
  roomId: number;
  roomName: string;
  /** The place in the story, from 1. */
  rank?: number;
  chapter?: number;
  nextRoomId?: number;
  houseId: number;
  /** The player's record of the room; false if there is none yet. */
  roomInStorage: RoomState | false;
  tasksComplete: boolean;
  /** In percent. */
  tasksProgress: number;
  /** The game has the room, and neither a date nor an event keeps it closed. */
  isAvailable: boolean;
  /** The player hasn't opened the room yet. */
  isLocked: boolean;
  /** The player can open the room now. */
  isReadyToOpen: boolean;
}

export interface Chapter {
  rooms: RoomInfo[];
  /** Index in `rooms` of the one that the journal selects. */
  roomIndex: number;
  /** None of the rooms is open or can be opened now. */
  lock: boolean;
}

const isOpened = (state: RoomState | false): boolean => (state ? Boolean(state.opened) : false);
/** The first room, whose id is 0, is never locked. */
const isLocked = (roomId: number, state = userStorage.getRoomByConfigId(roomId)): boolean =>
  roomId > 0 && !isOpened(state);
const inStoryOrder = (): RoomRecord[] =>
  Object.values(config.meta.roomsConfig)
    .filter(({ rank }) => rank)
    .sort((a, b) => a.rank! - b.rank!);

/** The rooms in the order of the story, and how far the player has come. */
export class RoomSequence extends RoomAssets {
  private container: DI | null = null;

  setDI(container: DI): void {
    this.container = container;
  }

  getDI(): DI | null {
    return this.container;
  }

  /** While some events run, no new room is opened. */
  isRoomBlockedByEvents(roomId: number): boolean {
    if (isOpened(userStorage.getRoomByConfigId(roomId))) return false;
    return this.container?.create<EventGameManager>('EventGameManager').isBlockingEventActive() === true;
  }

  isRoomBlockedByDate({ availableAfter }: Pick<RoomRecord, 'availableAfter'>): boolean {
    return Boolean(availableAfter) && Date.now() < new Date(availableAfter!).getTime();
  }

  getRoomInfo(room: RoomRecord): RoomInfo {
    const { configId: roomId, rank, chapter, nextRoomId, house: houseId } = room;
    const state = userStorage.getRoomByConfigId(roomId);
    const isAvailable =
      Boolean(room.available) &&
      isFurnished(roomId) &&
      !this.isRoomBlockedByEvents(roomId) &&
      !this.isRoomBlockedByDate(room);
    const isClosed = isLocked(roomId, state);
    const tasksComplete = state ? Boolean(state.tasksComplete) : false;
    const tasksProgress = tasksComplete ? 100 : state && roomTaskProgress(state).percentInt;
    return {
      roomId,
      roomName: String(config.meta.rooms[roomId]),
      rank,
      chapter,
      nextRoomId,
      houseId,
      roomInStorage: state,
      tasksComplete,
      tasksProgress: isClosed ? 0 : Number(tasksProgress),
      isAvailable,
      isLocked: isClosed,
      isReadyToOpen: isAvailable && !isOpened(state) && areFinished(room.needCompleteTasksInRoomsToOpen),
    };
  }

  /** All rooms of the story in its order, open or not. */
  getActualRoomsInfo(): RoomInfo[] {
    return inStoryOrder().map((room) => this.getRoomInfo(room));
  }

  /** Whether the player can move on to a new room. */
  isNewRoomWaiting(): boolean {
    return this.getActualRoomsInfo().some(({ isReadyToOpen }) => isReadyToOpen);
  }

  getLastOpenRoom(): RoomInfo | undefined {
    // Called many times as a board opens. Most rooms are still locked: no need to read their details.
    const open = inStoryOrder().filter(({ configId }) => !isLocked(configId));
    for (const room of open.reverse()) {
      const info = this.getRoomInfo(room);
      if (info.isAvailable) return info;
    }
    return undefined;
  }

  /** Empty while there is nothing to open. */
  getAvailableRoomToOpen(): { lastRoom?: RoomInfo; nextOpenRoom?: RoomInfo } {
    const lastRoom = this.getLastOpenRoom();
    const nextOpenRoom = lastRoom?.tasksComplete ? this.getRoomAfter(lastRoom) : undefined;
    if (!lastRoom || !nextOpenRoom?.isAvailable) return {};
    const { openNewRoomTaskCompleted }: Partial<RoomState> = lastRoom.roomInStorage || {};
    return openNewRoomTaskCompleted || isOpened(nextOpenRoom.roomInStorage) ? {} : { lastRoom, nextOpenRoom };
  }

  /** True when the last open room is complete and the next one isn't available yet. */
  isAllRoomsCompleted(): boolean {
    const last = this.getLastOpenRoom();
    return Boolean(last?.tasksComplete && this.getRoomAfter(last)?.isAvailable === false);
  }

  /** True when the last open room is complete, and there is no next one, or none yet. */
  isStoryOver(): boolean {
    const last = this.getLastOpenRoom();
    if (!last?.tasksComplete) return false;
    return last.nextRoomId === undefined || this.isAllRoomsCompleted();
  }

  /**
   * Returns the room for which the orders on the board pay: the last open one, or after the story the trophy
   * room until it is complete.
   */
  getRoomOfOrders(): RoomInfo | undefined {
    if (this.isStoryOver()) {
      const trophyRoom = this.getRoomInfo(config.meta.roomsConfig[rooms.officeTrophy]);
      if (trophyRoom.roomInStorage && !trophyRoom.tasksComplete) return trophyRoom;
    }
    return this.getLastOpenRoom();
  }

  getRoomChaptersInfo(): { chapters: Record<number, Chapter>; activeChapter?: number } {
    const rooms = this.getActualRoomsInfo();
    const selectedId = this.selectedRoomId(rooms);
    // The last room is listed in the last chapter, but never selected, and doesn't unlock it.
    const finale = rooms.pop();
    const chapters: Record<number, Chapter> = {};
    let activeChapter: number | undefined;
    let latest: Chapter | undefined;
    for (const room of rooms) {
      const number = Number(room.chapter);
      chapters[number] ??= { rooms: [], roomIndex: 0, lock: true };
      latest = chapters[number];
      latest.rooms.push(room);
      // The active chapter selects `selectedId`, those before it their last room, later ones their first.
      if (activeChapter === undefined) latest.roomIndex = latest.rooms.length - 1;
      if (room.roomId === selectedId) activeChapter = number;
      if (!room.isLocked || room.isReadyToOpen) latest.lock = false;
    }
    if (finale) latest?.rooms.push(finale);
    return { chapters, activeChapter: activeChapter ?? this.chapterOfLastOpenRoom(chapters) };
  }

  getCurrentRoomConfig(): RoomRecord | undefined {
    const room = globals['currentRoom'] as RoomState | undefined;
    return room && config.meta.roomsConfig[room.configId];
  }

  private getRoomAfter({ nextRoomId }: RoomInfo): RoomInfo | undefined {
    const room = inStoryOrder().find(({ configId }) => configId === nextRoomId);
    return room && this.getRoomInfo(room);
  }

  /**
   * Returns the room that can be opened next, otherwise the one that the player is in. If that is outside the
   * story, like the rooms of events, returns the last open room of the story.
   */
  private selectedRoomId(rooms: readonly RoomInfo[]): number | undefined {
    const next = rooms.find(({ isLocked, isReadyToOpen }) => isLocked && isReadyToOpen);
    if (next) return next.roomId;
    const { configId } = userStorage.getCurrentRoom();
    return (rooms.find(({ roomId }) => roomId === configId) ?? this.getLastOpenRoom())?.roomId;
  }

  /** For when the room to select is the last one of the story, which is never selected. */
  private chapterOfLastOpenRoom(chapters: Readonly<Record<number, Chapter>>): number | undefined {
    const last = this.getLastOpenRoom()?.roomId;
    const found = Object.entries(chapters).find(([, { rooms }]) =>
      rooms.some(({ roomId }) => roomId === last),
    );
    return found && Number(found[0]);
  }
}

/** False without a list: such a room never opens. One with an empty list waits for no other room. */
function areFinished(roomIds: readonly number[] | undefined): boolean {
  return (
    roomIds?.every((id) => {
      const state: Partial<RoomState> = userStorage.getRoomByConfigId(id) || {};
      return state.tasksComplete && state.openNewRoomTaskCompleted;
    }) === true
  );
}
