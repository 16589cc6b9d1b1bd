import { Component, component, director } from '@quorvane/stage';

/** Hides its node in scenes that share a prefab but don't need this part. */
@component('disabledOnScene')
export class disabledOnScene extends Component {
  /** Names, separated by commas without spaces. */
  scenes = '';

  override onLoad(): void {
    const name = director.scene?.name;
    if (name && this.scenes.split(',').includes(name)) this.node.active = false;
  }
}
