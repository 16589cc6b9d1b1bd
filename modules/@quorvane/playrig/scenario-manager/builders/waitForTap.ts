import { type Node, NodeEvent } from '@quorvane/stage';

/**
 * Resolves when a touch ends on one of the nodes or their descendants, even if a descendant stops the event.
 * Also resolves when all of the nodes are gone.
 */
export function waitForTap(nodes: readonly Node[]): Promise<void> {
  return new Promise((resolve) => {
    const remaining = new Set(nodes);
    const end = (): void => {
      for (const node of remaining) node.off(NodeEvent.TOUCH_END, end, undefined, true);
      remaining.clear();
      resolve();
    };
    for (const node of remaining) {
      node.on(NodeEvent.TOUCH_END, end, undefined, true);
      node.whenDestroyed(() => {
        if (remaining.delete(node) && remaining.size === 0) resolve();
      });
    }
    if (remaining.size === 0) resolve();
  });
}
