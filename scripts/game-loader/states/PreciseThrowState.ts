import { LoadingState } from '../LoadingState';
import { loadFolder } from '../loadFolder';

/** The throwing game opens as a window, in any scene. */
export class PreciseThrowState extends LoadingState {
  static readonly PROGRESS_KEY = 'gameLoaderPreciseThrowStateProgress';

  protected override async _load(): Promise<void> {
    await loadFolder('precise-throw', this._progressOf(PreciseThrowState.PROGRESS_KEY));
    this.context.asyncEmitAnalyticsEvent('game', 'loadingResourcesCompleted');
  }
}
