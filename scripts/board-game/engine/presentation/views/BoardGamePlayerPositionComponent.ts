import { Component, component, type Node } from '@quorvane/stage';

/** Where the piece stands on a cell that has no room in its middle. */
@component('BoardGamePlayerPositionComponent', { menu: 'BoardGame/BoardGamePlayerPositionComponent' })
export class BoardGamePlayerPositionComponent extends Component {
  _target: Node | null = null;

  get target(): Node | null {
    return this._target;
  }
}
