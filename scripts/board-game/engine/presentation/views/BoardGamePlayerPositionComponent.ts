import { Component, component, type Node } from '@quorvane/stage';

/** Marks where the player's piece stands on the cell of a building: in front of the building. */
@component('BoardGamePlayerPositionComponent', { menu: 'BoardGame/BoardGamePlayerPositionComponent' })
export class BoardGamePlayerPositionComponent extends Component {
  _target: Node | null = null;

  get target(): Node | null {
    return this._target;
  }
}
