import { Component, component } from '@quorvane/stage';

/** Keeps its node at the origin of its parent's parent, while the parent moves aside. */
@component('StandStillComponent')
export class StandStillComponent extends Component {
  override update(): void {
    const { parent } = this.node;
    if (parent) this.node.setPosition(-parent.x, -parent.y);
  }
}
