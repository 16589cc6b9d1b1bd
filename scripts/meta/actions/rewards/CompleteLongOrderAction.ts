import { Action, type ActionManager, type ActionOptions } from '@quorvane/playrig';
import { blockInput } from '#scripts/common/ask';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { EventGame } from '../../modules/events/EventGame';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import type { GivenReward } from './AddRewardToStorageAction';
import { payAndMark } from './payAndMark';

export interface CompleteLongOrderActionOptions extends ActionOptions {
  actionManager: Pick<ActionManager, 'run'>;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  eventGameName: string;
  reward: readonly GivenReward[];
}

const PAID = 'isRewardsReceived';

/** Pays for a long order, an event that is one big order, but only once. Then leads back to the room. */
export class CompleteLongOrderAction extends Action<CompleteLongOrderActionOptions> {
  private readonly eventGame: EventGame | null;

  constructor(options: CompleteLongOrderActionOptions) {
    super(options);
    this.eventGame = options.eventGameManager.getEventByName(options.eventGameName) ?? null;
  }

  override async run(): Promise<void> {
    const { eventGame } = this;
    blockInput(true);
    try {
      if (eventGame && !eventGame.getParam(PAID)) await this.pay(eventGame);
    } finally {
      blockInput(false);
    }
    await this.options.actionManager.run(ACTIONS.BACK_TO_LAST_ROOM);
  }

  private async pay(eventGame: EventGame): Promise<void> {
    const { actionManager, reward } = this.options;
    const rewards = {
      reward,
      rewardSource: 'longOrder',
      duplicateAnimatedNodes: false,
      speedFactor: 0.8,
      scaleFactor: 1,
    };
    await payAndMark(actionManager, rewards, (isPaid) => eventGame.setParam(PAID, isPaid));
  }
}
