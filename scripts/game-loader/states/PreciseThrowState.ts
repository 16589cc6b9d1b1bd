import { LoadingState } from '../LoadingState';
import { loadFolder } from '../loadFolder';

export const PRECISE_THROW = 'precise-throw';

/** Loads the throwing game in every scene, as it opens as a window. */
export class PreciseThrowState extends LoadingState {
  static readonly PROGRESS_KEY = 'gameLoaderPreciseThrowStateProgress';

  protected override async _load(): Promise<void> {
    await loadFolder(PRECISE_THROW, this._progressOf(PreciseThrowState.PROGRESS_KEY));
    // This is the last step that loads anything.
    this.context.asyncEmitAnalyticsEvent('game', 'loadingResourcesCompleted');
  }
}
