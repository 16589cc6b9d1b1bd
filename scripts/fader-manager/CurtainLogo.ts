import { Component, component } from '@quorvane/stage';

/** The name of the game on the curtain. */
@component('CurtainLogo')
export class CurtainLogo extends Component {
  init(): void {
    this.node.active = true;
  }
}
