import { reportError } from '@quorvane/stage';

/** For those who refuse a second change while one is on its way. */
export class ConcurrentSceneChangeError extends Error {
  override readonly name = 'ConcurrentSceneChangeError';

  constructor(changingTo: string, requested: string) {
    super(`Trying to change scene to "${requested}" while scene is changing to "${changingTo}"`);
  }
}

/** Tells whether a scene is being changed, and whom to call when it is done. */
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

  /** One faulty callback keeps neither the others from running nor the change from its end. */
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
