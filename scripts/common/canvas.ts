import { director, type Node } from '@quorvane/stage';

/** How large one unit of the node is on the screen. */
function sizeOnScreen(node: Node): number {
  const [from, to] = [node.toWorld({ x: 0, y: 0 }), node.toWorld({ x: 1, y: 0 })];
  return Math.hypot(to.x - from.x, to.y - from.y);
}

/** The scale that the node would have as a child of the canvas. */
export function scaleOnCanvas(node: Node): number {
  const canvas = director.scene?.canvas;
  return canvas ? sizeOnScreen(node) / sizeOnScreen(canvas) : node.scale;
}

/** Moves the node, or a copy of it, out of its window. It keeps its place and its size on the screen. */
export function moveToCanvas(node: Node, moving = node): void {
  const canvas = director.scene?.canvas;
  if (!canvas) return;
  const place = canvas.toLocal(node.toWorld({ x: 0, y: 0 }));
  const scale = scaleOnCanvas(node);
  moving.setParent(canvas);
  moving.position = place;
  moving.scale = scale;
}
