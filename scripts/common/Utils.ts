import { Random } from '@quorvane/corebits';
import type { Node } from '@quorvane/stage';

export const Utils = {
  /** Each move shifts others, too, so the order isn't evenly random; a pair always keeps its order. */
  shuffleChildren(node: Node): void {
    const places = new Random().shuffle(node.children.map((_, index) => index));
    for (const [index, place] of places.entries()) node.children[index]!.siblingIndex = place;
  },
};
