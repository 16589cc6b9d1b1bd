import { WindowComponent } from '@quorvane/playrig';
import { globalEvents, type Node, reportError } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import {
  BaseWindowAction,
  type BaseWindowActionOptions,
} from '#scripts/meta/actions/windows/BaseWindowAction';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { payPassedLevels } from './payPassedLevels';

interface Options extends BaseWindowActionOptions {
  event: PreciseThrowEventGame | null;
}

/**
 * Pays the rewards of passed levels that weren't paid yet. They are credited when the window opens; the icons
 * that fly when it closes are only for show.
 */
export class ShowPreciseThrowEndRewardsWindowAction extends BaseWindowAction {
  static readonly ADD_REWARD_TO_STORAGE = Symbol(
    'ShowPreciseThrowEndRewardsWindowAction.ADD_REWARD_TO_STORAGE',
  );
  static readonly REWARD_TO_STORAGE_ANIMATION = Symbol(
    'ShowPreciseThrowEndRewardsWindowAction.REWARD_TO_STORAGE_ANIMATION',
  );

  private readonly _event: PreciseThrowEventGame | null;

  constructor(options: Options) {
    super(options);
    this._event = options.event;
  }

  protected override _configureWindow(window: WindowComponent): void {
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'jump');
    const rewards = this._event?.getPossibleRewards() ?? [];
    const slot = ShowPreciseThrowEndRewardsWindowAction.ADD_REWARD_TO_STORAGE;
    payPassedLevels(this._event, (payment) => this.caller?.run(slot, payment)).catch(reportError);
    const layout = window.getLayout('content', RewardsWindowLayoutComponent);
    layout?.setContent({ rewards });
    window.events.once(WindowComponent.EVENT_CLOSE, () => {
      const icons = [layout?.getRewardsNode() ?? []].flat().flatMap((node: Node) => node.children);
      this._fly(rewards, icons).catch(reportError);
    });
  }

  private async _fly(rewards: readonly RewardRecord[], icons: readonly Node[]): Promise<void> {
    if (rewards.length === 0) return;
    const reward = rewards.map((record, index) => ({ ...record, animatedNode: icons[index] }));
    await this.caller?.run(ShowPreciseThrowEndRewardsWindowAction.REWARD_TO_STORAGE_ANIMATION, {
      reward,
      onlyAnimation: true,
      rewardNodesToCanvas: true,
      hideInterface: false,
      speedFactor: 0.5,
    });
  }
}
