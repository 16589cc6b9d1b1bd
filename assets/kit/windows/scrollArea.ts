import { Mask, make, type Node, node, ScrollView } from '@quorvane/stage';

interface Area {
  name: string;
  width: number;
  height: number;
  x?: number;
  y?: number;
}

/** A part of a window in which a list scrolls vertically. The content brings its own layout. */
export function scrollArea({ name, width, height, x = 0, y = 0 }: Area, content: Node): Node {
  content.anchorY = 1;
  content.y = height / 2;
  const view = node({ name: 'view', width, height, components: [make(Mask)], children: [content] });
  return node({ name, x, y, width, height, components: [make(ScrollView, { content })], children: [view] });
}
