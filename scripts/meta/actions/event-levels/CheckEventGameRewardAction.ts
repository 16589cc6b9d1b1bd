import { Action, type ActionManager, type ActionOptions, WindowComponent } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { ActionEvents } from '#scripts/common/ActionEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { untilPaid, untilWindow, withInputEnabled } from '#scripts/common/waits';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import {
  type EventLevelTable,
  getDueLevels,
  getPaidLevels,
  type LevelledEvent,
  oncePerEvent,
  setPaid,
} from '../../modules/events/EventLevel';

export interface CheckEventGameRewardActionOptions extends ActionOptions {
  eventGame?: LevelledEvent | null;
  levelsConfig?: EventLevelTable | null;
  actionManager: Pick<ActionManager, 'run'>;
  userStorage: Pick<UserStorage, 'getResource'>;
  rewardManager: Pick<RewardManager, 'get'>;
}

/** Lets the player collect the rewards of event levels. Entry `k` of the table is paid at level `k + 1`. */
export class CheckEventGameRewardAction extends Action<CheckEventGameRewardActionOptions> {
  /** Returns false if the event isn't running, has no table of levels, or is being paid already. */
  override async run(): Promise<boolean> {
    const { eventGame, levelsConfig, userStorage } = this.options;
    if (!eventGame?.isActive || !levelsConfig) return false;
    // The update that comes before this check may have left changes unsaved.
    eventGame.syncData();
    const reached = userStorage.getResource(eventGame.config.levelResourceType);
    return oncePerEvent(eventGame, async () => {
      for (const level of getDueLevels(eventGame, levelsConfig, reached)) {
        // After one refusal the rest would be refused too; the next check tries again.
        if (!(await this.pay(eventGame, levelsConfig, level, reached))) return;
      }
    });
  }

  private async pay(
    eventGame: LevelledEvent,
    levelsConfig: EventLevelTable,
    rewardLevel: number,
    reached: number,
  ): Promise<boolean> {
    const { actionManager, rewardManager } = this.options;
    const { eventName, config } = eventGame;
    const reward = rewardManager.get({ type: Rewards.Raw, reward: levelsConfig[rewardLevel - 1]!.reward });
    const options = { eventGame, rewardLevel, reward, ...opensDuring.checks };
    return withInputEnabled(async () => {
      await untilPaid(
        (callbackOptions) =>
          actionManager.run(config.showNewLevelWindowAction, { ...options, ...callbackOptions }),
        () => setPaid(eventGame, rewardLevel, true),
        () => globalEvents.emit(ActionEvents.EVENT_LEVEL_PAID, { eventName }),
      );
      const isPaid = getPaidLevels(eventGame)[rewardLevel] === true;
      // The event's window shows the next level. It doesn't open once the event is won, nor for events that
      // can't be won by reaching a level.
      if (isPaid && reached < (config.requiredEventLevelToComplete ?? 0)) await this.showEvent(config);
      return isPaid;
    });
  }

  private showEvent({ showEventWindowAction }: LevelledEvent['config']): Promise<void> {
    return untilWindow(WindowComponent.EVENT_HIDDEN, (callbackOptions) =>
      this.options.actionManager.run(showEventWindowAction, {
        ...opensDuring.roomUpdate,
        eventOptions: { isLevelUp: true },
        ...callbackOptions,
      }),
    );
  }
}
