import { type Node, stopAction } from '@quorvane/stage';
import type { Cell, Entity, Grid } from '@quorvane/tesselix/engine';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { raisedOrder, restingOrder, restingScale } from '../toolkit/boardPlaces';
import { itemNode } from '../toolkit/itemViews';

/** Moves that only want to draw the eye; whoever takes the item ends them. */
export const HINT_MOVE = 'cancelMove';

/** Something else than a hint moves the item from now on, over all others. */
export function lift(node: Node, grid: Grid, isInHand: boolean): void {
  stopAction(node, HINT_MOVE);
  ActionAnimationController.of(node).isInHand = isInHand;
  node.zIndex = raisedOrder(grid);
}

/** The item lies among the others again, unless the player holds it. */
export function putDown(item: Entity, grid: Grid, cell: Cell): void {
  const node = itemNode(item);
  if (!node || node.getComponent(ActionAnimationController)?.isInHand) return;
  node.zIndex = restingOrder(grid, cell);
}

/** How an item looks whose flight was cut short, however far it was. */
export function recover(node: Node): void {
  node.scale = restingScale(node);
  node.opacity = 255;
}
