import { Action, type ActionOptions } from '@quorvane/playrig';
import type { ActivityTracker } from '#scripts/activity-tracker/ActivityTracker';
import { findShop } from '#scripts/common/findShop';
import type { GameFlag } from '#scripts/common/GameFlags';
import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import { untilTaken } from '#scripts/common/waits';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { sdks } from '#scripts/sdks/sdks';

export interface TryShowWelcomeBackWindowActionOptions extends ActionOptions {
  userSessionStorage: Pick<UserSessionStorage, 'hasParam' | 'setParam'>;
  userStorage: Pick<UserStorage, 'getParam' | 'getRoomByConfigId' | 'inOneSave' | 'setParam'>;
  /** The shop's free offer. */
  offerId: string;
  /** How long the player must have been away, in milliseconds. */
  showAfter: number;
  ignoreBlockingGameFlags?: readonly GameFlag[];
  /** The most gifts that a player ever gets. */
  showAmount: number;
  /** The gifts start with this room: before it the player has nothing to come back to. */
  enabledSinceRoomOpened: number;
  activityTracker: Pick<ActivityTracker, 'getActivity'>;
  sdks: Pick<typeof sdks, 'analytics'>;
}

interface WelcomeBack {
  /** The gift was due once, and the player hasn't taken it yet. */
  inProgress?: boolean;
  /** How long the player was away before the gift was due. For statistics. */
  inactiveSeconds?: number;
  /** Gifts so far. */
  count?: number;
}

const RECORD = 'welcomeBack';
const CONSIDERED = 'tryShowWelcomeBack';
/** Parameter of the record: when the last session began in which the player came as far as a room. */
const LAST_VISIT = 'lastVisitStartedAt';

/** Gives a present to a player who hasn't played for a long time. */
export class TryShowWelcomeBackWindowAction extends Action<TryShowWelcomeBackWindowActionOptions> {
  static readonly WELCOME_BACK_WINDOW = Symbol('TryShowWelcomeBackWindowAction.WELCOME_BACK_WINDOW');

  override async run(): Promise<void> {
    const { userSessionStorage, userStorage, activityTracker } = this.options;
    const isDue = this.isDue();
    userSessionStorage.setParam(CONSIDERED, true);
    const welcome = isDue && this.welcome();
    // Only now, as `welcome` notes how long the player was away.
    userStorage.setParam(LAST_VISIT, activityTracker.getActivity()?.sessionStartedAt, false);
    await welcome;
  }

  private get record(): WelcomeBack {
    return this.options.userStorage.getParam<WelcomeBack>(RECORD) ?? {};
  }

  /**
   * When the previous session began: its end isn't recorded. One that was closed while the game still loaded
   * doesn't count, or the player would lose his gift.
   */
  private get lastSeenAt(): number | undefined {
    const { activityTracker, userStorage } = this.options;
    const previous = activityTracker.getActivity()?.prevSessionStartedAt;
    return previous && Math.min(previous, userStorage.getParam<number>(LAST_VISIT) ?? previous);
  }

  private isDue(): boolean {
    const { userSessionStorage, userStorage, enabledSinceRoomOpened, showAfter, showAmount } = this.options;
    const { record, lastSeenAt } = this;
    const room = userStorage.getRoomByConfigId(enabledSinceRoomOpened) || null;
    const wasAway = Boolean(lastSeenAt) && lastSeenAt! + showAfter <= Date.now();
    return Boolean(
      room?.lockRemoved &&
        (wasAway || record.inProgress) &&
        !userSessionStorage.hasParam(CONSIDERED) &&
        (record.count ?? 0) < showAmount,
    );
  }

  private async welcome(): Promise<void> {
    const { userStorage, offerId, ignoreBlockingGameFlags } = this.options;
    if (!this.record.inProgress) {
      const inactiveSeconds = Math.round((Date.now() - (this.lastSeenAt ?? Date.now())) / 1000);
      userStorage.setParam(RECORD, { ...this.record, inProgress: true, inactiveSeconds });
    }
    const offer = findShop()?.getOfferConfigById(offerId);
    const options = { reward: offer ? offer.give : undefined, ignoreBlockingGameFlags };
    const slot = TryShowWelcomeBackWindowAction.WELCOME_BACK_WINDOW;
    let isTaken = false;
    await untilTaken(
      async (callbackOptions) => this.caller?.run(slot, { ...options, ...callbackOptions }),
      () => {
        isTaken = true;
      },
    );
    if (isTaken) await this.pay();
  }

  /** The gift stays due until here, so a player who leaves the game earlier gets it next time. */
  private async pay(): Promise<void> {
    const { userStorage, offerId, sdks } = this.options;
    const { inactiveSeconds, count = 0 } = this.record;
    await userStorage.inOneSave(async () => {
      if (!findShop()?.applyPurchase(offerId)) throw new Error(`The shop cannot give the offer "${offerId}"`);
      userStorage.setParam(RECORD, { inProgress: false, count: count + 1 });
    });
    void sdks.analytics.event('game:userReturnBonus', { inactiveSeconds });
  }
}
