import { runningOn } from '../motion/running';
import type { Node } from '../nodes';

/** Returns whether something moves on the node or below it that will come to an end. */
export function isMoving(node: Node): boolean {
  const motions = runningOn(node).filter(({ isPaused, isAwake }) => isAwake && !isPaused);
  return motions.some(({ action }) => Number.isFinite(action.duration)) || node.children.some(isMoving);
}
