import type { SceneLoader } from '../../loader';

/** How one scene gives way to the next on the screen. */
export class SceneLoaderStrategy {
  protected readonly sceneLoader: SceneLoader;

  constructor({ sceneLoader }: { sceneLoader: SceneLoader }) {
    this.sceneLoader = sceneLoader;
  }

  /** Loads the next scene and covers the old one. The switch happens when the promise resolves. */
  begin(): Promise<void> {
    return Promise.reject(new Error("Method 'load' not overrided"));
  }

  async end(): Promise<void> {}
}
