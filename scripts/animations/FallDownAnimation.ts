import {
  delay,
  ease,
  easeInRate,
  fadeOut,
  moveBy,
  type Node,
  parallel,
  rotateTo,
  sequence,
} from '@quorvane/stage';
import { type NodeAnimation, playTween } from './NodeAnimation';

interface Options {
  targetNode: Node;
  /** The piece's parent while it falls. */
  newParentNode: Node;
}

/** A piece of a window, such as a button, breaks loose on one side, tips over and falls. */
export class FallDownAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

  async run(): Promise<void> {
    const { targetNode: node, newParentNode: parent } = this.options;
    if (!node.isValid || !parent.isValid) return;
    // The anchor moves to the end that still holds, and the piece turns about it. Its content stays in place.
    const side = Math.random() < 0.5 ? 1 : -1;
    const hinge = side > 0 ? 0 : 1;
    const shift = (hinge - node.anchorX) * node.width;
    const place = node.toWorld({ x: shift, y: 0 });
    node.anchorX = hinge;
    for (const child of node.children) child.x -= shift;
    node.setParent(parent);
    node.position = parent.toLocal(place);
    const speedingUp = easeInRate(2);
    await playTween(node, (motion) =>
      motion.append(
        parallel(
          ease(rotateTo(0.7, side * (45 + 15 * Math.random())), speedingUp),
          sequence(delay(0.3), ease(moveBy(0.4, { x: 0, y: -600 }), speedingUp)),
          sequence(delay(0.4), fadeOut(0.3)),
        ),
      ),
    );
    // If it were only invisible, it would still take taps.
    if (node.isValid) node.active = false;
  }
}
