import { type SceneComponent, SceneManager } from '@quorvane/playrig';

/** For finding the root component of the running scene. `scripts/scene-manager` changes the scenes. */
export class SimpleSceneManager extends SceneManager {
  override getCurrentSceneComponent(): SceneComponent | null {
    return super.getCurrentSceneComponent();
  }
}
