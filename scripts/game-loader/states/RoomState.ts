import { Inject } from '@quorvane/corebits';
import { isFurnished } from '#scripts/configs/meta/furnishedRooms';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { LoadingState } from '../LoadingState';

const PROGRESS_KEY = 'gameLoaderRoomStateProgress';
const CURRENT_ROOM = 'currentRoomConfigId';
/** The room that was loaded last, and is released before the next one is loaded. */
const LAST_ROOM = 'lastRoomConfigId';

/**
 * Decides which room and board are played, and loads the room if it is about to be shown. The previous
 * room is released first.
 */
export class RoomState extends LoadingState {
  static readonly PROGRESS_KEY_ROOM = `${PROGRESS_KEY}Room`;
  static readonly PROGRESS_KEY_ITEMS = `${PROGRESS_KEY}Items`;
  static readonly PROGRESS_KEY_ITEMS_VIEWS = `${PROGRESS_KEY}ItemsViews`;
  @Inject('MergeGameManager') private readonly mergeGameManager!: MergeGameManager;

  protected override async _load(): Promise<void> {
    const { context } = this;
    const { loadSceneOptions, isNextSceneFromMainLoop } = this._sceneContext;
    if (!isNextSceneFromMainLoop) return;
    const { roomMetaHelper, userStorage, config } = context;
    const { roomsConfig } = config.meta;
    const lastOpenId = roomMetaHelper.getLastOpenRoom()?.roomId ?? 0;
    const room = roomsConfig[this.chooseRoom(lastOpenId)]!;
    // Reported for every load, not only for the first.
    context.asyncEmitAnalyticsEvent('game', 'loadRoomStarted', false);
    userStorage.setParam(CURRENT_ROOM, room.configId);
    this.mergeGameManager.setCurrentGameKey(room.mergeGame);
    const roomOfOrders = roomsConfig[roomMetaHelper.getRoomOfOrders()?.roomId ?? 0];
    // A room with a board of its own also has its own orders.
    const { mergeGameTasks } = roomOfOrders?.mergeGame === room.mergeGame ? roomOfOrders : room;
    this.mergeGameManager.setCurrentGameTasksKey(mergeGameTasks);
    if (loadSceneOptions?.sceneName !== SceneName.Main) return;
    await this.leaveLastRoom(room.configId);
    await this.loadRoom(room);
  }

  private chooseRoom(lastOpenId: number): number {
    const { isFirstLoad, userStorage, config } = this.context;
    const current = isFirstLoad ? lastOpenId : (userStorage.getParam<number>(CURRENT_ROOM) ?? 0);
    const last = userStorage.getParam<number>(LAST_ROOM) ?? 0;
    // A save may know of rooms that this version can't show.
    const candidates = [current, last, lastOpenId];
    return candidates.find((id) => config.meta.roomsConfig[id] && isFurnished(id)) ?? 0;
  }

  private async leaveLastRoom(roomId: number): Promise<void> {
    const { roomMetaHelper, userStorage } = this.context;
    const last = userStorage.getParam<number>(LAST_ROOM) ?? 0;
    // A damaged save may have no number here.
    if (!Number.isInteger(last) || last === roomId) return;
    userStorage.setParam(LAST_ROOM, roomId);
    await roomMetaHelper.releaseRoom(last);
  }

  private async loadRoom({ configId, itemsConfig = {} }: RoomRecord): Promise<void> {
    const { roomMetaHelper } = this.context;
    const items = Object.keys(itemsConfig).map(Number);
    await Promise.all([
      roomMetaHelper.loadRoom(configId, this._progressOf(RoomState.PROGRESS_KEY_ROOM)),
      roomMetaHelper.loadItems(configId, items, this._progressOf(RoomState.PROGRESS_KEY_ITEMS)),
      roomMetaHelper.loadItemsViews(configId, items, this._progressOf(RoomState.PROGRESS_KEY_ITEMS_VIEWS)),
    ]);
  }
}
