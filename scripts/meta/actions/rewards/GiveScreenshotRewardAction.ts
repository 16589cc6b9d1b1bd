import { Action, type ActionOptions } from '@quorvane/playrig';

export interface GiveScreenshotRewardActionOptions extends ActionOptions {
  module: { hasReward(): boolean; giveReward(): unknown };
}

/** Rewards the player for sharing a photo of the current room, once for each room. */
export class GiveScreenshotRewardAction extends Action {
  private readonly module: GiveScreenshotRewardActionOptions['module'];

  constructor(options: GiveScreenshotRewardActionOptions) {
    super(options);
    this.module = options.module;
  }

  override async run(): Promise<void> {
    if (this.module.hasReward()) this.module.giveReward();
  }
}
