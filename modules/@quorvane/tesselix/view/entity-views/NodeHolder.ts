import { type Node, type NodeFields, record } from '@quorvane/stage';

/** A place inside an entity's view, known by name. */
export class NodeHolder {
  key = '';
  node: Node | null = null;
  /** Instead of a node: how one is made when something first stands there. Holders of one name share it. */
  place: (NodeFields & { name: string }) | null = null;

  constructor(fields: Partial<NodeHolder> = {}) {
    Object.assign(this, fields);
  }
}
record(NodeHolder);
