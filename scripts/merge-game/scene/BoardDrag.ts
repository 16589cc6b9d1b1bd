import type { TouchEvent } from '@quorvane/stage';
import { Input, type InputData, InventoryInputHandler } from '@quorvane/tesselix/engine';
import type { GridDragRecord } from '@quorvane/tesselix/view';
import type { MergeGame } from '../game/MergeGame';
import type { InventorySlotViewComponent } from '../panels/inventory/InventorySlotViewComponent';

type Slot = Pick<InventorySlotViewComponent, 'isHover' | 'getPreviewHoverIndex'>;

/**
 * Sends the drag of an item to the board. While something plays, the board ignores input, so the start may
 * have to be sent again. Once the board has accepted it, it also has to accept the end: otherwise the item
 * would stay in the air.
 */
export class BoardDrag {
  private _start: GridDragRecord | null = null;
  private _isStartAccepted = false;

  constructor(
    private readonly _game: Pick<MergeGame, 'input'>,
    private readonly _slot: Slot,
  ) {}

  take(record: GridDragRecord): void {
    this._start = record;
    this._isStartAccepted = this._send(Input.TYPE_DRAG_START, record);
  }

  move(record: GridDragRecord): void {
    // Sends the original start, whose position tells the board at which point the finger holds the item.
    if (!this._isStartAccepted && this._start)
      this._isStartAccepted = this._send(Input.TYPE_DRAG_START, this._start);
    if (this._isStartAccepted) this._send(Input.TYPE_DRAG, record);
  }

  drop(record: GridDragRecord, touch: TouchEvent): void {
    const isStartAccepted = this._isStartAccepted;
    this._isStartAccepted = false;
    this._start = null;
    if (!this._slot.isHover(touch)) {
      this._send(Input.TYPE_DROP, record, isStartAccepted);
      return;
    }
    const { grid, startCell, entity } = record;
    const slotIndex = this._slot.getPreviewHoverIndex(touch);
    const data = { grid, cell: startCell, entity, slotIndex };
    const isTaken = this._game.input(new Input({ type: InventoryInputHandler.INPUT_TYPE_ADD_ITEM, data }));
    // The board has stored the item or put it back, so there is no drop. This only ends the drag.
    if (isTaken) this._send(Input.TYPE_DRAG_LEAVE, record, true);
    else if (isStartAccepted) this._send(Input.TYPE_DROP, { ...record, cell: startCell }, true);
  }

  private _send(type: string, record: GridDragRecord, force = false): boolean {
    return this._game.input(new Input({ type, data: { ...record } as InputData }), force);
  }
}
