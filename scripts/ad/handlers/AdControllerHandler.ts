import type { AdProvider, ShowResult } from '@quorvane/hostlink';
import type { AdPlacement } from '../AdPlacement';

/**
 * The base of classes that act before and after an ad. It does nothing itself. `data` is what the caller of
 * `AdController.showAd` adds for the statistics.
 */
export class AdControllerHandler {
  /** If this fails, the ad isn't shown. */
  async beforeWatch(_placement: AdPlacement, _provider: AdProvider, _data?: unknown): Promise<void> {}

  async afterWatch(
    _placement: AdPlacement,
    _provider: AdProvider,
    _data?: unknown,
    _revenue?: ShowResult,
  ): Promise<void> {}

  /** Called instead of `afterWatch` if the ad wasn't shown or not watched to the end. */
  failWatch?(): Promise<void>;
}
