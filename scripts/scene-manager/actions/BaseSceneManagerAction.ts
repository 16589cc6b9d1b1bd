import { Action } from '@quorvane/playrig';
import type { SceneManagerController } from '../SceneManagerController';

export interface SceneManagerActionOptions {
  sceneManager: SceneManagerController;
}

export class BaseSceneManagerAction extends Action {
  protected readonly sceneManager: SceneManagerController;

  constructor({ sceneManager }: SceneManagerActionOptions) {
    super();
    this.sceneManager = sceneManager;
  }
}
