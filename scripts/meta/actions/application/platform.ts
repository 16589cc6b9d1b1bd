// Actions that use the platform's services.

import { Action, type ActionOptions } from '@quorvane/playrig';
import type { AdController } from '#scripts/ad/AdController';
import type { AdPlacement } from '#scripts/ad/AdPlacement';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { sdks } from '#scripts/sdks/sdks';

/** Starts the platform's services. Not used yet. */
export class PreparePlatformAction extends Action {
  override run(): Promise<void> {
    return sdks.platform.launch();
  }
}

export interface SendAnalyticsEventActionOptions extends ActionOptions {
  eventName: string;
  eventData?: object;
  /** Further details, which the statistics get separately from `eventData`. */
  eventExtraData?: object;
  /** Waits until the event has been sent. */
  async?: boolean;
}

export class SendAnalyticsEventAction extends Action<SendAnalyticsEventActionOptions> {
  override async run(): Promise<void> {
    const { eventName, eventData, eventExtraData, async: mustWait = false } = this.options;
    const report = sdks.analytics.event(eventName, eventData, eventExtraData);
    if (mustWait) await report;
  }
}

export interface ShowAdActionOptions extends ActionOptions {
  adController: Pick<AdController, 'showAd'>;
  placement: AdPlacement;
  /** Passed to the conditions that may refuse the ad, and to statistics. */
  data?: unknown;
  /** The player is rewarded for watching, so the action fails if no ad was shown. */
  isRewarded?: boolean;
}

/** Shows an ad, if there is one and it may be shown here. */
export class ShowAdAction extends Action<ShowAdActionOptions> {
  override async run(): Promise<void> {
    const { adController, placement, data, isRewarded } = this.options;
    const show = () => adController.showAd(placement, data);
    const isShown = await (isRewarded ? busy.during(GameFlags.WATCHING_AD, show) : show());
    if (isRewarded && !isShown) throw new Error(`There was no ad for "${placement.main}"`);
  }
}
