import { Component, component } from '@quorvane/stage';

/** A part of a layout that may ask for another place in it. */
@component('LayoutSortElementComponent', { menu: 'MergeGame/LayoutSortElementComponent' })
export class LayoutSortElementComponent extends Component {
  /** Emitted on the node, with this component, when it asks for another place. */
  static readonly NECESSARY_INDEX_CHANGED = 'LayoutSortElementComponent.NECESSARY_INDEX_CHANGED';

  startIndex = 0;
  #currentIndex: number | null = null;
  #necessaryIndex: number | null = null;

  get currentIndex(): number {
    return this.#currentIndex ?? this.startIndex;
  }
  set currentIndex(index: number) {
    this.#currentIndex = index;
  }

  /** The place that the element asks for. The layout moves it there at once. */
  get necessaryIndex(): number {
    return this.#necessaryIndex ?? this.startIndex;
  }
  set necessaryIndex(index: number) {
    this.#necessaryIndex = index;
    if (index === this.currentIndex) return;
    this.node.emit(LayoutSortElementComponent.NECESSARY_INDEX_CHANGED, this);
  }

  /** Asks for the place that it had at first. */
  resetPriority(): void {
    this.necessaryIndex = this.startIndex;
  }
}
