import type { AdProvider, AdService, ShowResult } from '@quorvane/hostlink';
import type { AdPlacement } from './AdPlacement';
import type { AdCondition } from './adConditions';
import type { AdControllerHandler } from './handlers/AdControllerHandler';

interface Options {
  adService: Pick<AdService, 'hasAd' | 'getProvider' | 'showAd'>;
  handlers: readonly AdControllerHandler[];
  conditions?: readonly AdCondition[];
  _name?: string;
  _debug?: boolean;
}

/** Shows all ads of one kind. Conditions may refuse an ad; handlers act before and after it. */
export class AdController {
  private readonly options: Options;

  constructor(options: Options) {
    this.options = options;
  }

  /**
   * Returns false when there was no ad: a condition refused it, or none is loaded. Fails if the ad wasn't
   * watched to the end.
   */
  async showAd(placement: AdPlacement, data?: unknown): Promise<boolean> {
    const { adService, conditions = [] } = this.options;
    const refusal = conditions.find((condition) => !condition.check(placement.main, data));
    if (refusal) return this.skip(`${placement.main}: skipped by ${refusal.getName()}`);
    if (!adService.hasAd()) return this.skip(`${placement.main}: no ad`);
    const provider = adService.getProvider();
    const revenue = await this.watch(placement, provider, data);
    await this.finish((handler) => handler.afterWatch(placement, provider, data, revenue));
    this.log(`${placement.main}: shown`);
    return true;
  }

  private skip(reason: string): false {
    this.log(reason);
    return false;
  }

  private async watch(placement: AdPlacement, provider: AdProvider, data: unknown): Promise<ShowResult> {
    const prepared: AdControllerHandler[] = [];
    try {
      for (const handler of this.options.handlers) {
        await handler.beforeWatch(placement, provider, data);
        prepared.push(handler);
      }
      return await this.options.adService.showAd();
    } catch (error) {
      await this.finish(async (handler) => handler.failWatch?.(), prepared);
      throw error;
    }
  }

  /**
   * Only logs failures: after a watched ad they must not cost the player the reward, and after a failed one
   * they must not hide its error.
   */
  private async finish(
    step: (handler: AdControllerHandler) => Promise<void>,
    handlers = this.options.handlers,
  ): Promise<void> {
    for (const handler of handlers) {
      try {
        await step(handler);
      } catch (error) {
        console.error('An ad handler failed after the ad:', error);
      }
    }
  }

  private log(message: string): void {
    const { _debug, _name = this.constructor.name } = this.options;
    if (_debug) console.log(`[${_name}] ${message}`);
  }
}
