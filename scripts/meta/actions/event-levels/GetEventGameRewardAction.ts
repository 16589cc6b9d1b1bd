import { Action, type ActionManager, type ActionOptions } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { ActionEvents } from '#scripts/common/ActionEvents';
import { blockInput } from '#scripts/common/ask';
import { GameEvents } from '#scripts/common/GameEvents';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { Interstitial } from '#scripts/configs/constants/AdPlacements';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { PanelEvents } from '#scripts/merge-game/panels/PanelEvents';
import {
  type EventLevelTable,
  getPaidLevels,
  type LevelledEvent,
  oncePerEvent,
  setPaid,
} from '../../modules/events/EventLevel';
import type { GivenReward } from '../rewards/AddRewardToStorageAction';
import { payAndMark } from '../rewards/payAndMark';

export interface GetEventGameRewardActionOptions extends ActionOptions {
  eventGame?: LevelledEvent | null;
  levelsConfig?: EventLevelTable | null;
  actionManager: Pick<ActionManager, 'run'>;
  userStorage: Pick<UserStorage, 'getResource'>;
  /** The rewards to pay; copies of their icons fly. */
  rewards: readonly GivenReward[];
}

/**
 * Pays `rewards` for the first completed level that is unpaid. The table only says which levels pay.
 * Not used yet.
 */
export class GetEventGameRewardAction extends Action<GetEventGameRewardActionOptions> {
  /** Returns false if the event isn't running, has no table of levels, or is being paid already. */
  override async run(): Promise<boolean> {
    const { eventGame, levelsConfig } = this.options;
    if (!eventGame?.isActive || !levelsConfig) return false;
    return oncePerEvent(eventGame, async () => {
      const level = this.findDueLevel(eventGame, levelsConfig);
      if (level !== null) await this.pay(eventGame, level);
      // A payment saves the event's record. Without one, it is saved here, as it may have changed.
      else eventGame.syncData();
    });
  }

  /** A level is completed when the next one is reached. */
  private findDueLevel(eventGame: LevelledEvent, levelsConfig: EventLevelTable): number | null {
    const paid = getPaidLevels(eventGame);
    const reached = this.options.userStorage.getResource(eventGame.config.levelResourceType);
    for (let level = 1; level < reached; level++) {
      if (!paid[level] && levelsConfig[level]?.reward) return level;
    }
    return null;
  }

  private async pay(eventGame: LevelledEvent, level: number): Promise<void> {
    const { actionManager, rewards } = this.options;
    const { eventName } = eventGame;
    const placement = { main: Interstitial.EventGameReward };
    actionManager.run(ACTIONS.SHOW_INTERSTITIAL_AD, { placement }).catch(reportError);
    globalEvents.emit(PanelEvents.HIDE_ITEM_INFO);
    blockInput(true);
    const rewardOptions = {
      reward: rewards,
      rewardSource: eventName,
      duplicateAnimatedNodes: true,
      speedFactor: 0.8,
      scaleFactor: 2,
    };
    try {
      await payAndMark(actionManager, rewardOptions, (isPaid) => setPaid(eventGame, level, isPaid));
      globalEvents.emit(ActionEvents.EVENT_LEVEL_PAID, { eventName });
      globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
    } finally {
      blockInput(false);
    }
  }
}
