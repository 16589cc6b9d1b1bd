import type { Node, Size } from '@quorvane/stage';

export interface BoardParts {
  grid: Node;
  /** From the top down. */
  counters: readonly Node[];
  level: Node;
  orders: readonly Node[];
  storage: Node;
  sale: Node;
}

/** Of the board with its frame. */
const BOARD = 1256;
/** The least that the orders need beside it. */
const LEFT = 428;
const DESIGN = { width: 1920, height: 1080 };
const COUNTER_STEP = 104;
const ORDER_STEP = 288;

/** The board keeps its size; what a wide screen has more goes to the sides, where the thumbs are. */
export function layOut(
  { grid, counters, level, orders, storage, sale }: BoardParts,
  { width, height }: Size,
): void {
  const spare = width - DESIGN.width;
  const left = LEFT + spare / 3;
  const leftMiddle = (left - width) / 2 + 6;
  const boardRight = left - width / 2 + BOARD;
  const rightMiddle = (boardRight + width / 2) / 2 - 4;
  // Higher screens keep everything together around the middle.
  const top = Math.min(height, DESIGN.height + 120) / 2;
  grid.setPosition(boardRight - BOARD / 2, 0);
  level.setPosition(leftMiddle, top - 76);
  orders.forEach((order, i) => {
    order.setPosition(leftMiddle, top - 286 - i * ORDER_STEP);
  });
  counters.forEach((counter, i) => {
    counter.setPosition(rightMiddle + 8, top - 76 - i * COUNTER_STEP);
  });
  sale.setPosition(rightMiddle, 130 - top);
  storage.setPosition(rightMiddle, 430 - top);
}
