import { type Component, MAX_Z_INDEX, type Node } from '@quorvane/stage';

/** A layer above everything else, onto which single nodes can be moved. */
export interface TopNodeLayout extends Component {
  /** Moves the node onto the layer. */
  updateNodeParent(node: Node): void;
  /** Blocks touches to everything below. */
  enableBlockInputEvents(enabled: boolean): void;
  /** Dims everything but the node. */
  enableBackdrop(node: Node, enabled: boolean): Promise<void>;
}

/** Knows the top layer of the current scene. */
export class TopNodeLayoutManager {
  private _controller: TopNodeLayout | null = null;

  /** Null between two scenes. */
  get controller(): TopNodeLayout | null {
    return this._controller?.isValid ? this._controller : null;
  }

  setController(controller: TopNodeLayout): void {
    this._controller = controller;
    controller.node.zIndex = MAX_Z_INDEX;
  }
}
