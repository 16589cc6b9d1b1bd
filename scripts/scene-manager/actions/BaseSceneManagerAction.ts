import { Action, type ActionOptions } from '@quorvane/playrig';
import type { SceneManagerController } from '../SceneManagerController';

export interface SceneManagerActionOptions extends ActionOptions {
  sceneManager: SceneManagerController;
}

export class BaseSceneManagerAction<
  Options extends SceneManagerActionOptions = SceneManagerActionOptions,
> extends Action<Options> {
  /** Has no slots. */
  override readonly caller = null;

  protected get sceneManager(): SceneManagerController {
    return this.options.sceneManager;
  }
}
