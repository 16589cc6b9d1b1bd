import type { SceneLoader } from '../../loader';

/** The transition from one scene to the next. */
export class SceneLoaderStrategy {
  protected readonly sceneLoader: SceneLoader;

  constructor({ sceneLoader }: { sceneLoader: SceneLoader }) {
    this.sceneLoader = sceneLoader;
  }

  /** Loads the next scene and covers the old one. The switch happens when the promise resolves. */
  begin(): Promise<void> {
    // In this message, "load" means `begin`.
    return Promise.reject(new Error("Method 'load' not overrided"));
  }

  /** Uncovers the new scene. */
  async end(): Promise<void> {}
}
