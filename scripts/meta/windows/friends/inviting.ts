import type { EventKey } from '@quorvane/corebits';
import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';

export interface InvitationContent {
  /** Given for each friend who comes; null for no reward. If it is missing, the layout stays as it is. */
  reward?: readonly RewardRecord[] | null;
}

const menu = (name: string) => ({ menu: `Ruzid/Common/Windows/Layouts/Friends/${name}` });

/** Invites friends, and shows what the player gets for them. */
abstract class InvitationLayout extends WindowLayoutComponent {
  /** Hidden when there is no reward; `_rewardsSetNode` in it holds the icons. */
  _rewardsNode: Node | null = null;
  _rewardsSetNode: Node | null = null;
  _inviteButton: ExtendedButtonControlComponent | null = null;
  protected abstract readonly _event: EventKey;

  override initialize(options = {}): void {
    super.initialize(options);
    this._inviteButton?.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () =>
      this.window?.events.emit(this._event),
    );
  }

  override setContent({ reward }: InvitationContent): void {
    if (reward === undefined) return;
    if (this._rewardsNode) this._rewardsNode.active = reward !== null;
    if (reward) this._rewardsSetNode?.getComponent(RewardsSetComponent)?.setReward(reward);
  }
}

/** For a player whose friends don't play yet. */
@component('FriendsListInvitePlaceholderComponent', menu('FriendsListInvitePlaceholderComponent'))
export class FriendsListInvitePlaceholderComponent extends InvitationLayout {
  static readonly EVENT_INVITE_CLICK = Symbol('FriendsListInvitePlaceholderComponent.EVENT_INVITE_CLICK');

  protected readonly _event = FriendsListInvitePlaceholderComponent.EVENT_INVITE_CLICK;
}

/** Below the list of friends. */
@component('FriendsTabFooterComponent', menu('FriendsTabFooterComponent'))
export class FriendsTabFooterComponent extends InvitationLayout {
  static readonly EVENT_INVITE_CLICK = Symbol('FriendsTabFooterComponent.EVENT_INVITE_CLICK');

  _subLabel: LocalisedLabel | null = null;
  protected readonly _event = FriendsTabFooterComponent.EVENT_INVITE_CLICK;

  override setContent(content: InvitationContent): void {
    super.setContent(content);
    if (content.reward === undefined) return;
    this._subLabel?.setString(
      content.reward ? 'inviteFriendsSubLabelRewarded' : 'inviteFriendsSubLabelNotRewarded',
    );
  }
}
