import { Loader } from './Loader';
import type { LoadTask } from './LoadTask';
import { SceneLoadTask } from './SceneLoadTask';

/** Loads a scene and any extra tasks that come with it. */
export class SceneLoader extends Loader {
  constructor(sceneName: string, extraTasks: readonly LoadTask[] = []) {
    super([new SceneLoadTask(sceneName), ...extraTasks]);
  }
}
