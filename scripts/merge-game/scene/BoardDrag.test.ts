import type { TouchEvent } from '@quorvane/stage';
import { type Input, InventoryInputHandler } from '@quorvane/tesselix/engine';
import type { GridDragRecord } from '@quorvane/tesselix/view';
import { expect, test } from 'vitest';
import { BoardDrag } from './BoardDrag';

const [home, away] = ['home', 'away'] as unknown as GridDragRecord['cell'][];
const at = (x: number): GridDragRecord =>
  ({ startCell: home, cell: away, position: { x, y: 0 } }) as GridDragRecord;
const touch = {} as TouchEvent;

/** A board that ignores input while it is busy, and an inventory slot beside it. */
function play() {
  const board = { isBusy: false, isOverSlot: false };
  const accepted: string[] = [];
  const game = {
    input({ type, data }: Input, force = false) {
      if (board.isBusy && !force) return false;
      const name = type === InventoryInputHandler.INPUT_TYPE_ADD_ITEM ? 'store' : String(type);
      const place = type === 'drop' ? data.cell : (data.position as { x: number } | undefined)?.x;
      // Such as "drag 3" with the finger at x = 3, or "drop away" on the cell `away`.
      accepted.push([name, place].filter((word) => word !== undefined).join(' '));
      return true;
    },
  };
  const slot = { isHover: () => board.isOverSlot, getPreviewHoverIndex: () => 0 };
  return { board, accepted, hand: new BoardDrag(game, slot) };
}

test('a drag that begins while the board is busy starts later, from where the item was grabbed', () => {
  const { board, accepted, hand } = play();
  board.isBusy = true;
  hand.take(at(1));
  hand.move(at(2));
  board.isBusy = false;
  hand.move(at(3));
  hand.drop(at(4), touch);
  expect(accepted).toEqual(['dragstart 1', 'drag 3', 'drop away']);
});

test.each<[string, boolean, boolean, string[]]>([
  ['over the board lands there, even if the board is busy', false, true, ['drop away']],
  ['over the inventory slot returns to its cell if the board is busy', true, true, ['drop home']],
  ['over the inventory slot is stored if the board is not busy', true, false, ['store', 'dragleave 3']],
])('a dragged item that is let go %s', (_name, isOverSlot, isBusy, end) => {
  const { board, accepted, hand } = play();
  hand.take(at(1));
  hand.move(at(2));
  Object.assign(board, { isOverSlot, isBusy });
  hand.drop(at(3), touch);
  expect(accepted).toEqual(['dragstart 1', 'drag 2', ...end]);
});

test('a drag that ends while the board is still busy moves nothing', () => {
  const { board, accepted, hand } = play();
  board.isBusy = true;
  hand.take(at(1));
  hand.move(at(2));
  hand.drop(at(3), touch);
  expect(accepted).toEqual([]);
});
