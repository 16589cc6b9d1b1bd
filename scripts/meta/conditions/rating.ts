// Whether the player is asked how he likes the game.

import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { ConditionWithOptions } from './MetaCondition';

type Params = Pick<UserStorage, 'getParam'>;

/** The player liked the game and was asked to rate it in the store, too. The store doesn't tell if he did. */
export class AppRatedCondition extends ConditionWithOptions<{ userStorage: Params }> {
  override check(): boolean {
    return Boolean(this.options.userStorage.getParam('isAppRated'));
  }
}

/** The player was never asked how he likes the game, or is now in a room with a higher id than then. */
export class LastRoomRatingWindowShownCondition extends ConditionWithOptions<{ userStorage: Params }> {
  override check(): boolean {
    const { userStorage } = this.options;
    const lastShown = userStorage.getParam('lastRoomRatingWindowShown');
    const current = userStorage.getParam('currentRoomConfigId');
    if (lastShown == null) return true;
    return typeof lastShown === 'number' && typeof current === 'number' && current > lastShown;
  }
}

interface Options {
  rateConfig?: { readonly isActive?: boolean } | null;
}

/** On this platform players are asked how they like the game. */
export class RatingWindowAvailableCondition extends ConditionWithOptions<Options> {
  override check(): boolean {
    return this.options.rateConfig?.isActive ?? false;
  }
}
