import { Component, component, type Node } from '@quorvane/stage';

/** Marks where the piece stands on the cell of a building: in front of what it builds. */
@component('BoardGamePlayerPositionComponent', { menu: 'BoardGame/BoardGamePlayerPositionComponent' })
export class BoardGamePlayerPositionComponent extends Component {
  _target: Node | null = null;

  get target(): Node | null {
    return this._target;
  }
}
