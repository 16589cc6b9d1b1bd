import { director, type Scene } from '@quorvane/stage';

/** Completes when the scene is running. */
export function launchScene(name: string): Promise<Scene> {
  return new Promise((resolve, reject) => {
    director.loadScene(name, (error, scene) => (scene ? resolve(scene) : reject(error)));
  });
}

/** Never fails: a failure will show when the scene is launched. */
export function preloadScene(
  name: string,
  progress: (completed: number, total: number) => void,
): Promise<void> {
  return new Promise((resolve) => {
    director.preloadScene(name, progress, () => resolve());
  });
}
