import { Component, type Node } from '@quorvane/stage';

type Part = Node | Component | null | undefined;

/** Shows or hides parts of a panel, ignoring those that its layout leaves out. */
export function toggle(isShown: boolean, ...parts: readonly Part[]): void {
  for (const part of parts) {
    const node = part instanceof Component ? part.node : part;
    if (node) node.active = isShown;
  }
}
