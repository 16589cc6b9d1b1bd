import type { IconComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import type { ChampionshipReward } from '../../modules/events/event-games/championship/ChampionshipReward';
import { RewardWindowLayoutComponent } from '../rewards/RewardWindowLayoutComponent';

/** Shows the prize, and the cup for which the player's trophies will suffice. */
@component('ChampionshipRewardWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Championship/ChampionshipRewardWindowLayoutComponent',
})
export class ChampionshipRewardWindowLayoutComponent extends RewardWindowLayoutComponent {
  _trophyCupPlaceholder: Node | null = null;
  _trophyCupIcon: IconComponent | null = null;

  setChampionshipReward(reward: ChampionshipReward): void {
    this.setReward(reward.getStandardItems());
    const points = reward.getTrophyPoints();
    if (points <= 0) {
      if (this._trophyCupPlaceholder) this._trophyCupPlaceholder.active = true;
      return;
    }
    const owned = service('userStorage').getResource(reward.getTrophyResourceType());
    this._trophyCupIcon?.setIcon(String(owned + points));
  }
}
