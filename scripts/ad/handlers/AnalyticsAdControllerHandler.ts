import { type AdProvider, AdRevenue, type ShowResult } from '@quorvane/hostlink';
import type { Sdks } from '#scripts/sdks/sdks';
import type { AdPlacement } from '../AdPlacement';
import { AdControllerHandler } from './AdControllerHandler';

/** Reports ads and their revenue. Nothing waits for the reports. */
export class AnalyticsAdControllerHandler extends AdControllerHandler {
  constructor(
    private readonly sdks: Pick<Sdks, 'analytics'>,
    private readonly adWatchTracker: { readonly watchCount: number },
  ) {
    super();
  }

  override async beforeWatch(placement: AdPlacement, provider: AdProvider, data?: unknown): Promise<void> {
    this.report('show', placement, provider, data);
  }

  override async afterWatch(
    placement: AdPlacement,
    provider: AdProvider,
    data?: unknown,
    revenue?: ShowResult,
  ): Promise<void> {
    this.report('watch', placement, provider, data);
    if (!(revenue instanceof AdRevenue) || !revenue.isValid()) return;
    const [platform = '', format = ''] = revenue.provider.split(':');
    const extra = { platform: platform || 'unknown', format: format || 'unknown' };
    this.send('ad:revenue', revenue.toJSON(), extra);
  }

  private report(type: string, placement: AdPlacement, provider: AdProvider, data: unknown): void {
    // Types are like "AppLovinMax:rewarded" or "mock". If there is a format, it is reported as the provider.
    const [platform, format] = provider.getType().split(':');
    const { watchCount } = this.adWatchTracker;
    this.send('game:ad', { type, provider: format ?? platform, placement, watchCount, data });
  }

  private send(name: string, data: object, extra?: object): void {
    this.sdks.analytics
      .event(name, data, extra)
      .catch((error) => console.warn(`"${name}" was not reported:`, error));
  }
}
