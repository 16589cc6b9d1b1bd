import {
  Component,
  component,
  type Layout,
  type Node,
  type Tween,
  tween,
  type Vec2,
  view,
} from '@quorvane/stage';
import type { OffersInitComponent } from '#scripts/meta/components/offers/OffersInitComponent';
import type { InventorySlotViewComponent } from '../inventory/InventorySlotViewComponent';
import type { StorageViewComponent } from '../storage/StorageViewComponent';
import { toggle } from '../toggle';

export type Proportions = 'squareScreen' | 'longLandscape' | 'default';

/** A button that exists only once: it moves to the block in use, to the place `right` or `bottom` in it. */
export interface WayOut {
  node: Node;
  right: Vec2;
  bottom: Vec2;
}

/** Height divided by width. */
const SQUARE_RATIO = 0.7;
const LONG_RATIO = 0.5;
/** On square screens, half of the spare height goes above the board, less this. The board grows downwards. */
const BOARD_OFFSET = 40;
/** Seconds that the automatic layouts get to settle. */
const SETTLE_SECONDS = 0.35;

/** Fits the scene to the shape of the screen, and knows which of the duplicate widgets are in use. */
@component('MergeGameSceneLayoutController', { menu: 'MergeGame/MergeGameSceneLayoutController' })
export class MergeGameSceneLayoutController extends Component {
  /** Its child "grid" is the board. */
  _center: Node | null = null;
  _rightBlock: Node | null = null;
  _bottomBlock: Node | null = null;
  _topBlock: Node | null = null;
  _leftBlock: Node | null = null;
  /** Contains the centre and the right block. */
  _gridBlock: Node | null = null;
  /** The visible part of the column of orders, to the left of the board. */
  _mask: Node | null = null;
  /** Its height is kept free below the column. */
  _infoBlock: Node | null = null;
  _rightInventorySlot: InventorySlotViewComponent | null = null;
  _bottomInventorySlot: InventorySlotViewComponent | null = null;
  _storageView: StorageViewComponent | null = null;
  _rightOffers: OffersInitComponent | null = null;
  _bottomOffers: OffersInitComponent | null = null;
  /** The buttons that lead to the rooms and to the shop. */
  _waysOut: readonly WayOut[] = [];
  /** Disabled once everything is in place, so that animations on the board don't trigger them. */
  _layouts: Layout[] = [];
  #width = 0;
  #height = 0;
  /** Each resets a part to its original size in the scene. */
  #beginnings: (() => void)[] | null = null;
  #settling: Tween<Node> | null = null;

  getProportions(): Proportions {
    if (!this.#width) return 'default';
    const ratio = this.#height / this.#width;
    if (ratio >= SQUARE_RATIO) return 'squareScreen';
    return ratio < LONG_RATIO ? 'longLandscape' : 'default';
  }

  getInventorySlot(): InventorySlotViewComponent | null {
    return this.#isSquare ? this._bottomInventorySlot : this._rightInventorySlot;
  }

  getOffers(): OffersInitComponent | null {
    return this.#isSquare ? this._bottomOffers : this._rightOffers;
  }

  getStorage(): StorageViewComponent | null {
    return this._storageView;
  }

  /** Called again whenever the size of the screen has changed. */
  checkLayout(): void {
    const { width, height } = view.visibleSize;
    const wasSquare = this.#isSquare;
    const isFirst = this.#width === 0;
    this.#width = width;
    this.#height = height;
    this.#beginAnew();
    if (!isFirst && wasSquare !== this.#isSquare) this.#exchangeBags();
    toggle(!this.#isSquare, this._rightBlock);
    toggle(this.#isSquare, this._bottomBlock);
    this.#placeWaysOut();
    if (this._mask) this._mask.height = height - heightOf(this._topBlock) - heightOf(this._infoBlock);
    if (this.#isSquare) this.#fillSquare();
    else if (this.getProportions() === 'longLandscape') this.#fillLong();
    void this.#freeze();
  }

  get #isSquare(): boolean {
    return this.getProportions() === 'squareScreen';
  }

  #beginAnew(): void {
    const parts = [this._center, this._rightBlock, this._topBlock, this._leftBlock, this._gridBlock];
    this.#beginnings ??= [...parts, this._center?.child('grid')].flatMap((part) => {
      if (!part) return [];
      const { size, scaleX, scaleY } = part;
      return () => {
        part.size = size;
        part.setScale(scaleX, scaleY);
      };
    });
    for (const begin of this.#beginnings) begin();
    for (const layout of this._layouts) layout.enabled = true;
    if (!this._center?.zIndex) return;
    // `#freeze` has made the centre the last child, but the row is laid out in the order of the children.
    this._center.zIndex = 0;
    this._center.siblingIndex = 0;
  }

  /**
   * Swaps the two inventory slots. The board uses only one of them, so that one moves to the block now in
   * use.
   */
  #exchangeBags(): void {
    const { _rightInventorySlot: right, _bottomInventorySlot: bottom } = this;
    if (!right || !bottom) return;
    const [rightBlock, bottomBlock] = [right.node.parent, bottom.node.parent];
    right.node.setParent(bottomBlock);
    bottom.node.setParent(rightBlock);
    exchangePositions(right.node, bottom.node);
    exchangePositions(right._inventoryPopUpHolder, bottom._inventoryPopUpHolder);
    this._rightInventorySlot = bottom;
    this._bottomInventorySlot = right;
  }

  #placeWaysOut(): void {
    const block = this.#isSquare ? this._bottomBlock : this._rightBlock;
    for (const { node, right, bottom } of this._waysOut) {
      block?.addChild(node);
      node.position = this.#isSquare ? bottom : right;
    }
  }

  /** Enlarges the board into the space of the right block. */
  #fillSquare(): void {
    const { _center: center, _topBlock: top, _mask: mask } = this;
    if (!center?.parent) return;
    const growth = center.parent.width / center.width;
    const spare = this.#height - heightOf(top) - heightOf(this._gridBlock) - heightOf(this._bottomBlock);
    center.setSize(center.width * growth, center.height * growth);
    if (top) top.height += spare / 2 - BOARD_OFFSET;
    const grid = center.child('grid');
    if (grid) grid.setScale(grid.scaleX * growth, grid.scaleY * growth);
    // The column of orders grows with the board, but gets none of the spare height.
    if (mask) mask.height = (mask.height - spare) * growth;
  }

  /** Splits the spare width between both sides, where the thumbs are. */
  #fillLong(): void {
    const { _gridBlock: block, _leftBlock: left, _rightBlock: right, _center: center } = this;
    if (!block || !left) return;
    const spare = this.#width - block.width - left.width;
    block.width += spare / 2;
    left.width += spare / 2;
    if (right && center) right.width = block.width - center.width;
  }

  async #freeze(): Promise<void> {
    this.#settling ??= tween(this.node).delay(SETTLE_SECONDS);
    await this.#settling.start().finished;
    if (!this.isValid || this._layouts.length === 0) return;
    for (const layout of this._layouts) layout.enabled = false;
    // Draws the board, and what is dragged off it, over the blocks beside it.
    if (this._center) this._center.zIndex = 1;
  }
}

const heightOf = (node: Node | null): number => node?.height ?? 0;

function exchangePositions(one: Node | null, other: Node | null): void {
  if (one && other) [one.position, other.position] = [other.position, one.position];
}
