import { Component, component, Layout, type Node, NodeEvent, ScrollView, Widget } from '@quorvane/stage';
import { Utils } from '#scripts/common/Utils';
import { OffersScrollTogglerComponent } from './OffersScrollTogglerComponent';

/** The size across the direction in which the icons are lined up. */
const CROSS_SIZE = 220;
const SPACING = 20;

/** The icons of shop offers at the side of the screen: all of them, or a few chosen at random. */
@component('OffersComponent')
export class OffersComponent extends Component {
  /** Clips the icons. */
  _mask: Node | null = null;
  /** Holds the icons. */
  _layout: Node | null = null;
  #isRow = false;
  /** How many icons are shown; null shows all. Prefabs may store a fraction. */
  #limit: number | null = null;

  override onEnable(): void {
    const icons = this._layout;
    if (!icons) return;
    icons.on(NodeEvent.CHILD_ADDED, this.#follow, this);
    icons.on(NodeEvent.CHILD_REMOVED, this.#unfollow, this);
    for (const icon of icons.children) this.#follow(icon);
  }

  override onDisable(): void {
    const icons = this._layout;
    if (!icons?.isValid) return;
    icons.off(NodeEvent.CHILD_ADDED, this.#follow, this);
    icons.off(NodeEvent.CHILD_REMOVED, this.#unfollow, this);
    for (const icon of icons.children) this.#unfollow(icon);
  }

  /** From now on only `count` icons are seen, and nothing scrolls. */
  prepareLimitedOfferFrame(count: number, isRow = false): void {
    this.#limit = count;
    this.#isRow = isRow;
    this.getComponent(OffersScrollTogglerComponent)?.destroy();
    this.getComponent(ScrollView)?.destroy();
    this.getComponent(Widget)?.destroy();
    this._mask?.getComponent(Widget)?.destroy();
    if (!this._layout) return;
    Utils.shuffleChildren(this._layout);
    if (this.#shownIcons.length > 0) this.resizeLayout();
  }

  resizeLayout(): void {
    const [limit, icons, mask] = [this.#limit, this._layout, this._mask];
    if (limit === null || !icons || !mask) return;
    this.#turn(icons, mask);
    const shown = this.#shownIcons;
    // The gaps are counted for the full limit. With fewer icons the mask is too long, which does no harm.
    let length = limit > 1 && shown.length > 1 ? SPACING * (limit - 1) : 0;
    for (const icon of shown.slice(0, Math.round(limit))) {
      // Icons are scaled evenly, so either scale will do.
      length += this.#isRow ? icon.width * icon.scaleY : icon.height * icon.scaleX;
      // The layout below changes only one of the coordinates.
      icon.setPosition(0, 0);
    }
    if (this.#isRow) mask.setSize(length, CROSS_SIZE);
    else mask.setSize(CROSS_SIZE, length);
    icons.getComponent(Layout)?.refresh();
  }

  /** The column and every icon, hidden ones too: what `interfaceComponent` shows and hides. */
  getInterfaceItemsNodes(): Node[] {
    return [this.node, ...(this._layout?.children ?? [])];
  }

  get #shownIcons(): readonly Node[] {
    return this._layout?.children.filter((icon) => icon.active) ?? [];
  }

  #turn(icons: Node, mask: Node): void {
    const layout = icons.getComponent(Layout);
    if (this.#isRow) {
      for (const node of [this.node, mask, icons]) node.setAnchor(0, 0.5);
      if (layout) Object.assign(layout, { type: 'row', spacingX: SPACING });
      // The upper edge stays where a column would have it.
      this.node.setPosition(0, -CROSS_SIZE / 2);
    } else {
      if (layout) Object.assign(layout, { type: 'column', spacingY: SPACING });
      // The widget's position was meant for the room's interface.
      this.node.setPosition(0, 0);
    }
  }

  #follow(icon: Node): void {
    icon.on(NodeEvent.ACTIVE_CHANGED, this.resizeLayout, this);
  }

  #unfollow(icon: Node): void {
    icon.off(NodeEvent.ACTIVE_CHANGED, this.resizeLayout, this);
  }
}
