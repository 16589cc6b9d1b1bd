import { Component, component, director } from '@quorvane/stage';

/** For what some scenes that share a prefab don't need. */
@component('disabledOnScene')
export class disabledOnScene extends Component {
  /** Names, separated by commas without blanks. */
  scenes = '';

  override onLoad(): void {
    const name = director.scene?.name;
    if (name && this.scenes.split(',').includes(name)) this.node.active = false;
  }
}
