import { Action, type ActionOptions } from '@quorvane/playrig';

export interface GiveScreenshotRewardActionOptions extends ActionOptions {
  module: { hasReward(): boolean; giveReward(): unknown };
}

/** Rewards the player for sharing a photo of the current room, once for each room. */
export class GiveScreenshotRewardAction extends Action<GiveScreenshotRewardActionOptions> {
  override async run(): Promise<void> {
    if (this.options.module.hasReward()) this.options.module.giveReward();
  }
}
