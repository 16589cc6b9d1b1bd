import { director, type Node, type Vec2, view } from '@quorvane/stage';
import { isOnSide } from './feedInput';

/** Yields the node and those below it that are shown, even if covered or outside the screen. */
export function* visibleNodes(node: Node | null = director.scene): Generator<Node> {
  if (!node?.active || node.opacity === 0) return;
  yield node;
  for (const child of node.children) yield* visibleNodes(child);
}

/** Finds a visible node by its path or the end of it: the first of several, such as the rows of a list. */
export function findVisible(path: string): Node | null {
  const names = path.split('/').reverse();
  const isCalledSo = (node: Node): boolean => {
    let at: Node | null = node;
    return names.every((name) => {
      const isRight = at?.name === name;
      at = at?.parent ?? null;
      return isRight;
    });
  };
  for (const node of visibleNodes()) if (isCalledSo(node)) return node;
  return null;
}

/** Returns where on the page a finger would touch the node's centre. */
export function placeOnPage(node: Node): Vec2 {
  const { x, y, width, height } = node.ownBox();
  const middle = node.toWorld({ x: x + width / 2, y: y + height / 2 });
  const { frameSize, pixelRatio, scaleX, scaleY } = view;
  const across = Math.round((middle.x * scaleX) / pixelRatio);
  const down = Math.round(frameSize.height - (middle.y * scaleY) / pixelRatio);
  return isOnSide() ? { x: frameSize.height - down, y: across } : { x: across, y: down };
}
