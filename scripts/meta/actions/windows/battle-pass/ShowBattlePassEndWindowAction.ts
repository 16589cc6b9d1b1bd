import type { WindowComponent } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { EventGameManager } from '../../../modules/events/EventGameManager';
import type { BattlePassEventGame } from '../../../modules/events/event-games/BattlePassEventGame';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { findPass } from './ShowBattlePassWindowAction';

/** Says that a pass is over. */
export class ShowBattlePassEndWindowAction<
  Options extends BaseWindowActionOptions = BaseWindowActionOptions,
> extends BaseWindowAction<Options> {
  /** For future windows: this one pays nothing, and the derived class has a slot of its own. */
  static readonly ADD_REWARD_TO_STORAGE: symbol = Symbol(
    'ShowBattlePassEndWindowAction.ADD_REWARD_TO_STORAGE',
  );

  protected override _configureWindow(_window: WindowComponent): void {
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'jump');
  }
}

export interface ShowBattlePassEndRewardsWindowActionOptions extends BaseWindowActionOptions {
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  battlePassEventGameName: string;
  /** Opens instead when there is nothing left to give. */
  emptyWindow?: string;
}

/** Gives the player what he has earned with a pass and not taken, and shows it. */
export class ShowBattlePassEndRewardsWindowAction extends ShowBattlePassEndWindowAction<ShowBattlePassEndRewardsWindowActionOptions> {
  static override readonly ADD_REWARD_TO_STORAGE = Symbol(
    'ShowBattlePassEndRewardsWindowAction.ADD_REWARD_TO_STORAGE',
  );

  override async run(): Promise<unknown> {
    const { emptyWindow } = this.options;
    if (emptyWindow && this._event.getPossibleRewards().length === 0) this._window.key = emptyWindow;
    return super.run();
  }

  protected get _event(): BattlePassEventGame {
    return findPass({ ...this.options, eventGameName: this.options.battlePassEventGameName });
  }

  protected override _configureWindow(window: WindowComponent): void {
    super._configureWindow(window);
    let rewards: readonly RewardRecord[] = [];
    // Saves the rewards and their marks together. The work begins at once, so `rewards` is known below.
    const paying = service('userStorage').inOneSave(async () => {
      rewards = this._event.getPossibleRewards({ consume: true });
      await Promise.all(rewards.map((reward) => this.pay(reward)));
    });
    paying.catch(reportError);
    if (rewards.length > 0) window.getLayout('content')?.setContent({ rewards });
  }

  private async pay(reward: RewardRecord): Promise<void> {
    await this.caller?.run(ShowBattlePassEndRewardsWindowAction.ADD_REWARD_TO_STORAGE, {
      reward,
      rewardSource: this._event.eventName,
    });
  }
}
