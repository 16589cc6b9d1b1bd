import type { IconComponent } from '@quorvane/playrig';
import { type Button, Component, component, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';
import { DEFAULT_NAME } from '../../modules/championship/adapters/AppChampionshipAdapter';
import type { ChampionshipReward } from '../../modules/events/event-games/championship/ChampionshipReward';

/** Fields that are left out keep their values. */
export interface ChampionshipListItemContent {
  /** Whether this is the player's own row. */
  isActive?: boolean;
  place?: number;
  name?: string;
  score?: number;
  reward?: ChampionshipReward | null;
}

/** The row of one participant. */
@component('ChampionshipListItemComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Championship/ChampionshipListItemComponent',
})
export class ChampionshipListItemComponent extends Component {
  _backgroundIconComponent: IconComponent | null = null;
  _topPlaceIconComponent: IconComponent | null = null;
  _defaultPlaceLabel: LocalisedLabel | null = null;
  _topRewardIconComponent: IconComponent | null = null;
  _defaultRewardNode: Node | null = null;
  _nameLabel: LocalisedLabel | null = null;
  _scoreLabel: LocalisedLabel | null = null;
  _rewardsBubble: Button | null = null;
  _rewardsSetNode: Node | null = null;

  setContent({ isActive, place, name, score, reward }: ChampionshipListItemContent): void {
    if (isActive !== undefined) this._backgroundIconComponent?.setIcon(isActive ? 'active' : 'default');
    if (place !== undefined) this.#showPlace(String(place), reward === null);
    if (name === DEFAULT_NAME) this._nameLabel?.setString('namelessPlayer');
    else if (name !== undefined) showRaw(this._nameLabel, name);
    if (score !== undefined) showRaw(this._scoreLabel, score);
    if (reward !== undefined) this.#showReward(reward);
  }

  /** The first places have pictures. For all others, `setIcon` hides the icon. */
  #showPlace(place: string, earnsNothing: boolean): void {
    const [top, label] = [this._topPlaceIconComponent, this._defaultPlaceLabel];
    top?.setIcon(place);
    if (label) {
      label.node.active = !top?.node.active;
      if (label.node.active) showRaw(label, place);
    }
    const [topPrize, otherPrize] = [this._topRewardIconComponent, this._defaultRewardNode];
    topPrize?.setIcon(place);
    if (otherPrize) otherPrize.active = !topPrize?.node.active && !earnsNothing;
    if (topPrize && earnsNothing) topPrize.node.active = false;
  }

  #showReward(reward: ChampionshipReward | null): void {
    const [bubble, set] = [this._rewardsBubble, this._rewardsSetNode];
    if (bubble) bubble.node.active = reward !== null;
    if (set) set.active = reward !== null;
    if (!reward) return;
    // The prizes are only shown here, not taken.
    if (bubble) bubble.interactable = false;
    set?.getComponent(RewardsSetComponent)?.setReward(reward.getAllItems());
  }
}
