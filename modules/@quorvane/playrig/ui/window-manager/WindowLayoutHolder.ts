import { type Node, record } from '@quorvane/stage';

export enum WindowLayoutHolderType {
  /** The layout goes into the holder's node. */
  Node = 0,
  /** The layout goes into the `subLayout` node of another layout. */
  SubLayout = 1,
}

/** A named place in a window for one layout. */
@record
export class WindowLayoutHolder {
  constructor(
    public key = '',
    public node: Node | null = null,
    public type: WindowLayoutHolderType = WindowLayoutHolderType.Node,
    /** The key of the layout whose `subLayout` is used. */
    public parent = '',
  ) {}
}
