import { Component, component, globalEvents, globals } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { RoomEvents } from '../RoomEvents';
import { RoomCamera } from './RoomCamera';

/** The root of a room's prefab. */
@component('baseRoomMetaComponent', { menu: 'Ruzid/Main/Rooms/BaseRoomComponent' })
export class baseRoomMetaComponent extends Component {
  /** Number of the room that is shown; several rooms may share a prefab. */
  roomConfig: number = rooms.officeStudio;

  /** Another name for `roomConfig`. */
  get roomConfigId(): number {
    return this.roomConfig;
  }
  set roomConfigId(id: number) {
    this.roomConfig = id;
  }

  override onLoad(): void {
    globalEvents.emit(RoomEvents.SET_PERSIST_NODE, this.node.parent?.parent);
  }

  override start(): void {
    const { parent } = this.node;
    parent?.getComponent(RoomCamera)?.showRoom();
    // The camera has set this already, but not every scene has one.
    globals.roomScale = parent?.scale ?? 1;
  }

  override onDestroy(): void {
    globalEvents.emit(RoomEvents.SET_PERSIST_NODE, null);
  }
}
