import { Component, component } from '@quorvane/stage';

/** Gives a prefab its place in the drawing order of wherever it is put. */
@component('zIndexSetup')
export class zIndexSetup extends Component {
  zIndex = 2;

  override onLoad(): void {
    this.node.zIndex = this.zIndex;
  }
}
