import type { WindowComponent } from '@quorvane/playrig';
import { blockInput } from '#scripts/common/ask';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { RewardWindowLayoutComponent } from '../../../windows/rewards/RewardWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { type RewardTexts, sayInWindow } from './rewardTexts';
import { payFrom, withIcons, withoutTouches } from './takingRewards';

export interface ShowCompensationMessageWindowActionOptions extends BaseWindowActionOptions {
  reward: readonly ShownReward[];
  textsConfig: RewardTexts;
  messageWidth?: number;
  /** The rewards are the player's. */
  cb?: () => unknown;
  /** Marks them as paid, in one save with them. */
  onPaid?: () => unknown;
}

/** Statistics know it by this name, which begins with a Cyrillic letter. */
const SOURCE = 'сompensation';

/** Something for an inconvenience. */
export class ShowCompensationMessageWindowAction extends BaseWindowAction {
  static readonly CALLER_RECEIVE = Symbol('ShowCompensationMessageWindowAction.CALLER_RECEIVE');

  private readonly compensation: ShowCompensationMessageWindowActionOptions;

  constructor(options: ShowCompensationMessageWindowActionOptions) {
    super(options);
    this.compensation = options;
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { reward, textsConfig, messageWidth } = this.compensation;
    const layout = window.getLayout('content', RewardWindowLayoutComponent);
    if (messageWidth) layout?.setMessageWidth(messageWidth);
    layout?.setReward(reward);
    sayInWindow(window, textsConfig);
    blockInput(false);
    window.events.once(RewardWindowLayoutComponent.EVENT_RECEIVE_CLICK, () =>
      this._processAndClose(window, withIcons(reward, layout?.getRewardNodes() ?? [])),
    );
  }

  protected async _processAndClose(window: WindowComponent, reward: readonly ShownReward[]): Promise<void> {
    const { onPaid, cb } = this.compensation;
    const options = { reward, rewardSource: SOURCE, scaleFactor: 2.3, speedFactor: 0.8 };
    const slot = ShowCompensationMessageWindowAction.CALLER_RECEIVE;
    await withoutTouches(async () => {
      await payFrom(window, {
        pay: (mark) => this.caller?.run(slot, { ...options, ...mark }),
        onPaid,
        close: () => this.closeWindow(window),
      });
      await cb?.();
      await this.closeWindow(window);
    });
  }
}
