import type { WindowComponent } from '@quorvane/playrig';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { SupportModule } from '../../../modules/support/SupportModule';
import {
  type SupportItem,
  type SupportMessage,
  SupportMessageViewType,
} from '../../../modules/support/supportMessageServices';
import { RewardWindowLayoutComponent } from '../../../windows/rewards/RewardWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { type RewardTexts, setWindowTexts } from '../events/rewardTexts';
import { payRewards, withIcons } from '../events/takingRewards';
import { onePress } from '../onePress';

const { Compensation, Reward } = SupportMessageViewType;

export interface ShowSupportMessageWindowActionOptions extends BaseWindowActionOptions {
  languageHelper: Pick<LanguageHelper, 'get'>;
  supportModule: Pick<SupportModule, 'notePaid' | 'processMessage'>;
  supportMessage: SupportMessage;
  /** By kind of message. */
  textsConfig: Readonly<{ [Compensation]: RewardTexts } & Record<string, RewardTexts>>;
}

/** Shows a message from the support team, with a present. */
export class ShowSupportMessageWindowAction extends BaseWindowAction<ShowSupportMessageWindowActionOptions> {
  static readonly CALLER_RECEIVE = Symbol('ShowSupportMessageWindowAction.CALLER_RECEIVE');

  protected override _configureWindow(window: WindowComponent): void {
    const { languageHelper, supportMessage, textsConfig } = this.options;
    const { type, message, payload } = supportMessage;
    const content = window.getLayout('content', RewardWindowLayoutComponent);
    if (!content) return;
    const rewards = payload.items.map(rewardFrom);
    content.setReward(rewards);
    setWindowTexts(window, textsConfig[type] ?? textsConfig[Compensation], languageHelper);
    if (type === Reward && message) content.setMessage(message);
    window.events.on(
      RewardWindowLayoutComponent.EVENT_RECEIVE_CLICK,
      onePress(() => this.receive(window, content, rewards)),
    );
  }

  /** Closes the window in any case. What wasn't paid is offered again. */
  private async receive(
    window: WindowComponent,
    content: RewardWindowLayoutComponent,
    rewards: readonly ShownReward[],
  ): Promise<void> {
    const { supportModule, supportMessage } = this.options;
    try {
      await payRewards(this.caller, ShowSupportMessageWindowAction.CALLER_RECEIVE, {
        reward: withIcons(rewards, content.getRewardNodes()),
        rewardSource: 'supportCompensation',
        scaleFactor: 2.3,
        speedFactor: 0.8,
        rewardNodesToCanvas: true,
        hideInterface: false,
        waitAnimation: false,
        // `false`, as the mark is saved together with the payment.
        onPaid: () => supportModule.notePaid(supportMessage, false),
      });
      supportModule.processMessage(supportMessage);
    } finally {
      await this.closeWindow(window);
    }
  }
}

/** Turns an item of the message into a reward. Its id may be a string. */
function rewardFrom({ type, id, amount, mergeGameKey }: SupportItem): ShownReward {
  const isItem = type === 'mergeItem';
  const reward = isItem
    ? { type: resourcesEnum.mergeItem, mergeItemId: Number(id), mergeGameKey }
    : { type: Number(id) };
  return { ...reward, amount } as ShownReward;
}
