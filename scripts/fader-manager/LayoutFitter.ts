import type { Component, Node } from '@quorvane/stage';

/** Fits its node to the screen; told when the node has got another content. */
export interface LayoutFitter {
  /** Takes the node as it stands now for its own size. */
  updateOriginalParams(keepScale?: boolean): void;
  adjust(): void;
}

export function fitterOf(node: Node): LayoutFitter | undefined {
  return node.components.find(isFitter);
}

function isFitter(part: Component): part is Component & LayoutFitter {
  return 'updateOriginalParams' in part && 'adjust' in part;
}
