import {
  component,
  globalEvents,
  globals,
  type Node,
  record,
  type Sprite,
  type SpriteFrame,
} from '@quorvane/stage';
import { animateCardAppear } from '#scripts/common/animations/cardMotions';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import type { RoomPreviewComponent } from '../interface/RoomPreviewComponent';
import { BaseAttentionIndicator } from './BaseAttentionIndicator';

/** The picture of any room, not only of the fallback. */
@record
export class FallbackRoomSprite {
  constructor(
    public roomConfigId: number = rooms.officeStudio,
    public sprite: SpriteFrame | null = null,
  ) {}
}

/**
 * A button on the merge board that leads to a room, normally to the last open one of the story. Shown while
 * the player can pay for a task there.
 */
@component('AvailableMetaTasksInfoComponent', {
  menu: 'Ruzid/Common/Components/Indicators/AvailableMetaTasksInfoComponent',
})
export class AvailableMetaTasksInfoComponent extends BaseAttentionIndicator {
  /** Emitted by the node when the player leaves the board for the room. */
  static readonly EVENT_EXIT_GAME = 'exitGame';

  /** Leads to `_fallbackRoomId` if the last open room is finished and none follows yet. */
  _useFallbackRoomId = false;
  /** Always leads to `_fallbackRoomId`. */
  _useOnlyFallbackRoom = false;
  _fallbackRoomId: number = rooms.officeStudio;
  _roomsImages: FallbackRoomSprite[] = [];
  _image: Sprite | null = null;
  /** Swings a little when the button appears; by default, the whole button does. */
  _pulseNode: Node | null = null;
  /** Shows the rooms that have no picture in `_roomsImages`. */
  _roomPreview: RoomPreviewComponent | null = null;
  #room: RoomState | null = null;

  /** Null while the player can't pay for any task of the room. */
  get shownRoom(): RoomState | null {
    return this.node.active ? this.#room : null;
  }

  /** Called once the board is ready. */
  init(): void {
    const metaHelper = service('metaHelper');
    const isFallback = this._useOnlyFallbackRoom || (this._useFallbackRoomId && metaHelper.isStoryOver());
    const roomId = isFallback ? this._fallbackRoomId : metaHelper.getLastOpenRoom()?.roomId;
    this.#room = (roomId !== undefined && service('userStorage').getRoomByConfigId(roomId)) || null;
    globalEvents.on(InterfaceEvents.RESOURCES_UPDATED, this.updateState, this);
    this.updateState();
    this.updateVisual();
  }

  updateVisual(): void {
    const picture = this._roomsImages.findLast(({ roomConfigId }) => roomConfigId === this.#room?.configId);
    if (picture && this._image) this._image.spriteFrame = picture.sprite;
    else if (this.#room) void this._roomPreview?.setPreview(this.#room.configId);
  }

  updateState(): void {
    const wasShown = this.node.active;
    const isShown = this.#room !== null && service('taskMetaHelper').userCanCompleteAnyTask(this.#room);
    this.node.active = isShown;
    this.showIndicator(isShown);
    if (!isShown) return;
    // Tutorials wait until the button can be tapped.
    const tellShown = (): void => globalEvents.emit(InterfaceEvents.META_TASK_INFO_SHOWN);
    if (wasShown) tellShown();
    else animateCardAppear(this.node, this._pulseNode ?? this.node).then(() => this.isValid && tellShown());
  }

  /** The button calls it by name. */
  onClick(): void {
    const room = this.#room;
    if (!room) return;
    if (shouldOpenTasksWindow(room)) globals['needAutoShowMetaTaskWindow'] = true;
    this.node.emit(AvailableMetaTasksInfoComponent.EVENT_EXIT_GAME);
    void runAction(ACTIONS.OPEN_ROOM, { eventRoomId: room.configId, writeToStorage: false });
  }
}

const recordOf = (roomId?: number): RoomRecord | undefined => config.meta.roomsConfig[roomId ?? -1];

/** Whether the room opens with its list of tasks. At first, the tutorial shows the player how to open it. */
function shouldOpenTasksWindow({ configId }: RoomState): boolean {
  const step = service('userStorage').getTutorial() ?? 0;
  const isLate = step > config.general.availableMetaTasksInfoTutorialStepForWindow;
  if (isLate && !recordOf(configId)?.eventRoom) return true;
  // In this event room, the first step of the story opens the list itself.
  const current = globals['currentRoom'] as RoomState | undefined;
  return configId === rooms.christmasCourtyard && (current?.roomTutorialStep ?? 0) > 1;
}
