import { type Node, record } from '@quorvane/stage';

/** A node with the name by which options reach it. */
@record
export class KeyNode {
  constructor(
    public key = '',
    public node: Node | null = null,
  ) {}
}
