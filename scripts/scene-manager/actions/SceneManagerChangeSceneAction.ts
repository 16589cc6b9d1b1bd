import type { ILoadSceneOptions } from '../ILoadSceneOptions';
import { BaseSceneManagerAction, type SceneManagerActionOptions } from './BaseSceneManagerAction';

/** Changes to another scene. Completes when the player sees it. */
export class SceneManagerChangeSceneAction extends BaseSceneManagerAction<
  SceneManagerActionOptions & ILoadSceneOptions
> {
  override async run(): Promise<void> {
    await this.sceneManager.loadScene(this.options);
  }
}
