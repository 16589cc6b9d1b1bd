import { type ActionTag, type Node, type Tween, tween } from '@quorvane/stage';

/** Moves the node and completes with the motion, or when the node goes. */
export async function playTween(
  node: Node | null | undefined,
  addSteps: (motion: Tween<Node>, node: Node) => unknown,
  tag?: ActionTag,
): Promise<void> {
  if (!node?.isValid) return;
  const motion = tween(node);
  addSteps(motion, node);
  if (tag !== undefined) motion.tag(tag);
  await motion.start().finished;
}
