import { isCodeGone, type LoadProgress, NotFoundError } from '@quorvane/stage';
import type { AssetsManagerRequest } from '#scripts/assets-manager/AssetsManagerRequest';
import type { SceneManagerContext } from '#scripts/scene-manager/SceneManagerContext';
import { BaseState } from '#scripts/utils/state-machine/BaseState';
import { askToTryAgain } from './askToTryAgain';
import type { GameLoaderContext } from './GameLoaderContext';
import { changeToNewVersion } from './newVersion';

/** A step that loads something. If the connection fails, the player is asked, and the step starts again. */
export abstract class LoadingState extends BaseState<GameLoaderContext> {
  protected abstract _load(): Promise<void>;

  override async enter(): Promise<void> {
    console.debug(this.constructor.name);
    await this._loadWithRetry(() => this._load());
  }

  protected get _sceneContext(): SceneManagerContext {
    return this.context.getSceneManagerContext()!;
  }

  protected async _loadWithRetry(load: () => Promise<void>): Promise<void> {
    for (;;) {
      try {
        return await load();
      } catch (error) {
        console.error(error);
        // On a slow line the check may take too long, but missing code tells of a new version, too.
        const isOutdated = (await changeToNewVersion(this.context.userStorage)) || isCodeGone(error);
        await askToTryAgain(this._sceneContext, isOutdated);
      }
    }
  }

  /** Registers a part of the curtain's progress bar and returns the function that moves it. */
  protected _progressOf(key: string): LoadProgress {
    const context = this._sceneContext;
    context.setLoadingData(key);
    return (current, target) => context.updateLoadingData(key, { current, target });
  }

  /** Loads what isn't there yet. */
  protected async _request(key: string, request: AssetsManagerRequest): Promise<void> {
    const { assetsManager } = this.context;
    if (assetsManager.hasAsset(request)) return;
    const progress = this._progressOf(key);
    const resourceLoadCallback = (_percent: number, completed: number, total: number): void =>
      progress(completed, total);
    await ignoreMissing(assetsManager.loadAsset({ ...request, resourceLoadCallback }));
  }
}

/** Ignores missing files: they won't exist at the next try either, so the game goes on without them. */
export async function ignoreMissing(loading: Promise<unknown>): Promise<void> {
  try {
    await loading;
  } catch (error) {
    if (!(error instanceof NotFoundError)) throw error;
    console.error(error.message);
  }
}
