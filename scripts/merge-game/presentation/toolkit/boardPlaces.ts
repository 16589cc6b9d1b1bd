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

/** The z-order of an item that rests there: lower rows lie over upper ones. */
export const restingOrder = ({ cols }: Grid, { row, col }: Cell): number => (row - 1) * cols + (col - 1);

/** Of an item in flight or in the hand: above all that rest. */
export const raisedOrder = ({ rows, cols }: Grid): number => rows * cols * 2;

/**
 * The scale at which the node rests. Items are drawn larger than they are shown, so theirs is that of their
 * board; everything else rests at 1.
 */
export function restingScale({ parent: layer }: Node): number {
  for (let node = layer; node; node = node.parent) {
    const board = node.getComponent(GridViewComponent);
    if (board) return board.entities === layer ? board.scale : 1;
  }
  return 1;
}
