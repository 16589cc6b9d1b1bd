import { type SceneComponent, SceneManager } from '@quorvane/playrig';

/** Only finds the root script of the running scene. The game changes scenes elsewhere. */
export class SimpleSceneManager extends SceneManager {
  override getCurrentSceneComponent(): SceneComponent | null {
    return super.getCurrentSceneComponent();
  }
}
