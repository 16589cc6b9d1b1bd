import { director, type Node, vec2 } from '@quorvane/stage';

/** How large one unit of the node is on the screen. */
function sizeOnScreen(node: Node): number {
  const [from, to] = [node.toWorld(vec2(0, 0)), node.toWorld(vec2(1, 0))];
  return Math.hypot(to.x - from.x, to.y - from.y);
}

/** Its scale if it were a child of the canvas. */
export function scaleOnCanvas(node: Node): number {
  const canvas = director.scene?.canvas;
  return canvas ? sizeOnScreen(node) / sizeOnScreen(canvas) : node.scale;
}

/** Takes the node out of its window. It stays where it is seen, as large as it was. */
export function moveToCanvas(node: Node): void {
  const canvas = director.scene?.canvas;
  if (!canvas) return;
  const place = canvas.toLocal(node.toWorld(vec2(0, 0)));
  const scale = scaleOnCanvas(node);
  node.setParent(canvas);
  node.position = place;
  node.scale = scale;
}
