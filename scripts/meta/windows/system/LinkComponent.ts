import { Component, component, NodeEvent, system } from '@quorvane/stage';

/** Opens a page in the device's browser when its node is tapped. Not used yet. */
@component('LinkComponent', { menu: 'Ruzid/Web/LinkComponent' })
export class LinkComponent extends Component {
  url = '';

  override start(): void {
    this.node.on(NodeEvent.TOUCH_END, this.#open, this);
  }

  #open(): void {
    if (this.url) system.openUrl(this.url);
  }
}
