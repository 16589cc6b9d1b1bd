import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Layout, type Node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { windowEvents } from '#scripts/configs/windows/windowEvents';
import type { RewardLayoutOptions } from '../rewards/RewardLayoutOptions';

export interface RewardInfo {
  enabled?: boolean;
  rewards: readonly RewardRecord[];
}

interface ConnectAccountContent {
  message: TextKey;
  rewardInfo?: RewardInfo | null;
}

/** Why the player should connect an account, and what he gets for it. */
@component('ConnectAccountLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/ConnectAccountLayoutComponent',
})
export class ConnectAccountLayoutComponent extends WindowLayoutComponent {
  /** Emitted by the sign-in buttons in the window's footer. */
  static readonly CONNECT = windowEvents.connectAccount;

  _messageLabel: LocalisedLabel | null = null;
  /** Its parent is hidden when there is no reward. */
  _rewardsLayout: Layout | null = null;
  /** Shown instead of rewards. */
  _picture: Node | null = null;

  override setContent({ message, rewardInfo }: ConnectAccountContent): void {
    this._messageLabel?.setString(message);
    const hasRewards = rewardInfo?.enabled === true;
    if (this._picture) this._picture.active = !hasRewards;
    const row = this._rewardsLayout?.node;
    if (!row) return;
    this._clearRoot(row);
    if (row.parent) row.parent.active = hasRewards;
    const { resource } = this.getOptions() as RewardLayoutOptions;
    if (!hasRewards || !resource) return;
    for (const reward of rewardInfo.rewards) this._instantiateLayout(row, resource, { reward });
  }
}
