import type { Node } from '@quorvane/stage';
import { DialogComponent } from '../../ui/dialogs';
import { NodesFilter } from './NodesFilter';

/** Passes the places where somebody speaks. */
export class ShownDialogHolderNodesFilter extends NodesFilter {
  override filter(nodes: readonly Node[]): Node[] {
    return nodes.filter((node) => node.getComponentInChildren(DialogComponent)?.node.active);
  }
}
