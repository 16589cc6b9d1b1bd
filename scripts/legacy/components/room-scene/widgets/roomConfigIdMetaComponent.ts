import { Component, component } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';

/** Says to which room a node belongs. Not used yet. */
@component('roomConfigIdMetaComponent', { menu: 'Ruzid/Common/RoomConfigIdComponent' })
export class roomConfigIdMetaComponent extends Component {
  roomConfig: number = rooms.officeStudio;

  get roomConfigId(): number {
    return this.roomConfig;
  }
  set roomConfigId(id: number) {
    this.roomConfig = id;
  }
}
