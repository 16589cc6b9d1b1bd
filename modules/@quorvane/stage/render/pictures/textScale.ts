import type { Node } from '../../nodes';
import { view } from '../../view';

const STEP = 0.5;
const MAX_SCALE = 4;

/**
 * Returns the physical pixels per unit of a node's text. A node that pops up from nothing counts as full
 * size.
 */
export function textScale(node: Node): number {
  const { a, b, c, d } = node.worldMatrix();
  const size = Math.max(Math.hypot(a, b), Math.hypot(c, d));
  return view.scaleX * Math.max(1, Math.min(MAX_SCALE, Math.ceil(size / STEP - 0.2) * STEP));
}
