import type { Vec2 } from '@quorvane/stage';
import { DragHandler, type DragRecord, type StateKey, type World } from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';

/**
 * Tracks whether something is being dragged, and keeps the item under the finger at the point where it was
 * grabbed.
 */
export class DragInputStatusDragHandler extends DragHandler {
  static readonly STATE_DRAG: StateKey<DragRecord> = Symbol('DragInputStatusDragHandler.STATE_DRAG');

  private _isInDrag = false;
  /** From the item's middle to the finger. */
  private _offset: Vec2 | null = null;

  constructor(private readonly _world: World) {
    super();
  }

  isInDrag(): boolean {
    return this._isInDrag;
  }

  getOffset(): Vec2 | null {
    return this._offset;
  }

  /** Only called when a drag starts, not when it enters a cell. */
  override onDragEnter({ entity, position }: DragRecord): void {
    this._isInDrag = true;
    const node = viewNodeOf(entity);
    const touch = position as Vec2 | undefined;
    if (node && touch) this._offset = { x: touch.x - node.x, y: touch.y - node.y };
  }

  /** Replaces the finger's position with the item's, for all handlers that come after this one. */
  override onDrag(record: DragRecord): void {
    const touch = record.position as Vec2 | undefined;
    if (this._offset && touch) {
      record.position = { x: touch.x - this._offset.x, y: touch.y - this._offset.y };
    }
    this._world.setState(DragInputStatusDragHandler.STATE_DRAG, record);
  }

  /** Only called when the item has been dropped on the inventory, not when it leaves a cell. */
  override onDragLeave(): void {
    this._isInDrag = false;
  }

  override onDrop(): boolean {
    this._isInDrag = false;
    return false;
  }

  override onDropToEmptyCell(): void {
    this._isInDrag = false;
  }
}
