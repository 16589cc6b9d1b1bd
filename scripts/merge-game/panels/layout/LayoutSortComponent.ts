import { Component, component, type Node, NodeEvent } from '@quorvane/stage';
import { LayoutSortElementComponent } from './LayoutSortElementComponent';

/** Keeps the children of a layout in an order that may change while the game runs. */
@component('LayoutSortComponent', { menu: 'MergeGame/LayoutSortComponent' })
export class LayoutSortComponent extends Component {
  /** Children added to this node are put in order too. */
  _layout: Node | null = null;
  #elements: LayoutSortElementComponent[] = [];

  override onLoad(): void {
    this._layout?.on(NodeEvent.CHILD_ADDED, this.#addLate, this);
    for (const child of this.node.children) this.#add(child);
  }

  /** Puts the children in order. */
  init(): void {
    for (const { node, currentIndex } of this.#elements) if (node.isValid) node.zIndex = currentIndex;
  }

  /** The element with the first name gets the place of the one with the second. */
  changeElementIndex(name: string, otherName: string): void {
    const find = (wanted: string) => this.#elements.find(({ node }) => node.name === wanted);
    const [element, other] = [find(name), find(otherName)];
    if (element && other) element.necessaryIndex = other.currentIndex;
  }

  #add(child: Node): void {
    const element = child.getComponent(LayoutSortElementComponent);
    if (!element || this.#elements.includes(element)) return;
    this.#elements.push(element);
    child.on(LayoutSortElementComponent.NECESSARY_INDEX_CHANGED, this.#move, this);
  }

  #addLate(child: Node): void {
    this.#add(child);
    this.init();
  }

  #move(element: LayoutSortElementComponent): void {
    const { necessaryIndex } = element;
    const others = this.#elements
      .filter((other) => other !== element && other.isValid)
      .sort((a, b) => a.currentIndex - b.currentIndex);
    const place = others.findIndex(({ currentIndex }) => currentIndex >= necessaryIndex);
    others.splice(place < 0 ? others.length : place, 0, element);
    this.#elements = others;
    others.forEach((other, index) => {
      other.currentIndex = index;
    });
    // An element keeps the index that it asked for. If that is higher than before, the next one has the same.
    element.currentIndex = necessaryIndex;
    this.init();
    // Two nodes with the same `zIndex` are in the order of siblings, so the element is put before the next.
    const next = others[others.indexOf(element) + 1];
    if (next?.currentIndex === necessaryIndex && next.node.siblingIndex < element.node.siblingIndex) {
      element.node.siblingIndex = next.node.siblingIndex;
    }
  }
}
