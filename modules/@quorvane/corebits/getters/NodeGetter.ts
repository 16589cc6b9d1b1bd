import { findNode, type Node } from '@quorvane/stage';
import type { Getter } from './Getter';

/** Finds a node by its path from the scene's root. */
export class NodeGetter implements Getter<Node> {
  constructor(private readonly path: string) {}

  get(): Node {
    const node = findNode(this.path);
    if (!node) throw new Error(`Not found Node by path '${this.path}'`);
    return node;
  }
}
