import { component, type Node, rectContains, type TouchEvent, type Vec2 } from '@quorvane/stage';
import type { Cell, Entity, Grid } from '@quorvane/tesselix/engine';
import {
  type GridTouchRecord,
  GridViewComponent,
  type ViewRenderer,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import { restingOrder } from '../../presentation/toolkit/boardPlaces';
import { LidComponent } from './LidComponent';

interface Merging {
  canMerge(a: Entity, b: Entity): boolean;
}

interface Candidate {
  cell: Cell;
  node: Node;
  isMerging: boolean;
  distance: number;
}

/** How much larger the background is than the cells, both sides together. */
const MARGIN = 33;

/** Shows the board. Lower rows are drawn over upper ones, and items that merge are easier to hit. */
@component('MergeGridViewComponent')
export class MergeGridViewComponent extends GridViewComponent {
  /** Extra drop area around the cells of items that merge with the dragged one. */
  mergeableAreaPadding = 30;
  /** Whether a finger that rests on the item repeats a tap. On any other item it may rest before it drags. */
  repeatsTaps: (item: Entity) => boolean = () => true;
  #merging: Merging | null = null;
  #background: Node | null = null;
  /** How far the finger has been from where it took the item. */
  #farthest = 0;
  /** Whether the player has brought the item back. If he holds it by its edge, his finger may be over the next cell. */
  #isBack = false;

  setMergeSystem(merging: Merging): void {
    this.#merging = merging;
  }

  /** Sets the background, which follows the size of the board. */
  setGridBackground(node: Node | null): void {
    this.#background = node;
    this.#fitBackground();
  }

  /** Whether the finger is clearly beside the board, and not only a little beyond its edge. */
  isBeside(touch: TouchEvent): boolean {
    const location = this.entities.toLocal(touch.location);
    const padding = this.mergeableAreaPadding;
    return !this._grid?.findCell((cell) => {
      const node = viewNodeOf(cell);
      return node !== null && rectContains(padded(node, padding), location);
    });
  }

  /** Ends the hold, even if the finger is still down. */
  resetHolded(): void {
    this._holdTimerCancel();
    this._isHolded = false;
  }

  override renderEntity(entity: Entity, renderer: ViewRenderer, cell?: Cell): void {
    super.renderEntity(entity, renderer, cell);
    const node = viewNodeOf(entity);
    if (!node || !cell || !this._grid) return;
    node.zIndex = restingOrder(this._grid, cell);
    node.getComponent(LidComponent)?.cover(viewNodeOf(cell)?.child('ground') ?? null);
  }

  override renderGrid(grid: Grid, renderer: ViewRenderer): void {
    super.renderGrid(grid, renderer);
    this.#fitBackground();
  }

  /**
   * Of several cells, prefers one whose item merges, then the nearest. Without any, keeps the current cell.
   */
  protected override _getCellByLocation(grid: Grid, location: Vec2): Cell | null {
    if (this.#isBack && this._startCell) return this._startCell;
    const dragged = this._startCell?.getEntity() ?? null;
    let best: Candidate | null = null;
    for (const cell of grid.cells.flat()) {
      const candidate = this.#aimAt(cell, location, dragged);
      if (candidate && (!best || isBetter(candidate, best))) best = candidate;
    }
    return best?.cell ?? this._currentCell;
  }

  protected override _holdTimerStart(data: GridTouchRecord, touch: TouchEvent): void {
    if (this.repeatsTaps(data.entity)) super._holdTimerStart(data, touch);
  }

  protected override _onTouchStart(grid: Grid, entity: Entity, touch: TouchEvent): boolean {
    this.#farthest = 0;
    return super._onTouchStart(grid, entity, touch);
  }

  /** An item that is being dragged also follows the finger back to where it was taken. */
  protected override _isMovement(touch: TouchEvent): boolean {
    return this._isDragged || super._isMovement(touch);
  }

  protected override _onTouchMove(grid: Grid, entity: Entity, touch: TouchEvent): void {
    const way = this.#wayOf(touch);
    this.#farthest = Math.max(this.#farthest, way);
    const cellWidth = (this._startCell && viewNodeOf(this._startCell)?.width) ?? 0;
    this.#isBack = way < Math.min(this.#farthest, cellWidth) / 2;
    super._onTouchMove(grid, entity, touch);
  }

  /** How far the finger is from where it took the item. */
  #wayOf(touch: TouchEvent): number {
    const start = this.entities.toLocal(touch.startLocation);
    const end = this.entities.toLocal(touch.location);
    return Math.hypot(end.x - start.x, end.y - start.y);
  }

  #aimAt(cell: Cell, location: Vec2, dragged: Entity | null): Candidate | null {
    const node = viewNodeOf(cell);
    if (!node || this._availableNodeHandler?.(node) === false) return null;
    const item = cell.getEntity();
    const isMerging =
      dragged !== null &&
      item !== null &&
      item !== dragged &&
      this.#merging?.canMerge(item, dragged) === true;
    const padding = isMerging ? this.mergeableAreaPadding : 0;
    if (!rectContains(padded(node, padding), location)) return null;
    return { cell, node, isMerging, distance: Math.hypot(node.x - location.x, node.y - location.y) };
  }

  #fitBackground(): void {
    const { width, height, scaleX, scaleY } = this.node;
    // The scale is 1 in the game, which enlarges a parent of this node instead.
    this.#background?.setSize(width / scaleX + MARGIN, height / scaleY + MARGIN);
  }
}

function padded(node: Node, padding: number) {
  const { x, y, width, height } = node.boundingBox();
  return { x: x - padding, y: y - padding, width: width + 2 * padding, height: height + 2 * padding };
}

const isBetter = (a: Candidate, b: Candidate): boolean =>
  a.isMerging === b.isMerging ? a.distance < b.distance : a.isMerging;
