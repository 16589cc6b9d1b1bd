import { CLICK, Label, type Node, vec2 } from '@quorvane/stage';
import type { CellRecord } from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';
import type { FirstBoard } from './FirstBoard';
import { bump, glide } from './moves';

/** The bag with the player's presents. A tap puts one of them on the board. */
export class Storage {
  private _count = 0;

  constructor(
    private readonly _board: FirstBoard,
    private readonly _bag: Node,
  ) {
    _bag.on(CLICK, () => _board.unpack());
  }

  update(): void {
    const count = this._board.wallet.presents.length;
    const badge = this._bag.child('badge')!;
    badge.active = count > 0;
    badge.child('amount')!.getComponent(Label)!.string = String(count);
    if (count > this._count) bump(badge, 1.4);
    this._count = count;
  }

  /** Without a cell there was no room. */
  give({ cell, entity }: Partial<CellRecord>): void {
    const item = entity && viewNodeOf(entity);
    if (!cell || !item) {
      bump(this._bag, 0.9);
      return;
    }
    item.position = item.parent!.toLocal(this._bag.toWorld(vec2(0, 0)));
    glide(item, viewNodeOf(cell)!.position, 0.35);
  }
}
