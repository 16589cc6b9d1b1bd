import type { Node } from '../../nodes';
import { view } from '../../view';

/** Scales are rounded to steps, so that a text isn't redrawn in every frame while it grows. */
const STEP = 0.5;
const MAX_SCALE = 4;
/** The share of a step by which a text may be larger than its picture. */
const TOLERANCE = 0.2;

/**
 * Returns the physical pixels per unit with which a node's text is drawn. A smaller node counts as full size,
 * because it may be popping up.
 */
export function textScale(node: Node): number {
  const { a, b, c, d } = node.worldMatrix();
  const size = Math.max(Math.hypot(a, b), Math.hypot(c, d));
  return view.scaleX * Math.max(1, Math.min(MAX_SCALE, Math.ceil(size / STEP - TOLERANCE) * STEP));
}
