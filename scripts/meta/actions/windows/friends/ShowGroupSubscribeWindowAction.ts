import type { WindowComponent } from '@quorvane/playrig';
import type { GroupSubscribeModule } from '../../../modules/social/GroupSubscribeModule';
import { GroupSubscribeWindowLayoutComponent } from '../../../windows/friends/GroupSubscribeWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { onePress } from '../onePress';

export interface ShowGroupSubscribeWindowActionOptions extends BaseWindowActionOptions {
  groupSubscribeModule: Pick<
    GroupSubscribeModule,
    'getNetwork' | 'getNetworkLocale' | 'getReward' | 'giveReward'
  >;
}

/** Asks the player to join the game's group on a social network, and rewards him for it once. */
export class ShowGroupSubscribeWindowAction extends BaseWindowAction {
  static readonly CALLER_OPEN_LINK = Symbol('ShowGroupSubscribeWindowAction.CALLER_OPEN_LINK');
  static readonly CALLER_GIVE_REWARD = Symbol('ShowGroupSubscribeWindowAction.CALLER_GIVE_REWARD');

  private readonly group: ShowGroupSubscribeWindowActionOptions['groupSubscribeModule'];

  constructor(options: ShowGroupSubscribeWindowActionOptions) {
    super(options);
    this.group = options.groupSubscribeModule;
  }

  protected override _configureWindow(window: WindowComponent): void {
    const content = window.getLayout('content', GroupSubscribeWindowLayoutComponent);
    if (!content) return;
    content.setContent({ network: this.group.getNetwork(), reward: this.group.getReward() });
    window.events.on(
      'subscribe',
      onePress(() => this.subscribe(window, content), content.node),
    );
  }

  private async subscribe(
    window: WindowComponent,
    content: GroupSubscribeWindowLayoutComponent,
  ): Promise<void> {
    const { CALLER_OPEN_LINK, CALLER_GIVE_REWARD } = ShowGroupSubscribeWindowAction;
    const localizedLinkKey = this.group.getNetworkLocale();
    await this.caller?.run(CALLER_OPEN_LINK, { localizedLinkKey, windowKey: this._window.key });
    this.group.giveReward();
    const animatedNode = content.getRewardNodes();
    try {
      await this.caller?.run(CALLER_GIVE_REWARD, {
        reward: [{ ...this.group.getReward(), animatedNode, isPrioritized: true }],
        onlyAnimation: true,
        rewardNodesToCanvas: true,
        hideInterface: false,
        waitAnimation: false,
      });
    } finally {
      // Even if the animation fails: the player has been paid already.
      await this.closeWindow(window);
    }
  }
}
