import type { AdProvider, ShowResult } from '@quorvane/hostlink';
import type { AdPlacement } from '../AdPlacement';

/** What happens around an ad. */
export class AdControllerHandler {
  /** A failure keeps the ad from being shown. */
  async beforeWatch(_placement: AdPlacement, _provider: AdProvider, _data?: unknown): Promise<void> {}

  async afterWatch(
    _placement: AdPlacement,
    _provider: AdProvider,
    _data?: unknown,
    _revenue?: ShowResult,
  ): Promise<void> {}

  /** Instead of `afterWatch` when the ad was not watched to its end. */
  async failWatch(): Promise<void> {}
}
