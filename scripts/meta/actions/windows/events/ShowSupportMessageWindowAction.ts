import type { WindowComponent } from '@quorvane/playrig';
import type { MergeGameKey } from '#scripts/common/MergeGameKey';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { SupportModule } from '../../../modules/support/SupportModule';
import {
  type SupportItem,
  type SupportMessage,
  SupportMessageViewType,
} from '../../../modules/support/supportMessageServices';
import { RewardWindowLayoutComponent } from '../../../windows/rewards/RewardWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { type RewardTexts, sayInWindow } from './rewardTexts';
import { payFrom, withIcons, withoutTouches } from './takingRewards';

export interface ShowSupportMessageWindowActionOptions extends BaseWindowActionOptions {
  supportModule: Pick<SupportModule, 'notePaid' | 'processMessage'>;
  supportMessage: SupportMessage;
  /** By kind of message. */
  textsConfig: Readonly<Record<string, RewardTexts | undefined>> & { compensation: RewardTexts };
}

/** The team has something for this player. */
export class ShowSupportMessageWindowAction extends BaseWindowAction {
  static readonly CALLER_RECEIVE = Symbol('ShowSupportMessageWindowAction.CALLER_RECEIVE');

  private readonly support: ShowSupportMessageWindowActionOptions;

  constructor(options: ShowSupportMessageWindowActionOptions) {
    super(options);
    this.support = options;
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { supportMessage, textsConfig } = this.support;
    const layout = window.getLayout('content', RewardWindowLayoutComponent);
    const rewards = supportMessage.payload.items.map((item) => this._messageItemToReward(item));
    layout?.setReward(rewards);
    sayInWindow(window, textsConfig[supportMessage.type] ?? textsConfig.compensation, this._resolveMessage());
    window.events.once(RewardWindowLayoutComponent.EVENT_RECEIVE_CLICK, () =>
      this._processAndClose(window, withIcons(rewards, layout?.getRewardNodes() ?? [])),
    );
  }

  protected _messageItemToReward({ type, id, amount, mergeGameKey }: SupportItem): ShownReward {
    if (type !== 'mergeItem') return { type: Number(id), amount };
    return {
      type: resourcesEnum.mergeItem,
      amount,
      mergeItemId: Number(id),
      mergeGameKey: mergeGameKey as MergeGameKey | undefined,
    };
  }

  /** What the team has written for him alone. */
  protected _resolveMessage(): string | undefined {
    const { type, message } = this.support.supportMessage;
    return type === SupportMessageViewType.Reward ? message : undefined;
  }

  protected async _processAndClose(window: WindowComponent, reward: readonly ShownReward[]): Promise<void> {
    const { supportModule, supportMessage } = this.support;
    const options = {
      ...{ reward, rewardSource: 'supportCompensation', scaleFactor: 2.3, speedFactor: 0.8 },
      ...{ rewardNodesToCanvas: true, hideInterface: false, waitAnimation: false },
    };
    const slot = ShowSupportMessageWindowAction.CALLER_RECEIVE;
    await withoutTouches(async () => {
      try {
        await payFrom(window, {
          pay: (mark) => this.caller?.run(slot, { ...options, ...mark }),
          onPaid: () => supportModule.notePaid(supportMessage, false),
          close: () => this.closeWindow(window),
        });
        await supportModule.processMessage(supportMessage);
      } finally {
        await this.closeWindow(window);
      }
    });
  }
}
