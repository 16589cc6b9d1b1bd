import { Component, component } from '@quorvane/stage';

/** Stays where it is while its parent moves aside. */
@component('StandStillComponent')
export class StandStillComponent extends Component {
  override update(): void {
    const { parent } = this.node;
    if (parent) this.node.setPosition(-parent.x, -parent.y);
  }
}
