import { runningOn } from '../motion/running';
import type { Node } from '../nodes';

/** Returns whether an action that will end is running on the node or below it. */
export function isMoving(node: Node): boolean {
  const motions = runningOn(node).filter(({ isPaused, isAwake }) => isAwake && !isPaused);
  return motions.some(({ action }) => Number.isFinite(action.duration)) || node.children.some(isMoving);
}
