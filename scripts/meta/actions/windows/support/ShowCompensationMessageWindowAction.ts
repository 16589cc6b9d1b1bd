import type { WindowComponent } from '@quorvane/playrig';
import { blockInput } from '#scripts/common/ask';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import { RewardWindowLayoutComponent } from '../../../windows/rewards/RewardWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { type RewardTexts, setWindowTexts } from '../events/rewardTexts';
import { payRewards, withIcons } from '../events/takingRewards';
import { onePress } from '../onePress';

export interface ShowCompensationMessageWindowActionOptions extends BaseWindowActionOptions {
  languageHelper: Pick<LanguageHelper, 'get'>;
  reward: readonly ShownReward[];
  textsConfig: RewardTexts;
  messageWidth?: number;
  rewardSource?: string;
  /** Whether the reward is saved at once, which is the default. */
  save?: boolean;
  /** Marks the reward as paid; the mark is saved together with it. */
  onPaid?: () => unknown;
  /** Called when the reward has been paid. */
  cb?: () => unknown;
}

/** The first letter is Cyrillic, as statistics know the source by this spelling. */
const SOURCE = '\u0441ompensation';

/** Pays a compensation or any other present, with texts that the caller chooses. */
export class ShowCompensationMessageWindowAction extends BaseWindowAction<ShowCompensationMessageWindowActionOptions> {
  static readonly CALLER_RECEIVE = Symbol('ShowCompensationMessageWindowAction.CALLER_RECEIVE');

  protected override _configureWindow(window: WindowComponent): void {
    const { languageHelper, reward, textsConfig, messageWidth } = this.options;
    const content = window.getLayout('content', RewardWindowLayoutComponent);
    if (!content) return;
    if (messageWidth) content.setMessageWidth(messageWidth);
    content.setReward(reward);
    setWindowTexts(window, textsConfig, languageHelper);
    // The check that opens this window may have blocked touches.
    blockInput(false);
    window.events.on(
      RewardWindowLayoutComponent.EVENT_RECEIVE_CLICK,
      onePress(() => this.receive(window, content)),
    );
  }

  private async receive(window: WindowComponent, content: RewardWindowLayoutComponent): Promise<void> {
    const { reward, rewardSource = SOURCE, save, onPaid, cb } = this.options;
    try {
      await payRewards(this.caller, ShowCompensationMessageWindowAction.CALLER_RECEIVE, {
        reward: withIcons(reward, content.getRewardNodes()),
        rewardSource,
        scaleFactor: 2.3,
        speedFactor: 0.8,
        save,
        onPaid,
      });
      cb?.();
    } finally {
      await this.closeWindow(window);
      // Something else may have blocked touches since the window opened.
      blockInput(false);
    }
  }
}
