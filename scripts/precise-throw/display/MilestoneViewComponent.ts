import {
  component,
  instantiateFrom,
  Node,
  type Prefab,
  type Sprite,
  type SpriteFrame,
  tween,
} from '@quorvane/stage';
import { ViewComponent } from '@quorvane/tesselix/view';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { type Milestone, MilestoneState } from '../engine/Milestone';

/** Distance between the icons of a reward. */
const GAP = 80;

/** Shows the reward for one level, and what is in it. */
@component('MilestoneViewComponent', { menu: 'MergeGame/MilestoneViewComponent' })
export class MilestoneViewComponent extends ViewComponent {
  _available: SpriteFrame | null = null;
  _unavailable: SpriteFrame | null = null;
  /** The last level's reward has pictures of its own. */
  _availableLast: SpriteFrame | null = null;
  _unavailableLast: SpriteFrame | null = null;
  _rewarded: SpriteFrame | null = null;
  _mileStoneSprite!: Sprite;
  _rewardsNode!: Node;
  _rewardPrefab: Prefab | null = null;
  _completeTick!: Node;
  /** Whether the icons of the reward have been added. */
  private _hasIcons = false;

  updateView(milestone: Milestone): void {
    const state = milestone.getState();
    this._mileStoneSprite.spriteFrame = this._frameOf(state);
    if (state === MilestoneState.REWARDED) this._completeTick.scale = 1;
    if (this._hasIcons || state === MilestoneState.REWARDED) return;
    this._hasIcons = true;
    for (const [index, reward] of milestone.getRewards().entries()) {
      const place = new Node('reward');
      this._rewardsNode.addChild(place);
      place.x = GAP * index;
      if (!this._rewardPrefab) continue;
      const icon = instantiateFrom(this._rewardPrefab);
      const view = icon.getComponent(ResourceIconComponent);
      if (view) view._dontShowAmount = reward.amount <= 1;
      view?.setReward(reward);
      place.width = icon.width;
      place.addChild(icon);
    }
  }

  /** Makes the tick pop up when the level is done. */
  completeTick(): Promise<void> {
    return tween(this._completeTick)
      .to(0.3, { scaleX: 1.2, scaleY: 1.2 })
      .to(0.05, { scaleX: 1, scaleY: 1 })
      .start().finished;
  }

  getRewards(): Node {
    return this._rewardsNode;
  }

  private _frameOf(state: symbol): SpriteFrame | null {
    if (state === MilestoneState.REWARDED) return this._rewarded;
    if (state === MilestoneState.AVAILABLE) return this._available;
    if (state === MilestoneState.AVAILABLE_LAST) return this._availableLast;
    return state === MilestoneState.UNAVAILABLE_LAST ? this._unavailableLast : this._unavailable;
  }
}
