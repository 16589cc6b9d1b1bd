import type { IconComponent } from '@quorvane/playrig';
import { type Button, Component, component, type Node, tween } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import type { CountdownTimerComponent } from '../../../components/CountdownTimerComponent';
import { RewardsSetComponent } from '../../../components/RewardsSetComponent';
import {
  ChampionshipEventGame,
  type PlayerResult,
} from '../../events/event-games/championship/ChampionshipEventGame';

/** Seconds for which a new place grows, and then shrinks again. */
const HOP = 0.2;

/** Shows the player's place, score and prize in the championship. A prefab may leave out any part. */
@component('ChampionshipInfoComponent', { menu: 'Ruzid/Common/Interface/ChampionshipInfoComponent' })
export class ChampionshipInfoComponent extends Component {
  _timer: CountdownTimerComponent | null = null;
  /** A cup for each of the first places. */
  _topRewardIconComponent: IconComponent | null = null;
  /** Shown instead for all other places with a prize. */
  _defaultRewardNode: Node | null = null;
  /** Shown instead while the player has no prize. */
  _noRewardNode: Node | null = null;
  _scoreLabel: LocalisedLabel | null = null;
  _placeLabel: LocalisedLabel | null = null;
  _spinner: Node | null = null;
  _rewardsBubble: Button | null = null;
  _rewardsSetNode: Node | null = null;
  #eventGame: ChampionshipEventGame | null = null;
  #shownPlace = '';

  override onLoad(): void {
    const game = service('EventGameManager').getEventByName<ChampionshipEventGame>(EventNames.CHAMPIONSHIP);
    if (!game?.isChampionshipEnabled()) return;
    this.#eventGame = game;
    game.on(ChampionshipEventGame.EVENT_INFO_UPDATED, this.#refresh, this);
    this.#refresh();
  }

  override onDestroy(): void {
    this.#eventGame?.remove(ChampionshipEventGame.EVENT_INFO_UPDATED, null, this);
  }

  #refresh(): void {
    const game = this.#eventGame;
    if (!game) return;
    this._timer?.setTargetDate(game.endDate);
    const result = game.getCurrentUserInfoResult();
    this.#showPrize(result);
    this.#showPlace(result.place);
    this.#showRewards(result);
    showRaw(this._scoreLabel, result.score);
    if (this._spinner) this._spinner.active = result.place === null;
  }

  #showPrize({ place, reward }: PlayerResult): void {
    const [top, other] = [this._topRewardIconComponent, this._defaultRewardNode];
    if (!top || !other) return;
    const isWinning = place !== null && reward !== null;
    if (this._noRewardNode) this._noRewardNode.active = !isWinning;
    // Hides the icon's node if there is no cup for this place.
    if (isWinning) top.setIcon(String(place));
    else top.node.active = false;
    other.active = isWinning && !top.node.active;
  }

  #showPlace(place: number | null): void {
    const label = this._placeLabel;
    if (!label) return;
    label.node.active = place !== null;
    const text =
      place === null
        ? ''
        : String(service('languageHelper').get('placeNumber')).replace('{0}', String(place));
    const before = this.#shownPlace;
    this.#shownPlace = text;
    if (text === before) return;
    if (!text || !before) {
      showRaw(label, text);
      return;
    }
    tween(label.node)
      .to(HOP, { scale: 1.3 })
      .call(() => showRaw(label, this.#shownPlace))
      .to(HOP, { scale: 1 })
      .start();
  }

  #showRewards({ reward }: PlayerResult): void {
    const [bubble, set] = [this._rewardsBubble, this._rewardsSetNode];
    if (!bubble || !set) return;
    bubble.node.active = reward !== null;
    set.active = reward !== null;
    if (!reward) return;
    // The prizes are only shown here, not taken.
    bubble.interactable = false;
    set.getComponent(RewardsSetComponent)?.setReward(reward.getAllItems());
  }
}
