/*
 * Derives the selection from the last input the world holds, so there is no click handling of its
 * own for cells. update compares the cell found with the one marked before, moves the marker and
 * sets up the sale button. That one button either sells the selected item or takes back the last
 * sale, and the choice is made at the moment of the click.
 */
import { CLICK, Label, type Node, Sprite, vec2 } from '@quorvane/stage';
import {
  type Cell,
  Input,
  InputComponent,
  SaleComponent,
  SaleInputHandler,
  SaleOrderComponent,
} from '@quorvane/tesselix/engine';
import { type SelectionViewComponent, viewNodeOf } from '@quorvane/tesselix/view';
import { resourcePicture } from './art';
import type { FirstBoard } from './FirstBoard';

const { INPUT_TYPE_SALE, INPUT_TYPE_UNDO_SALE } = SaleInputHandler;

/** Marks what the player touched last, and offers to buy it. */
export class Selection {
  private _cell: Cell | null = null;

  constructor(
    private readonly _board: FirstBoard,
    private readonly _marker: SelectionViewComponent,
    private readonly _sale: Node,
  ) {
    _sale.on(CLICK, () => this._trade());
  }

  update(): void {
    const cell = this._findCell();
    // The marker is shown anew only for another cell, so updates that change nothing else leave it
    // alone.
    if (cell !== this._cell) {
      const node = cell && viewNodeOf(cell);
      if (node) this._marker.show(node.toWorld(vec2(0, 0)));
      else this._marker.hide();
    }
    // Set before _showPrice, which reads the price from this cell.
    this._cell = cell;
    this._showPrice();
    this._sale.child('undo')!.active = this._canUndo;
  }

  private get _lastInput(): Input | null {
    return this._board.world.getComponent(InputComponent.KEY)?.currentInput ?? null;
  }

  /** Only right after the sale, before the player goes on with something else. */
  private get _canUndo(): boolean {
    const { world } = this._board;
    return this._lastInput?.type === INPUT_TYPE_SALE && !!world.getComponent(SaleOrderComponent.KEY)?.order;
  }

  private _trade(): void {
    // Undoing comes first. After a sale the last input is no longer a tap or a drop, so no cell is
    // selected and the two cases don't compete.
    if (this._canUndo) this._board.input(INPUT_TYPE_UNDO_SALE);
    else if (this._cell) this._board.input(INPUT_TYPE_SALE, { grid: this._board.grid, cell: this._cell });
  }

  private _findCell(): Cell | null {
    const input = this._lastInput;
    // Other inputs, such as the start of a drag or an order handed in, end the selection.
    const isSelecting = input?.type === Input.TYPE_RAW || input?.type === Input.TYPE_DROP;
    const cell = isSelecting ? input.data.cell : null;
    // A touched cell that is empty, or has become empty since, isn't selected.
    return cell?.isFill ? cell : null;
  }

  private _showPrice(): void {
    const sale = this._cell?.getEntity()?.getEnabledComponent(SaleComponent.KEY);
    const price = this._sale.child('price')!;
    price.active = Boolean(sale);
    // The old icon and amount may stay, as their parent has just been hidden.
    if (!sale) return;
    price.child('icon')!.getComponent(Sprite)!.spriteFrame = resourcePicture(sale.resource);
    price.child('amount')!.getComponent(Label)!.string = String(sale.cost);
  }
}
