import type { Node } from './Node';

/** What is on stage; written by the director alone. */
export const running: { scene: Node | null; readonly persistent: Set<Node> } = {
  scene: null,
  persistent: new Set(),
};

/** Returns whether an active node can be live in its current place. */
export function isOnStage(node: Node): boolean {
  if (!node.parent) return node === running.scene;
  // A persistent root stays live while the scene around it ends.
  return node.parent.isLive || (!node.parent.isValid && running.persistent.has(node));
}

/** Finds a node by its path from the running scene's root, including inactive nodes. */
export function findNode(path: string): Node | null {
  return running.scene?.find(path) ?? null;
}
