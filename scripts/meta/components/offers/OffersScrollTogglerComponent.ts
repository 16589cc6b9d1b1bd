import { Component, component, type Node, NodeEvent, type ScrollView } from '@quorvane/stage';

/** Lets icons scroll only when they don't all fit. */
@component('OffersScrollTogglerComponent')
export class OffersScrollTogglerComponent extends Component {
  _layout: Node | null = null;
  _scrollView: ScrollView | null = null;

  override onLoad(): void {
    // The column also changes with the screen, as when a phone is folded.
    for (const node of [this._layout, this._scrollView?.node]) {
      node?.on(NodeEvent.SIZE_CHANGED, this.#toggle, this);
    }
    this.#toggle();
  }

  #toggle(): void {
    const [icons, scroll] = [this._layout, this._scrollView];
    if (!icons || !scroll?.isValid) return;
    const isNeeded = scroll.node.height < icons.height;
    if (!isNeeded) scroll.scrollToTop();
    scroll.enabled = isNeeded;
  }
}
