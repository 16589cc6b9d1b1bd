import { director, type Node, vec2 } from '@quorvane/stage';

/** How large one unit of the node is on the screen. */
function sizeOnScreen(node: Node): number {
  const [from, to] = [node.toWorld(vec2(0, 0)), node.toWorld(vec2(1, 0))];
  return Math.hypot(to.x - from.x, to.y - from.y);
}

/** The scale that the node would have as a child of the canvas. */
export function scaleOnCanvas(node: Node): number {
  const canvas = director.scene?.canvas;
  return canvas ? sizeOnScreen(node) / sizeOnScreen(canvas) : node.scale;
}

/** Moves the node out of its window. It keeps its place and its size on the screen. */
export function moveToCanvas(node: Node): void {
  const canvas = director.scene?.canvas;
  if (!canvas) return;
  const place = canvas.toLocal(node.toWorld(vec2(0, 0)));
  const scale = scaleOnCanvas(node);
  node.setParent(canvas);
  node.position = place;
  node.scale = scale;
}
