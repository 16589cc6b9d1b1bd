import { director, type Scene } from '@quorvane/stage';

/** Completes when the scene is on stage. */
export function launchScene(name: string): Promise<Scene> {
  return new Promise((resolve, reject) => {
    director.loadScene(name, (error, scene) => (scene ? resolve(scene) : reject(error)));
  });
}

/** A failure doesn't matter: it will show when the scene is launched. */
export function preloadScene(
  name: string,
  progress: (completed: number, total: number) => void,
): Promise<void> {
  return new Promise((resolve) => {
    director.preloadScene(name, progress, () => resolve());
  });
}
