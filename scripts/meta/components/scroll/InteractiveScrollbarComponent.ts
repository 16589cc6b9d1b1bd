import { Component, component, NodeEvent, type ScrollView, type TouchEvent } from '@quorvane/stage';

/** A strip beside a list: dragging it moves the list much further. Not used yet. */
@component('InteractiveScrollbarComponent', { menu: 'Ruzid/Scroll/InteractiveScrollbarComponent' })
export class InteractiveScrollbarComponent extends Component {
  _scrollView: ScrollView | null = null;
  /** How far the list moves for each unit that the finger moves. */
  _offsetY = 15;

  override start(): void {
    this.node.on(NodeEvent.TOUCH_MOVE, this.#drag, this);
  }

  #drag({ delta }: TouchEvent): void {
    const scroll = this._scrollView;
    if (!scroll) return;
    const { x, y } = scroll.scrolled;
    scroll.scrollToOffset({ x, y: y - this._offsetY * delta.y });
  }
}
