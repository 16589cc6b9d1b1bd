import { Action, type ActionOptions } from '@quorvane/playrig';
import type { AdController } from '#scripts/ad/AdController';
import type { AdPlacement } from '#scripts/ad/AdPlacement';

export interface ShowAdActionOptions extends ActionOptions {
  adController: Pick<AdController, 'showAd'>;
  placement: AdPlacement;
  data?: unknown;
}

/** Shows an ad, if there is one and it may be shown here. */
export class ShowAdAction extends Action {
  private readonly options: ShowAdActionOptions;

  constructor(options: ShowAdActionOptions) {
    super(options);
    this.options = options;
  }

  override run(): Promise<void> {
    const { adController, placement, data } = this.options;
    return adController.showAd(placement, data);
  }
}
