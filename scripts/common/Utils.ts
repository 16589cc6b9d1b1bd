import { Random } from '@quorvane/corebits';
import type { Node } from '@quorvane/stage';

export const Utils = {
  /** Each move shifts others, too: the order isn't evenly random, and two children keep theirs. */
  shuffleChildren(node: Node): void {
    const places = new Random().shuffle(node.children.map((_, index) => index));
    for (const [index, place] of places.entries()) node.children[index]!.siblingIndex = place;
  },
};
