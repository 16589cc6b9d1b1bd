import {
  Component,
  cloneNode,
  component,
  type Node,
  type Rect,
  ScrollEvent,
  type ScrollView,
  transformRect,
  Widget,
} from '@quorvane/stage';

const EDGES = ['top', 'right', 'bottom', 'left'] as const;
type Edge = (typeof EDGES)[number];

/** Pins a copy of a list item to the edge of the list as soon as the item itself is partly out of sight. */
@component('ScrollViewStickyItemComponent', { menu: 'UI-Kit/ScrollView/ScrollViewStickyItemComponent' })
export class ScrollViewStickyItemComponent extends Component {
  _scrollView: ScrollView | null = null;
  /** A node that covers the visible part of the list. */
  _visibleArea: Node | null = null;
  /** Set by `setItemToStick`, which also makes the copy. Setting it in a prefab has no effect. */
  _itemToStick: Node | null = null;
  #copy: Node | null = null;
  #itemOpacity = 255;

  override onLoad(): void {
    this._scrollView?.node.on(ScrollEvent.SCROLLING, this.#update, this);
  }

  override onDestroy(): void {
    this.#letGo();
  }

  /** Copies the item as it looks now. */
  setItemToStick(item: Node | null): void {
    this.#letGo();
    this._itemToStick = item;
    if (!item || !this._visibleArea) return;
    this.#itemOpacity = item.opacity;
    const copy = cloneNode(item);
    if (!copy.getComponent(Widget)) copy.addComponent(Widget);
    this._visibleArea.addChild(copy);
    copy.position = this._visibleArea.toLocal(item.toWorld({ x: 0, y: 0 }));
    this.#copy = copy;
    this.#update();
  }

  getStickyCopy(): Node | null {
    return this.#copy;
  }

  /** Removes the copy and restores the item's opacity, so that the item can be copied again. */
  #letGo(): void {
    if (this.#copy && this._itemToStick?.isValid) this._itemToStick.opacity = this.#itemOpacity;
    this.#copy?.destroy();
    this.#copy = null;
  }

  #update(): void {
    const item = this._itemToStick;
    const copy = this.#copy;
    if (!item || !copy || !this._visibleArea) return;
    if (!item.isValid) {
      this.#letGo();
      return;
    }
    const edge = edgeBehind(worldBox(item), worldBox(this._visibleArea));
    copy.active = edge !== null;
    item.opacity = edge ? 0 : this.#itemOpacity;
    alignTo(copy.getComponent(Widget)!, edge);
  }
}

function worldBox(node: Node): Rect {
  return transformRect(node.worldMatrix(), node.ownBox());
}

/** Returns the edge of the area that the item crosses or has crossed, or null if it is wholly inside. */
function edgeBehind(item: Rect, area: Rect): Edge | null {
  if (item.y + item.height > area.y + area.height) return 'top';
  if (item.x + item.width > area.x + area.width) return 'right';
  if (item.y < area.y) return 'bottom';
  return item.x < area.x ? 'left' : null;
}

function alignTo(widget: Widget, edge: Edge | null): void {
  for (const side of EDGES) widget[side] = side === edge ? 0 : null;
  widget.horizontalCenter = null;
  widget.verticalCenter = null;
  widget.refresh();
}
