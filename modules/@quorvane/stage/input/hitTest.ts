import type { MOUSE_KINDS, TOUCH_KINDS } from '../events/NodeEvent';
import type { Vec2 } from '../geometry';
import { isInvertible } from '../geometry/matrix';
import { rectContains } from '../geometry/shapes';
import { type Node, RENDER_GROUPS, type RenderGroup } from '../nodes';

export type HitFilter = (node: Node, worldPoint: Vec2) => boolean;

let filter: HitFilter = () => true;

/**
 * Sets a filter for nodes that would be hit, as parts that a mask cuts off can't be touched. Returns the
 * previous filter.
 */
export function setHitFilter(next: HitFilter): HitFilter {
  const former = filter;
  filter = next;
  return former;
}

/** Returns "Canvas", which gets the input that no other node takes, or null while it is hidden or paused. */
export function canvasOf(root: Node): Node | null {
  const canvas = root.child('Canvas');
  return canvas?.isLive && !canvas.inputPaused ? canvas : null;
}

/** Tests the node's own size, whatever it shows. A node scaled to nothing can't be hit. */
export function isInside(node: Node, point: Vec2): boolean {
  return (
    node.width > 0 &&
    node.height > 0 &&
    isInvertible(node.worldMatrix()) &&
    rectContains(node.ownBox(), node.toLocal(point))
  );
}

/** Returns the topmost node under the point that listens to one of the kinds or blocks input. */
export function nodeAt(root: Node, point: Vec2, kinds: typeof TOUCH_KINDS | typeof MOUSE_KINDS): Node | null {
  let found: Node | null = null;
  let foundRank = -1;

  function visit(node: Node, parentGroup: RenderGroup): void {
    if (!node.isLive) return;
    const group = node.group ?? parentGroup;
    const children = node.children;
    for (let i = children.length - 1; i >= 0; i--) visit(children[i], group);
    const rank = RENDER_GROUPS.indexOf(group);
    // Nodes are visited from the top down, so within a group the first one found wins.
    if (rank <= foundRank || node.inputPaused) return;
    if (!node.blocksInput && !kinds.some((kind) => node.hasListener(kind))) return;
    if (!isInside(node, point) || !filter(node, point)) return;
    found = node;
    foundRank = rank;
  }

  visit(root, 'default');
  return found;
}
