import { Action, type ActionOptions } from '@quorvane/playrig';
import { director, globalEvents, reportError } from '@quorvane/stage';
import { report } from '#scripts/common/ask';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { service } from '#scripts/common/services';
import { isFurnished } from '#scripts/configs/meta/furnishedRooms';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { EventGameManager } from '../../modules/events/EventGameManager';

export interface OpenEventRoomOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getParam' | 'setParam' | 'addRoom' | 'save'>;
  eventGameManager: Pick<EventGameManager, 'getEventsRelatedToRoom'>;
  /** Id of any room, not only of an event's. */
  eventRoomId: number;
  /** Waits until the room's scene is loaded. */
  awaitCaller?: boolean;
  /** First unlocks the room if the player has earned it. Fails for rooms outside the story. */
  writeToStorage?: boolean;
}

const CURRENT_ROOM = 'currentRoomConfigId';
/** The room that was loaded last, and is released before the next one is loaded. */
const LAST_ROOM = 'lastRoomConfigId';

/** Brings the player into a room, of an event or any other. */
export class OpenEventRoom extends Action<OpenEventRoomOptions> {
  static readonly CALLER_LOAD_SCENE = Symbol('OpenEventRoom.CALLER_LOAD_SCENE');

  /**
   * The change of rooms under way. Until it ends, the scene that the player leaves may ask for it again and
   * again.
   */
  private static trip: { readonly roomId: number; readonly change: Promise<unknown> } | null = null;

  static get isUnderWay(): boolean {
    return OpenEventRoom.trip !== null;
  }

  override async run(): Promise<void> {
    const { userStorage, eventGameManager, eventRoomId } = this.options;
    const { awaitCaller = true, writeToStorage = false } = this.options;
    if (!isFurnished(eventRoomId))
      throw new Error(`Cannot show room ${eventRoomId}: it has no furniture yet`);
    if (writeToStorage) this.unlockRoom();
    const current = userStorage.getParam(CURRENT_ROOM);
    if (current === eventRoomId && director.scene?.name === SceneName.Main) return;
    if (OpenEventRoom.trip?.roomId === eventRoomId) {
      if (awaitCaller) await OpenEventRoom.trip.change;
      return;
    }
    // The board of an event may have made the event's room the current one before it was ever loaded.
    if (current !== eventRoomId && current !== userStorage.getParam(LAST_ROOM))
      userStorage.setParam(LAST_ROOM, current);
    userStorage.setParam(CURRENT_ROOM, eventRoomId);
    for (const event of eventGameManager.getEventsRelatedToRoom(eventRoomId)) {
      event.isRelatedRoomOpened = true;
      event.syncData();
    }
    const change = this.travel(eventRoomId);
    if (awaitCaller) await change;
    else change.catch(reportError);
  }

  private async travel(roomId: number): Promise<void> {
    const options = { sceneName: SceneName.Main };
    const change = Promise.resolve(this.caller?.run(OpenEventRoom.CALLER_LOAD_SCENE, options));
    const trip = { roomId, change };
    OpenEventRoom.trip = trip;
    const end = (): void => {
      globalEvents.off(RoomSceneEvents.MANAGER_LOADED, arrive);
      if (OpenEventRoom.trip === trip) OpenEventRoom.trip = null;
    };
    // A change of scene that was asked for earlier also leads to a room, but the player doesn't stay there.
    const arrive = (): void => {
      if (!service('SceneManager').hasNext) end();
    };
    // Not only once the curtain is open: the new room's first check comes before that.
    globalEvents.on(RoomSceneEvents.MANAGER_LOADED, arrive);
    await change.finally(end);
  }

  private unlockRoom(): void {
    const { userStorage, eventRoomId } = this.options;
    const room = service('metaHelper')
      .getActualRoomsInfo()
      .find(({ roomId }) => roomId === eventRoomId);
    if (!room) throw new Error(`Room ${eventRoomId} is not part of the story`);
    if (!room.isReadyToOpen) return;
    report('game:room', { type: 'openNew', roomId: room.roomId });
    // The player may not have been there before.
    const state = room.roomInStorage || userStorage.addRoom(eventRoomId);
    Object.assign(state, { lockRemoved: true, opened: true });
    userStorage.save();
  }
}
