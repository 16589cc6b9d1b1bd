import type { TouchEvent } from '@quorvane/stage';
import { Input, type InputData, InventoryInputHandler } from '@quorvane/tesselix/engine';
import type { GridDragRecord } from '@quorvane/tesselix/view';
import type { MergeGame } from '../game/MergeGame';
import type { InventorySlotViewComponent } from '../panels/inventory/InventorySlotViewComponent';

type Slot = Pick<InventorySlotViewComponent, 'isHover' | 'getPreviewHoverIndex'>;

/**
 * Drags an item over the board. While something plays, the board ignores input, so it may learn of a drag
 * only later. Once it has, it always learns of the end as well, so that no item is left hanging in the air.
 */
export class BoardDrag {
  private _start: GridDragRecord | null = null;
  private _isHeard = false;

  constructor(
    private readonly _game: Pick<MergeGame, 'input'>,
    private readonly _slot: Slot,
  ) {}

  take(record: GridDragRecord): void {
    this._start = record;
    this._isHeard = this._send(Input.TYPE_DRAG_START, record);
  }

  move(record: GridDragRecord): void {
    // Sends the position where the item was grabbed, so that the item keeps it under the finger.
    if (!this._isHeard && this._start) this._isHeard = this._send(Input.TYPE_DRAG_START, this._start);
    if (this._isHeard) this._send(Input.TYPE_DRAG, record);
  }

  drop(record: GridDragRecord, touch: TouchEvent): void {
    const isHeard = this._isHeard;
    this._isHeard = false;
    this._start = null;
    if (!this._slot.isHover(touch)) {
      this._send(Input.TYPE_DROP, record, isHeard);
      return;
    }
    const { grid, startCell, entity } = record;
    const slotIndex = this._slot.getPreviewHoverIndex(touch);
    const data = { grid, cell: startCell, entity, slotIndex };
    const isTaken = this._game.input(new Input({ type: InventoryInputHandler.INPUT_TYPE_ADD_ITEM, data }));
    if (isTaken) this._send(Input.TYPE_DRAG_LEAVE, record, true);
    else if (isHeard) this._send(Input.TYPE_DROP, { ...record, cell: startCell }, true);
  }

  private _send(type: string, record: GridDragRecord, force = false): boolean {
    return this._game.input(new Input({ type, data: { ...record } as InputData }), force);
  }
}
