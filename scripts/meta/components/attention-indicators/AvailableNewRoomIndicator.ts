import { type Component, component, director, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '../helpers/InterfaceEvents';
import { services } from '../helpers/services';
import { BaseAttentionIndicator } from './BaseAttentionIndicator';

interface RoomManager extends Component {
  checkOpenNewRooms(options?: { onEnd?: () => void }): void;
}

/** Points at a room that can be opened. */
@component('AvailableNewRoomIndicator', {
  menu: 'Ruzid/Common/Components/Indicators/AvailableNewRoomIndicator',
})
export class AvailableNewRoomIndicator extends BaseAttentionIndicator {
  #hasNewRooms = false;

  override start(): void {
    globalEvents.on(InterfaceEvents.CHECK_NEW_ROOMS, this.checkNewRooms, this);
    this.checkNewRooms();
  }

  override onDestroy(): void {
    globalEvents.offOwner(this);
  }

  checkNewRooms(): void {
    // Rooms that have just become free have no record yet.
    const manager = director.scene?.getComponentInChildren<RoomManager>('roomManagerMetaComponent');
    manager?.checkOpenNewRooms();
    this.#hasNewRooms = services.metaHelper.getActualRoomsInfo().some(({ isReadyToOpen }) => isReadyToOpen);
    this.updateIndicator();
  }

  updateIndicator(): void {
    this.showIndicator(this.#hasNewRooms);
  }
}
