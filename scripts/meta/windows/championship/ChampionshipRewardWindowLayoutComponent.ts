import type { IconComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import type { ChampionshipReward } from '../../modules/events/event-games/championship/ChampionshipReward';
import { RewardWindowLayoutComponent } from '../rewards/RewardWindowLayoutComponent';

/** Shows the prize, and the cup for which the player's trophies will suffice, or else a gift. */
@component('ChampionshipRewardWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Championship/ChampionshipRewardWindowLayoutComponent',
})
export class ChampionshipRewardWindowLayoutComponent extends RewardWindowLayoutComponent {
  /** Shown when there is no cup. */
  _trophyCupPlaceholder: Node | null = null;
  _trophyCupIcon: IconComponent | null = null;

  setChampionshipReward(reward: ChampionshipReward): void {
    this.setReward(reward.getStandardItems());
    if (!this.#showCup(reward) && this._trophyCupPlaceholder) this._trophyCupPlaceholder.active = true;
  }

  /** Returns false if the player has won no trophy, or has more trophies than there are cups for. */
  #showCup(reward: ChampionshipReward): boolean {
    const points = reward.getTrophyPoints();
    if (points <= 0 || !this._trophyCupIcon) return false;
    const owned = service('userStorage').getResource(reward.getTrophyResourceType());
    this._trophyCupIcon.setIcon(String(owned + points));
    return this._trophyCupIcon.node.active;
  }
}
