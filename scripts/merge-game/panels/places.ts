import { type Node, type Vec2, vec2 } from '@quorvane/stage';

export const worldPosition = (node: Node): Vec2 => node.toWorld(vec2(0, 0));

/** Returns the node's position in the coordinates of `sibling`'s parent. */
export function convert(node: Node, sibling: Node): Vec2 {
  const place = worldPosition(node);
  return sibling.parent?.toLocal(place) ?? place;
}

export function moveToWorld(node: Node, place: Vec2): void {
  node.position = node.parent?.toLocal(place) ?? place;
}
