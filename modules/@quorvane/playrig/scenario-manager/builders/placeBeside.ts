import { type Node, rectUnion, type Vec2, vec2 } from '@quorvane/stage';

/** Moves a node beside others, on the side given by `direction`; (0, 1) is directly above them. */
export function placeBeside(targets: readonly Node[], node: Node, direction: Readonly<Vec2>): void {
  if (!node.parent || targets.length === 0) return;
  const points = targets.map((target) => target.toWorld(vec2()));
  const targetsBox = targets.map((target) => target.worldBoundingBox()).reduce(rectUnion);
  const nodeBox = node.worldBoundingBox();
  const place = {
    x: mean(points.map(({ x }) => x)) + ((targetsBox.width + nodeBox.width) / 2) * direction.x,
    y: mean(points.map(({ y }) => y)) + ((targetsBox.height + nodeBox.height) / 2) * direction.y,
  };
  node.position = node.parent.toLocal(place);
}

function mean(values: readonly number[]): number {
  return values.reduce((sum, value) => sum + value, 0) / values.length;
}
