import {
  component,
  ease,
  fadeIn,
  fadeOut,
  Layout,
  type Node,
  rectContains,
  run,
  type ScrollView,
  scaleTo,
  stopAllActions,
  system,
  type TouchEvent,
  type Vec2,
} from '@quorvane/stage';
import type { Cell } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import type { MergeGridViewComponent } from '../grid/MergeGridViewComponent';
import { convert, worldPosition } from '../places';
import { toggle } from '../toggle';
import { InventoryItemViewComponent, type PreviewStrip } from './InventoryItemViewComponent';
import { InventorySlotViewComponent } from './InventorySlotViewComponent';

const FADE_SECONDS = 0.3;

/** An inventory that shows its items beside the board, in a scrolling strip. Not used yet. */
@component('QuickInventorySlotViewComponent')
export class QuickInventorySlotViewComponent extends InventorySlotViewComponent implements PreviewStrip {
  /** Its children are the previews, in the order of the slots. */
  _content: Node | null = null;
  _quickPanel: ScrollView | null = null;
  _emptyIcon: Node | null = null;
  /** Shown while the strip holds more than fits on it. */
  _scrollBar: Node | null = null;
  _gridView: MergeGridViewComponent | null = null;

  override updateItemPreviews(): void {
    super.updateItemPreviews();
    const { _content: content } = this;
    const slots = Object.values(service('userStorage').getInventoryMergeItems());
    if (!content || slots.length === 0 || !this.isInventoryEnabled()) return;
    while (content.children.length < slots.length) content.addChild(this.#createPreview());
    this.#previews.forEach((preview, index) => {
      const uid = slots[index];
      const item = uid ? service('userStorage').getMergeItem(uid) : false;
      if (item) fill(preview, item);
      else clear(preview);
      preview.setMergeItem(item, index + 1);
    });
    content.getComponent(Layout)?.refresh();
    const filled = this.#previews.filter(({ node }) => node.active);
    toggle(filled.length === 0, this._emptyIcon);
    if (!this._scrollBar) return;
    const hasMore = filled.some(({ node }) => !this.#isInSight(node));
    stopAllActions(this._scrollBar);
    void run(this._scrollBar, hasMore ? fadeIn(FADE_SECONDS) : fadeOut(FADE_SECONDS));
  }

  isTouchInGridDirection(touch: TouchEvent): boolean {
    if (!this._gridView || !this._quickPanel) return false;
    const axis = this._quickPanel.horizontal ? 'y' : 'x';
    const half = (axis === 'y' ? this.node.height : this.node.width) / 2;
    const center = worldPosition(this.node)[axis];
    const isAboveOrRightOfGrid = center > worldPosition(this._gridView.node)[axis];
    return isAboveOrRightOfGrid ? touch.location[axis] < center - half : touch.location[axis] > center + half;
  }

  getDropTargetCell(touch: TouchEvent): Cell | null {
    return this._gridView?.getCellByTouch(touch) ?? null;
  }

  /** Returns the item's own preview, or a new one if it has none. */
  override getPreviewNode(uid?: string): Node {
    return (uid && this.#find(uid)?.node) || super.getPreviewNode();
  }

  override getPreviewHoverIndex(touch: TouchEvent): number {
    const hovered = this.#previews.find((preview) => this.#isInSight(preview.node) && preview.isHover(touch));
    return hovered?.getMergeItem().index ?? 0;
  }

  override getPreviewPosition(sibling: Node, uid?: string): Vec2 {
    return convert(this.#placeOf(uid), sibling);
  }

  /** The local position of the item's preview or, if that isn't in sight, of the slot's button. */
  getPreviewLocalPosition(uid?: string): Vec2 {
    return this.#placeOf(uid).position;
  }

  isHoverQuickPanel(touch: TouchEvent): boolean {
    return this._quickPanel !== null && isWithin(this._quickPanel.node, touch.location);
  }

  get #previews(): InventoryItemViewComponent[] {
    const nodes = this._content?.children ?? [];
    return nodes.flatMap((node) => node.getComponent(InventoryItemViewComponent) ?? []);
  }

  #createPreview(): Node {
    const node = super.getPreviewNode();
    const preview = node.getComponent(InventoryItemViewComponent)!;
    preview.setInventorySlotParent(this);
    // On mobile, previews are larger, so that they are easier to grab.
    preview.startScale = system.isMobile ? 1.2 : 1;
    node.active = false;
    node.scale = 0;
    return node;
  }

  #find(uid: string): InventoryItemViewComponent | undefined {
    return this.#previews.find((preview) => preview.getMergeItem().uid === uid);
  }

  /** The item's preview or, if that isn't in sight, the slot's button. */
  #placeOf(uid?: string): Node {
    const preview = uid ? this.#find(uid)?.node : null;
    return preview && this.#isInSight(preview) ? preview : (this._button?.node ?? this.node);
  }

  #isInSight(node: Node): boolean {
    return this._quickPanel !== null && isWithin(this._quickPanel.node, worldPosition(node));
  }
}

const isWithin = (node: Node, place: Vec2): boolean =>
  node.parent !== null && rectContains(node.boundingBox(), node.parent.toLocal(place));

function fill(preview: InventoryItemViewComponent, item: SavedMergeItem): void {
  const { node, startScale } = preview;
  preview.setSpriteFrame(service('metaHelper').getMergeItemView(item.id));
  if (node.active) return;
  stopAllActions(node);
  node.scale = 0;
  node.active = true;
  void run(node, ease(scaleTo(FADE_SECONDS, startScale), 'backIn'));
}

function clear({ node }: InventoryItemViewComponent): void {
  stopAllActions(node);
  node.scale = 0;
  node.active = false;
}
