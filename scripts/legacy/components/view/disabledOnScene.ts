import { Component, component, director } from '@quorvane/stage';

/** Hides its node in some of the scenes that share a prefab. Not used yet. */
@component('disabledOnScene')
export class disabledOnScene extends Component {
  /** Names, separated by commas without spaces. */
  scenes = '';

  override onLoad(): void {
    const name = director.scene?.name;
    if (name && this.scenes.split(',').includes(name)) this.node.active = false;
  }
}
