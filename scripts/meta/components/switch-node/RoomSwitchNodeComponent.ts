import { component, record } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { NodeCaseComponent, SwitchNodeComponent } from './SwitchNodeComponent';

@record
export class RoomNodeCaseComponent extends NodeCaseComponent {
  constructor(key: number = rooms.officeFrontYard, node: NodeCaseComponent['node'] = null) {
    super(key, node);
  }
}

/** Doesn't pick a case by itself: that is left to code that knows the room. */
@component('RoomSwitchNodeComponent', { menu: 'Ruzid/SwitchNode/Room' })
export class RoomSwitchNodeComponent extends SwitchNodeComponent {
  override _cases: RoomNodeCaseComponent[] = [];
}
