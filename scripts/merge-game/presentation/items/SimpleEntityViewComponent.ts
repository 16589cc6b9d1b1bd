import { Component, component } from '@quorvane/stage';

/** A mark that is there or not. */
@component('SimpleEntityViewComponent', { menu: 'MergeGame/SimpleEntityViewComponent' })
export class SimpleEntityViewComponent extends Component {
  show(): void {
    this.node.active = true;
  }

  hide(): void {
    this.node.active = false;
  }
}
