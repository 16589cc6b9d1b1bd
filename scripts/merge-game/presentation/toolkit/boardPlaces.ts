import type { Node } from '@quorvane/stage';
import {
  type Cell,
  type ComponentKey,
  ComponentKeys,
  type Grid,
  type GridComponent,
  type World,
} from '@quorvane/tesselix/engine';
import { GridViewComponent } from '@quorvane/tesselix/view';

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

export const gridOf = (world: World): Grid | null => world.getEnabledComponent(TILES)?.grid ?? null;

/**
 * The z-order of an item that rests on the cell: lower rows are drawn over upper ones. It begins below 0, but
 * only the order matters.
 */
export const restingOrder = ({ cols }: Grid, { row, col }: Cell): number => (row - 1) * cols + (col - 1);

/** The z-order of an item that flies or is dragged: above all that rest. */
export const raisedOrder = ({ rows, cols }: Grid): number => rows * cols * 2;

/**
 * Returns the node's scale at rest. Items are drawn larger than they are shown, so they have the scale of
 * their board; everything else has 1.
 */
export function restingScale({ parent: layer }: Node): number {
  for (let node = layer; node; node = node.parent) {
    const board = node.getComponent(GridViewComponent);
    if (board) return board.entities === layer ? board.scale : 1;
  }
  return 1;
}
