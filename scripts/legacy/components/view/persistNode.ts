import { Component, component, director } from '@quorvane/stage';

/** Keeps its node, and all below it, when the scene changes. Not used yet. */
@component('persistNode')
export class persistNode extends Component {
  override onLoad(): void {
    director.addPersistentRoot(this.node);
  }
}
