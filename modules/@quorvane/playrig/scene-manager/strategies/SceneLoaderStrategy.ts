import type { SceneLoader } from '../../loader';

/** How one scene gives way to the next on the screen. */
export class SceneLoaderStrategy {
  protected readonly sceneLoader: SceneLoader;

  constructor({ sceneLoader }: { sceneLoader: SceneLoader }) {
    this.sceneLoader = sceneLoader;
  }

  /** Loads and covers the old scene; the switch happens when this completes. */
  begin(): Promise<void> {
    return Promise.reject(new Error("Method 'load' not overrided"));
  }

  async end(): Promise<void> {}
}
