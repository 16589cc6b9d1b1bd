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

  validateRenderable(view: View): boolean {
    return !view.fitsBatch();
  }

  updateRenderable(view: View): void {
    view.rewrite();
  }

  /** Does nothing, because marks in the drawing order aren't drawn. */
  execute(): void {}

  destroy(): void {}
}
