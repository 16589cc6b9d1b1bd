import { ExtensionType, type RenderPipe, type ViewContainer } from 'pixi.js';

export const NODE_PIPE = 'stageNode';

interface View extends ViewContainer {
  fitsBatch(): boolean;
  rewrite(): void;
}

/** Through it PixiJS has changed nodes written into the batch again. */
export class NodePipe implements RenderPipe<View> {
  static readonly extension = { type: ExtensionType.WebGLPipes, name: NODE_PIPE };

  /** Views add themselves, their children after them. */
  addRenderable(): void {}

  validateRenderable(view: View): boolean {
    return !view.fitsBatch();
  }

  updateRenderable(view: View): void {
    view.rewrite();
  }

  /** Marks in the drawing order are nothing to be drawn. */
  execute(): void {}

  destroy(): void {}
}
