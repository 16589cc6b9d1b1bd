// Not used yet.

import { Component, component, globals, type Node, record } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';

@record
export class RoomNodesDecorations {
  room: number = rooms.officeFrontYard;
  roomNodes: Node[] = [];

  constructor(fields: Partial<RoomNodesDecorations> = {}) {
    Object.assign(this, fields);
  }
}

/** Shows the decorations of the open room, or the default ones, which alone are active in the prefab. */
@component('roomDecorationsSwitcherComponent', { menu: 'Ruzid/Common/RoomDecorationsSwitcherComponent' })
export class roomDecorationsSwitcherComponent extends Component {
  _roomDecorations: RoomNodesDecorations[] = [];
  _defaultNodes: Node[] = [];

  override onLoad(): void {
    const here = this._roomDecorations.filter(({ room }) => room === globals.currentRoom?.configId);
    const nodes = here.flatMap(({ roomNodes }) => roomNodes);
    for (const node of nodes) node.active = true;
    if (nodes.length > 0) for (const node of this._defaultNodes) node.active = false;
  }
}
