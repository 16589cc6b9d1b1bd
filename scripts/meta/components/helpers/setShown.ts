import type { Node } from '@quorvane/stage';

/** Parts that a prefab leaves out are passed over. */
export function setShown(isShown: boolean, ...nodes: readonly (Node | null | undefined)[]): void {
  for (const node of nodes) if (node) node.active = isShown;
}
