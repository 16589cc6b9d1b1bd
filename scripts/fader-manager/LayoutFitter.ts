import type { Component, Node } from '@quorvane/stage';

/** Fits its node to what is around it. After a change of the node's content, call both methods again. */
export interface LayoutFitter {
  /** Takes the node's current size as its original one and, unless `keepScale` is true, its scale, too. */
  updateOriginalParams(keepScale?: boolean): void;
  adjust(): void;
}

export function fitterOf(node: Node): LayoutFitter | undefined {
  return node.components.find(isFitter);
}

function isFitter(part: Component): part is Component & LayoutFitter {
  return 'updateOriginalParams' in part && 'adjust' in part;
}
