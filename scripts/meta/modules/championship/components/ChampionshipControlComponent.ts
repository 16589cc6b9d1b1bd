import { Component, component } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';

/** The methods that buttons call. */
@component('ChampionshipControlComponent')
export class ChampionshipControlComponent extends Component {
  showLeaderboardWindow(): void {
    void runAction(ACTIONS.SHOW_CHAMPIONSHIP_LEADERBOARD_WINDOW);
  }
  showInfoWindow(): void {
    void runAction(ACTIONS.SHOW_CHAMPIONSHIP_INFO_WINDOW);
  }
}
