import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import type { LevelledEvent } from '../../modules/events/EventLevel';
import { getSkipPrice } from './skipPrice';

export interface BuyEventLevelActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'takeResource' | 'giveResource'>;
  eventGameManager: Pick<EventGameManager, 'getEventByName' | 'check'>;
  eventGameName: string;
  levelsCount?: number;
  /** For statistics. */
  source?: string;
  priceGoesDownOverTime?: boolean;
}

/** Sells levels of an event. */
export class BuyEventLevelAction extends Action<BuyEventLevelActionOptions> {
  static readonly CALLER_NO_RUBY = Symbol('BuyEventLevelAction.CALLER_NO_RUBY');

  private readonly eventGame: LevelledEvent | null;

  constructor(options: BuyEventLevelActionOptions) {
    super(options);
    this.eventGame = options.eventGameManager.getEventByName(options.eventGameName);
  }

  override async run(): Promise<void> {
    const { userStorage, eventGameManager, levelsCount = 1 } = this.options;
    const { source = 'buyEventAnnouncementSkip' } = this.options;
    if (!this.eventGame?.config.levelSkipPrice) return;
    const { levelSkipPrice, levelSkipResource, levelResourceType } = this.eventGame.config;
    const price = this.options.priceGoesDownOverTime
      ? getSkipPrice(this.eventGame, levelsCount)
      : levelSkipPrice * levelsCount;
    if (!userStorage.takeResource(levelSkipResource, price, { source })) {
      const shortfall = { resource: levelSkipResource, price };
      this.caller?.run(BuyEventLevelAction.CALLER_NO_RUBY, shortfall).catch(reportError);
      return;
    }
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'purchase');
    userStorage.giveResource(levelResourceType, levelsCount);
    try {
      await eventGameManager.check();
    } finally {
      // A check may end with the input blocked: usually a scene runs it and unblocks the input itself.
      blockInput(false);
    }
  }
}
