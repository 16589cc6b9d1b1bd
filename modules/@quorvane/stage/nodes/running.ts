import type { Node } from './Node';

/** What is on stage; written by the director alone. */
export const running: { scene: Node | null; readonly persistent: Set<Node> } = {
  scene: null,
  persistent: new Set(),
};

/** Whether a node that is switched on may live where it is. */
export function isOnStage(node: Node): boolean {
  if (!node.parent) return node === running.scene;
  // A persistent root stays up while the scene around it ends.
  return node.parent.isLive || (!node.parent.isValid && running.persistent.has(node));
}

/** From the running scene's root down a slash path, inactive nodes included. */
export function findNode(path: string): Node | null {
  return running.scene?.find(path) ?? null;
}
