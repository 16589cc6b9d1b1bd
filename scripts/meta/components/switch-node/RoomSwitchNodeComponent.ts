import { component, record } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { NodeCaseComponent, SwitchNodeComponent } from './SwitchNodeComponent';

@record
export class RoomNodeCaseComponent extends NodeCaseComponent {
  constructor(key: number = rooms.officeFrontYard, node: NodeCaseComponent['node'] = null) {
    super(key, node);
  }
}

/** For code that knows the room: it picks no case by itself. */
@component('RoomSwitchNodeComponent', { menu: 'Ruzid/SwitchNode/Room' })
export class RoomSwitchNodeComponent extends SwitchNodeComponent {
  override _cases: RoomNodeCaseComponent[] = [];
}
