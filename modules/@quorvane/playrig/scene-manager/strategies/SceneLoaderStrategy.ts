import type { SceneLoader } from '../../loader';

/** Base class of the transitions from one scene to the next. */
export class SceneLoaderStrategy {
  protected readonly sceneLoader: SceneLoader;

  constructor({ sceneLoader }: { sceneLoader: SceneLoader }) {
    this.sceneLoader = sceneLoader;
  }

  /** Must load the next scene and cover the old one. The switch happens when the promise resolves. */
  begin(): Promise<void> {
    // In this message, "load" means `begin`.
    return Promise.reject(new Error("Method 'load' not overrided"));
  }

  /** Uncovers the new scene. */
  async end(): Promise<void> {}
}
