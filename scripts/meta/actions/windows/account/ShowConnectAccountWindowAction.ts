import type { WindowComponent } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';
import {
  ConnectAccountLayoutComponent,
  type RewardInfo,
} from '../../../windows/account/ConnectAccountLayoutComponent';
import { LocalFooterWindowLayoutComponent } from '../../../windows/common/LocalFooterWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { onePress } from '../onePress';

export interface ShowConnectAccountWindowActionOptions extends BaseWindowActionOptions {
  config: { readonly currentPlatform: string };
  message: TextKey;
  rewardMessage?: TextKey;
  rewardInfo?: RewardInfo | null;
  authType: string;
  /** The sign-in service's name for this kind of account, if it isn't `authType`. */
  authProviderType?: string;
}

/** Asks the player to connect the game to an account, so that it survives the loss of a phone. */
export class ShowConnectAccountWindowAction extends BaseWindowAction<ShowConnectAccountWindowActionOptions> {
  static readonly CALLER_USER_CONNECT = Symbol('ShowConnectAccountWindowAction.CALLER_USER_CONNECT');

  protected override _configureWindow(window: WindowComponent): void {
    const { message, rewardMessage, rewardInfo } = this.options;
    const hasRewards = rewardInfo?.enabled === true;
    const content = window.getLayout('content', ConnectAccountLayoutComponent);
    content?.setContent({ message: (hasRewards && rewardMessage) || message, rewardInfo });
    const footer = window.getLayout('footer', LocalFooterWindowLayoutComponent);
    if (footer) this.prepare(footer, hasRewards);
    window.events.on(
      ConnectAccountLayoutComponent.CONNECT,
      onePress(() => this.connect(window), content?.node),
    );
  }

  /** Shows only the platform's own button, or the first if it has none, with a badge if there is a reward. */
  private prepare(footer: LocalFooterWindowLayoutComponent, hasRewards: boolean): void {
    const keys = footer.getControlsKeys();
    const { currentPlatform } = this.options.config;
    const shown = keys.includes(currentPlatform) ? currentPlatform : keys[0];
    for (const key of keys) footer.toggleControl(key, key === shown);
    if (hasRewards) footer.createAttachments();
  }

  private async connect(window: WindowComponent): Promise<void> {
    const { authType, authProviderType = authType } = this.options;
    const { CALLER_USER_CONNECT } = ShowConnectAccountWindowAction;
    await this.caller?.run(CALLER_USER_CONNECT, { authType, authProviderType });
    await this.closeWindow(window);
  }
}
