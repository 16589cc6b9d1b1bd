import { reportError } from '@quorvane/stage';

/**
 * For code that refuses a second change while one is under way. Not used yet: `SceneManagerController` lets
 * the second change wait.
 */
export class ConcurrentSceneChangeError extends Error {
  override readonly name = 'ConcurrentSceneChangeError';

  constructor(changingTo: string, requested: string) {
    super(`Trying to change scene to "${requested}" while scene is changing to "${changingTo}"`);
  }
}

/**
 * Knows whether the scene is being changed, and what to call when that is done. Nothing sets the name or adds
 * a callback yet, so `sceneIsChanging` always returns false.
 */
export class SceneFaderContext {
  private sceneName: string | null = null;
  private callbacks = new Set<() => void>();

  sceneIsChanging(): boolean {
    return this.sceneName !== null;
  }

  setChangingSceneName(name: string): void {
    this.sceneName = name;
  }

  getChangingSceneName(): string | null {
    return this.sceneName;
  }

  /** Each function is called once, however often it is added. */
  addChangingCallback(callback: () => void): void {
    this.callbacks.add(callback);
  }

  /** Ends the change. A callback that fails stops neither the others nor the end of the change. */
  finishSceneChange(): void {
    const { callbacks } = this;
    this.callbacks = new Set();
    this.sceneName = null;
    for (const callback of callbacks) {
      try {
        callback();
      } catch (error) {
        reportError(error);
      }
    }
  }
}

declare module '#scripts/common/services' {
  interface Services {
    SceneFaderContext: SceneFaderContext;
  }
}
