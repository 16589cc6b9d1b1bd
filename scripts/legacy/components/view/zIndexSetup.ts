import { Component, component } from '@quorvane/stage';

/** Sets its node's place in the drawing order among its siblings. Not used yet. */
@component('zIndexSetup')
export class zIndexSetup extends Component {
  zIndex = 2;

  override onLoad(): void {
    this.node.zIndex = this.zIndex;
  }
}
