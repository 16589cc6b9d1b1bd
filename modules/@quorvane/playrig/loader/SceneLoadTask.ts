import { director } from '@quorvane/stage';
import { LoadTask } from './LoadTask';

/** Preloads a scene, so that it opens quickly. */
export class SceneLoadTask extends LoadTask<undefined> {
  constructor(private readonly sceneName: string) {
    super();
  }

  override get description(): string {
    return `[scene] ${this.sceneName}`;
  }

  override async load(): Promise<undefined> {
    const error = await new Promise<unknown>((resolve) => {
      director.preloadScene(
        this.sceneName,
        (done, total) => this._processProgress(done, total),
        (fault) => resolve(fault),
      );
    });
    return this._processComplete(error, undefined);
  }
}
