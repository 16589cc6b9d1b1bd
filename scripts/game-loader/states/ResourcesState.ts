import type { LoadProgress } from '@quorvane/stage';
import { diceBoardFolders } from '#scripts/board-game/diceBoardFolders';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { ignoreMissing, LoadingState } from '../LoadingState';
import { loadFolder } from '../loadFolder';

const PROGRESS_KEY = 'gameLoaderResourcesStateProgress';

/**
 * Before the first scene, loads the views that all scenes use. They aren't loaded again, so a lost connection
 * must not leave any out. Before the dice board, loads its folders.
 */
export class ResourcesState extends LoadingState {
  static readonly PROGRESS_KEY_RESOURCES = `${PROGRESS_KEY}Resources`;
  static readonly PROGRESS_KEY_ITEMS = `${PROGRESS_KEY}Items`;
  static readonly PROGRESS_KEY_TASKS = `${PROGRESS_KEY}Tasks`;
  static readonly PROGRESS_KEY_GENERAL = `${PROGRESS_KEY}General`;
  static readonly PROGRESS_KEY_BOARD_GAME = `${PROGRESS_KEY}BoardGame`;

  protected override async _load(): Promise<void> {
    if (this._sceneContext.loadSceneOptions?.sceneName === SceneName.BoardGame) {
      const progress = this._progressOf(ResourcesState.PROGRESS_KEY_BOARD_GAME);
      for (const folder of diceBoardFolders()) await loadFolder(folder, progress);
    }
    if (this.context.isFirstLoad) await this.loadOnce();
  }

  private async loadOnce(): Promise<void> {
    const { config, roomMetaHelper } = this.context;
    this.context.asyncEmitAnalyticsEvent('game', 'loadResourcesStarted');
    const resources = this._progressOf(ResourcesState.PROGRESS_KEY_RESOURCES);
    const items = this._progressOf(ResourcesState.PROGRESS_KEY_ITEMS);
    const tasks = this._progressOf(ResourcesState.PROGRESS_KEY_TASKS);
    const general = this._progressOf(ResourcesState.PROGRESS_KEY_GENERAL);
    const { loadResources } = config.general;
    await called((done) => roomMetaHelper.loadResourcesViews(loadResources, done, withoutPercent(resources)));
    await called((done) => roomMetaHelper.loadMergeItemsViews(done, withoutPercent(items)));
    await called((done) => roomMetaHelper.loadMetaTaskIconViews(done, withoutPercent(tasks)));
    await loadFolder('meta/general', general);
  }
}

const withoutPercent =
  (progress: LoadProgress) =>
  (_percent: number, completed: number, total: number): void =>
    progress(completed, total);

/** Waits for a callback that receives the error or the result. Skips files that don't exist. */
function called(start: (done: (result?: unknown) => void) => void): Promise<void> {
  return ignoreMissing(
    new Promise<void>((resolve, reject) =>
      start((result) => (result instanceof Error ? reject(result) : resolve())),
    ),
  );
}
