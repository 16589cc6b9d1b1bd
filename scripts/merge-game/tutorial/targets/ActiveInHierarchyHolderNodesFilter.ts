import { NodesFilter } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';

/** Passes what the present layout shows. */
export class ActiveInHierarchyHolderNodesFilter extends NodesFilter {
  override filter(nodes: readonly Node[]): Node[] {
    return nodes.filter((node) => node.activeInHierarchy);
  }
}
