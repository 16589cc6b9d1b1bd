import type { Node } from '@quorvane/stage';

/** Shows or hides nodes, skipping those that a prefab leaves out. */
export function setShown(isShown: boolean, ...nodes: readonly (Node | null | undefined)[]): void {
  for (const node of nodes) if (node) node.active = isShown;
}
