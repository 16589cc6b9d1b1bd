import { type Node, record } from '@quorvane/stage';

/** A node and the key by which options refer to it. */
@record
export class KeyNode {
  constructor(
    public key = '',
    public node: Node | null = null,
  ) {}
}
