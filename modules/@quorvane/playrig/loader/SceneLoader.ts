import { Loader } from './Loader';
import type { LoadTask } from './LoadTask';
import { SceneLoadTask } from './SceneLoadTask';

/** A scene and whatever else it wants loaded with it. */
export class SceneLoader extends Loader {
  constructor(sceneName: string, extraTasks: readonly LoadTask[] = []) {
    super([new SceneLoadTask(sceneName), ...extraTasks]);
  }
}
