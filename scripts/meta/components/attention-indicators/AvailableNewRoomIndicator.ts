import { component, director, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import type { roomManagerMetaComponent } from '#scripts/legacy/components/room-scene/roomManagerMetaComponent';
import { BaseAttentionIndicator } from './BaseAttentionIndicator';

/** Shows its sign while there is a room that can be opened. */
@component('AvailableNewRoomIndicator', {
  menu: 'Ruzid/Common/Components/Indicators/AvailableNewRoomIndicator',
})
export class AvailableNewRoomIndicator extends BaseAttentionIndicator {
  #hasNewRooms = false;

  override start(): void {
    globalEvents.on(InterfaceEvents.CHECK_NEW_ROOMS, this.checkNewRooms, this);
    this.checkNewRooms();
  }

  checkNewRooms(): void {
    // Rooms that have just become available have no record until this check.
    const manager =
      director.scene?.getComponentInChildren<roomManagerMetaComponent>('roomManagerMetaComponent');
    manager?.checkOpenNewRooms();
    this.#hasNewRooms = service('metaHelper').isNewRoomWaiting();
    this.updateIndicator();
  }

  updateIndicator(): void {
    this.showIndicator(this.#hasNewRooms);
  }
}
