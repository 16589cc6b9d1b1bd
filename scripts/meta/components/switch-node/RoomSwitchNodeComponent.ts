// Not used yet.

import { component, record } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { NodeCaseComponent, SwitchNodeComponent } from './SwitchNodeComponent';

@record
export class RoomNodeCaseComponent extends NodeCaseComponent {
  constructor(key: number = rooms.officeFrontYard, node: NodeCaseComponent['node'] = null) {
    super(key, node);
  }
}

/** Shows one of several nodes, each for a room. Other code has to call `setCase` with the room's id. */
@component('RoomSwitchNodeComponent', { menu: 'Ruzid/SwitchNode/Room' })
export class RoomSwitchNodeComponent extends SwitchNodeComponent {
  override _cases: RoomNodeCaseComponent[] = [];
}
