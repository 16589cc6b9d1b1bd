import { WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { BaseWindowAction, type BaseWindowActionOptions } from '../../../actions/windows/BaseWindowAction';
import { ChampionshipFinishWindowLayoutComponent } from '../../../windows/championship/ChampionshipFinishWindowLayoutComponent';
import { ChampionshipLeaderboardWindowLayoutComponent } from '../../../windows/championship/ChampionshipLeaderboardWindowLayoutComponent';
import { ChampionshipRewardWindowLayoutComponent } from '../../../windows/championship/ChampionshipRewardWindowLayoutComponent';
import type { EventGameResolver } from '../../events/EventGameResolver';
import type { ChampionshipEventGame } from '../../events/event-games/championship/ChampionshipEventGame';

type Resolver = Pick<EventGameResolver<ChampionshipEventGame>, 'getGame'>;

function find(resolver: Resolver): ChampionshipEventGame {
  const game = resolver.getGame();
  if (!game) throw new Error('There is no championship');
  return game;
}

/** Tells the player that the championship is over. */
export class ShowChampionshipFinishWindowAction extends BaseWindowAction {
  private readonly eventGame: ChampionshipEventGame;

  constructor(options: BaseWindowActionOptions & { eventGameResolver: Resolver }) {
    super(options);
    this.eventGame = find(options.eventGameResolver);
  }

  protected override _configureWindow(window: WindowComponent): void {
    super._configureWindow(window);
    const outcome = this.eventGame.isCurrentUserHaveFinalReward() ? 'Reward' : 'Default';
    window
      .getLayout('content', ChampionshipFinishWindowLayoutComponent)
      ?.setMessage(service('languageHelper').get(`championshipFinish${outcome}Text`));
  }
}

/** Shows the standings, which are fetched anew each time. */
export class ShowChampionshipLeaderboardWindowAction extends BaseWindowAction {
  static readonly CALLER_EVENT_INFO = ChampionshipLeaderboardWindowLayoutComponent.EVENT_INFO;

  private readonly eventGame: ChampionshipEventGame;

  constructor(options: BaseWindowActionOptions & { championshipGameResolver: Resolver }) {
    super(options);
    this.eventGame = find(options.championshipGameResolver);
  }

  protected override _configureWindow(window: WindowComponent): void {
    super._configureWindow(window);
    const layout = window.getLayout('content', ChampionshipLeaderboardWindowLayoutComponent);
    const { events } = window;
    events.once(WindowComponent.EVENT_SHOWN, () => layout?.onShown());
    const { CALLER_EVENT_INFO } = ShowChampionshipLeaderboardWindowAction;
    // Room checks that have begun since this window was made don't block the next one.
    events.on(CALLER_EVENT_INFO, () => this.caller?.run(CALLER_EVENT_INFO, opensDuring.roomUpdate));
    this.show(layout, []);
    this.load(layout).catch(reportError);
  }

  private async load(layout: ChampionshipLeaderboardWindowLayoutComponent | null): Promise<void> {
    await this.eventGame.untilFetched();
    if (!layout?.isValid) return;
    await this.eventGame.syncChampionship(true);
    this.show(layout, this.eventGame.getLeaderboard());
  }

  private show(
    layout: ChampionshipLeaderboardWindowLayoutComponent | null,
    items: ReturnType<ChampionshipEventGame['getLeaderboard']>,
  ): void {
    if (!layout?.isValid) return;
    layout.setContent({ endDate: this.eventGame.endDate, loading: items.length === 0, items });
  }
}

/** Shows what the player has won, and pays it when he takes it. */
export class ShowChampionshipRewardWindowAction extends BaseWindowAction {
  static readonly CALLER_RECEIVE = 'receive';

  private readonly eventGame: ChampionshipEventGame;

  constructor(options: BaseWindowActionOptions & { eventGameResolver: Resolver }) {
    super(options);
    this.eventGame = find(options.eventGameResolver);
  }

  protected override _configureWindow(window: WindowComponent): void {
    super._configureWindow(window);
    const reward = this.eventGame.getCurrentUserFinalResult()?.reward;
    if (!reward) throw new Error('Final reward is required to show championship reward window');
    const layout = window.getLayout('content', ChampionshipRewardWindowLayoutComponent);
    layout?.setChampionshipReward(reward);
    const { EVENT_RECEIVE_CLICK } = ChampionshipRewardWindowLayoutComponent;
    const receive = async (): Promise<void> => {
      try {
        await this.caller?.run(ShowChampionshipRewardWindowAction.CALLER_RECEIVE, {
          reward: reward.toAnimatedReward(layout?.getRewardNodes() ?? []),
          rewardSource: 'championshipReward',
          scaleFactor: 2.3,
          speedFactor: 0.8,
        });
      } catch (error) {
        // The service can't be reached. The prize stays due, and the player plays on.
        reportError(error);
        this.eventGame.putOffFinish();
        await this.closeWindow(window);
        await this._actionManager.run(ACTIONS.SHOW_CONNECTION_ERROR_WINDOW, {
          ...opensDuring.roomUpdate,
          // By default, closing this window restarts the game.
          disableDefaultCallback: true,
        });
        return;
      }
      await this.closeWindow(window);
    };
    window.events.once(EVENT_RECEIVE_CLICK, receive);
  }
}
