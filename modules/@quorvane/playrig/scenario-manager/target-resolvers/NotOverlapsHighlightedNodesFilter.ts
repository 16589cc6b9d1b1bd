import { type Node, type Rect, rectIntersection } from '@quorvane/stage';
import type { BackdropManager } from '../../ui/backdrop';
import { NodesFilter } from './NodesFilter';

/** Passes what covers nothing that the player is to see. */
export class NotOverlapsHighlightedNodesFilter extends NodesFilter {
  constructor(private readonly backdropManager: BackdropManager) {
    super();
  }

  override filter(nodes: readonly Node[]): Node[] {
    const highlighted = [...(this.backdropManager.getController()?.getHighlightedNodes() ?? [])];
    const boxes = highlighted
      .filter((node) => node.isValid && node.active)
      .map((node) => node.worldBoundingBox());
    return nodes.filter((node) => {
      const own = node.worldBoundingBox();
      return !boxes.some((box) => overlap(own, box));
    });
  }
}

function overlap(a: Rect, b: Rect): boolean {
  const { width, height } = rectIntersection(a, b);
  return width > 0 && height > 0;
}
