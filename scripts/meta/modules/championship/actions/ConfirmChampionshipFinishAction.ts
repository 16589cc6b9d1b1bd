import { TimeBudget } from '@quorvane/hostlink';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import { once } from '#scripts/common/waits';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { LAST_GIFT } from '#scripts/user/paidParams';
import type { EventGameResolver } from '../../events/EventGameResolver';
import { ChampionshipEventGame } from '../../events/event-games/championship/ChampionshipEventGame';
import type { ChampionshipModule } from '../ChampionshipModule';

interface Options extends ActionOptions {
  championshipModule: Pick<ChampionshipModule, 'confirmFinish'>;
  /** Finds the event that notes a due prize. If omitted, the prize is only paid. */
  eventGameResolver?: Pick<EventGameResolver<ChampionshipEventGame>, 'getGame'>;
  /** The prize that is paid with the confirmation. */
  reward?: readonly RewardRecord[];
}

/** Seconds that the player waits at most for a prize. */
const TIMEOUT = 10;
/** Without a prize there is nothing to wait for, and an answer that comes later still counts. */
const SHORT_TIMEOUT = 2;

const { PARAM_DUE_REWARD } = ChampionshipEventGame;

/**
 * Tells the service that the player has seen the end, and pays him only then. The service confirms a result
 * once and then forgets it, so the prize is saved first, where the player's other devices find it, too.
 */
export class ConfirmChampionshipFinishAction extends Action<Options> {
  static readonly CALLER_ON_SUCCESS = 'onSuccess';
  /** The service knows of nothing to confirm. If it can't be reached, the action fails instead. */
  static readonly CALLER_ON_ERROR = 'onError';

  override async run(): Promise<void> {
    const { championshipModule, eventGameResolver, reward } = this.options;
    const patience = new TimeBudget(reward?.length ? TIMEOUT : SHORT_TIMEOUT);
    const game = eventGameResolver?.getGame();
    // If an earlier try was confirmed, but its answer got lost, the service refuses this one.
    const wasTried = Boolean(game?.getDueReward());
    if (reward?.length) {
      const dueReward = reward.map(({ type, amount, mergeItemId }) => ({ type, amount, mergeItemId }));
      service('userStorage').setParam(LAST_GIFT, Date.now(), false);
      game?.setParam(PARAM_DUE_REWARD, dueReward);
      await patience.waitFor(service('userStorage').savedEverywhere(), 'the prize');
    }
    const answer = await patience.waitFor(championshipModule.confirmFinish(), 'the end of the championship');
    const isConfirmed = answer || wasTried;
    const { CALLER_ON_SUCCESS, CALLER_ON_ERROR } = ConfirmChampionshipFinishAction;
    const onPaid = once(() => game?.markRewardPaid());
    if (!isConfirmed) game?.setParam(PARAM_DUE_REWARD, undefined);
    await this.caller?.run(isConfirmed ? CALLER_ON_SUCCESS : CALLER_ON_ERROR, { ...this.options, onPaid });
    // Not every action in the slot calls `onPaid`. Without an action, nothing is paid.
    if (isConfirmed && reward?.length && this.caller?.has(CALLER_ON_SUCCESS)) onPaid();
  }
}
