import { Component, component, NodeEvent } from '@quorvane/stage';

/** Base for components that do something as soon as their node is touched. */
@component('TapInteractionComponent', { menu: 'Ruzid/Interaction/TapInteractionComponent' })
export class TapInteractionComponent extends Component {
  override onLoad(): void {
    this.node.on(NodeEvent.TOUCH_START, this._handleTap, this);
  }

  /** Subclasses replace it. */
  protected _handleTap(): void {
    console.log('tap-tap');
  }
}
