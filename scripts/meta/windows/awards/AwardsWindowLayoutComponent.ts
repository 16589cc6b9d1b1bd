import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, NodeEvent, reportError } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { ALL_TASKS, type AwardsContent } from './AwardsContent';

export interface AwardsOptions extends LayoutOptions {
  /** The layout that shows one reward. */
  resource?: LayoutOptions;
  roomPreview?: LayoutOptions;
}

/** What the player has reached, and what that pays. */
@component('AwardsWindowLayoutComponent', { menu: 'Windows/Awards' })
export class AwardsWindowLayoutComponent extends WindowLayoutComponent {
  /** The player goes on, or wants to share a photo of the room. Either pays the reward. */
  static readonly EVENT_GIVE_REWARD = 'giveReward';
  static readonly EVENT_SHARE = 'share';

  _buttonShareRootNode: Node | null = null;
  _newLevelLabel: LocalisedLabel | null = null;
  /** The same text as `_header`, in a layer behind it. */
  _headerBG: LocalisedLabel | null = null;
  _header: LocalisedLabel | null = null;
  _awardResources: Node | null = null;
  _roomRoot: Node | null = null;
  _shareHintLabel: LocalisedLabel | null = null;
  _shareRewardHintNode: Node | null = null;
  _closeButton: Node | null = null;
  protected readonly _rewards: WindowLayoutComponent[] = [];

  override setContent(content: AwardsContent): void {
    const { resource, roomPreview } = this.getOptions() as AwardsOptions;
    showRaw(this._newLevelLabel, content.level || '-');
    if (resource && this._awardResources) {
      for (const reward of content.rewardConfig)
        this._rewards.push(this._instantiateLayout(this._awardResources, resource, { reward }));
    }
    if (roomPreview && this._roomRoot)
      this._instantiateLayout(this._roomRoot, roomPreview, { roomId: content.roomId });
    // Otherwise the prefab's own title is right, such as that for half of a room's tasks.
    if (content.prizeNumber === ALL_TASKS)
      for (const label of [this._header, this._headerBG]) label?.setString('roomComplete');
    this.#offerSharing(content);
    this._closeButton?.once(NodeEvent.TOUCH_END, () => this.window?.emitEventClose().catch(reportError));
  }

  getRewardNodes(): readonly Node[] {
    return this._awardResources?.children ?? [];
  }

  getKeyNode(key: string): Node | null {
    return this._nodes.find((entry) => entry.key === key)?.node ?? null;
  }

  onContinueClick(): void {
    this.tellWindow(AwardsWindowLayoutComponent.EVENT_GIVE_REWARD);
  }
  onShareClick(): void {
    this.tellWindow(AwardsWindowLayoutComponent.EVENT_SHARE);
  }

  #offerSharing({ isAvailable, rewardAmount }: AwardsContent): void {
    if (!this._buttonShareRootNode) return;
    this._buttonShareRootNode.active = isAvailable;
    if (this._shareRewardHintNode) this._shareRewardHintNode.active = rewardAmount > 0;
    this._shareHintLabel?.setString('shareHint', [rewardAmount]);
  }
}
