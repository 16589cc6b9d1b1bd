import type { ActionOptions } from '@quorvane/playrig';
import { CheckNeedAction } from './CheckNeedAction';

export interface CheckNeedByCurrentPlatformActionOptions extends ActionOptions {
  currentPlatform: string;
  targetPlatforms: readonly string[];
}

/** Only some platforms need it. */
export class CheckNeedByCurrentPlatformAction extends CheckNeedAction {
  private readonly options: CheckNeedByCurrentPlatformActionOptions;

  constructor(options: CheckNeedByCurrentPlatformActionOptions) {
    super(options);
    this.options = options;
  }

  protected override async _processCheckNeed(): Promise<boolean> {
    return this.options.targetPlatforms.includes(this.options.currentPlatform);
  }
}
