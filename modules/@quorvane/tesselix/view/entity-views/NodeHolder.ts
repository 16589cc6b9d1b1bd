import { type Node, record } from '@quorvane/stage';

/** A place inside an entity's view, known by name. */
export class NodeHolder {
  key = '';
  node: Node | null = null;

  constructor(fields: Partial<NodeHolder> = {}) {
    Object.assign(this, fields);
  }
}
record(NodeHolder);
