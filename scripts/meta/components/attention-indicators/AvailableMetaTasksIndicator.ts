import { component, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import { BaseAttentionIndicator } from './BaseAttentionIndicator';

/** Shows its sign while the player can pay for a task of the room. */
@component('AvailableMetaTasksIndicator', {
  menu: 'Ruzid/Common/Components/Indicators/AvailableTasksIndicator',
})
export class AvailableMetaTasksIndicator extends BaseAttentionIndicator {
  _useCurrentRoomId = true;
  _specificRoomId: number = rooms.officeStudio;
  #room: RoomState | null = null;

  override onLoad(): void {
    const userStorage = service('userStorage');
    this.#room = this._useCurrentRoomId
      ? userStorage.getCurrentRoom()
      : userStorage.getRoomByConfigId(this._specificRoomId) || null;
    globalEvents.on(InterfaceEvents.RESOURCES_UPDATED, this.updateState, this);
    globalEvents.on(InterfaceEvents.TASKS_LIST_NEW_MARK, this.updateState, this);
    this.updateState();
  }

  updateState(): void {
    this.showIndicator(this.#room !== null && service('taskMetaHelper').userCanCompleteAnyTask(this.#room));
  }
}
