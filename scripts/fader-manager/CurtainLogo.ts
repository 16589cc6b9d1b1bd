import { Component, component } from '@quorvane/stage';

/** The name of the game on the curtain. */
@component('CurtainLogo')
export class CurtainLogo extends Component {
  /** Shows the logo. The curtain hides it once the first room has opened. */
  init(): void {
    this.node.active = true;
  }
}
