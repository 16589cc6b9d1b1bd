import { ExtensionType, type RenderPipe, type ViewContainer } from 'pixi.js';

export const NODE_PIPE = 'stageNode';

interface View extends ViewContainer {
  fitsBatch(): boolean;
  rewrite(): void;
}

/** Lets PixiJS write changed nodes into the batch again. */
export class NodePipe implements RenderPipe<View> {
  static readonly extension = { type: ExtensionType.WebGLPipes, name: NODE_PIPE };

  /** Does nothing, because views add themselves and then their children. */
  addRenderable(): void {}

  /** Returns whether the batch has to be rebuilt. */
  validateRenderable(view: View): boolean {
    return !view.fitsBatch();
  }

  updateRenderable(view: View): void {
    view.rewrite();
  }

  /** Called for each `BlurMark`, which draws nothing. */
  execute(): void {}

  destroy(): void {}
}
