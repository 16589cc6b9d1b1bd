import type { WindowComponent } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { BattlePassLevel } from '../../../modules/events/event-games/BattlePassEventGame';
import {
  BattlePassRewardComponent,
  type BattlePassRewardContent,
  BattlePassRewardStatus,
} from '../../../windows/battle-pass/BattlePassRewardComponent';
import type { BattlePassRewardsContent } from '../../../windows/battle-pass/BattlePassRewardsComponent';
import { BattlePassRewardsWindowLayoutComponent } from '../../../windows/battle-pass/BattlePassRewardsWindowLayoutComponent';
import {
  BattlePassSafeComponent,
  type BattlePassSafeContent,
} from '../../../windows/battle-pass/BattlePassSafeComponent';
import { payRewards } from '../events/takingRewards';
import { BattlePassTabPresenter, type BattlePassTabSetting } from './BattlePassTabPresenter';
import { ShowBattlePassMainWindowAction } from './ShowBattlePassMainWindowAction';

const { Available, Earned, Locked, Received } = BattlePassRewardStatus;

/** Shows the levels of a pass and pays what the player takes. */
export class BattlePassRewardsWindowLayoutPresenter extends BattlePassTabPresenter {
  static readonly CALLER_GIVE_REWARD = 'BattlePassRewardsWindowLayoutPresenter.CALLER_GIVE_REWARD';

  private window: WindowComponent | null = null;
  private layout: BattlePassRewardsWindowLayoutComponent | null = null;
  /** Index of the level to scroll to when the tab is shown for the first time; 0 means `target`. */
  private firstTarget = 0;
  /** Index of the level to scroll to whenever the tab is shown. */
  private target = 0;
  /** The player has the pass, but hasn't seen its rewards unlock yet. */
  private isUnlockDue = false;
  private hasBeenShown = false;

  protected override get _mainLayout(): BattlePassRewardsWindowLayoutComponent | null {
    return this.layout;
  }

  override configure(setting: BattlePassTabSetting): void {
    super.configure(setting);
    const { window, scrollTo = 0 } = setting;
    this.window = window;
    this.layout = window.getLayout('rewardsContent', BattlePassRewardsWindowLayoutComponent);
    this.firstTarget = scrollTo;
    const { EVENT_RECEIVE_EARNED } = BattlePassRewardComponent;
    window.events.on(EVENT_RECEIVE_EARNED, (cell: BattlePassRewardComponent) => this.giveReward(cell));
    window.events.on(BattlePassSafeComponent.EVENT_RECEIVE_CLICK, (safe: BattlePassSafeComponent) =>
      this.openSafe(safe),
    );
  }

  override updateContent(): void {
    const event = this._event;
    const { rewards = [], safeReward, showPointers, hidePointersNoBP } = event.getConfig();
    const levels = rewards.map((entry, index) => this.describeLevel(entry, index, rewards.length));
    const reached = Math.max(
      0,
      levels.findLastIndex(({ levelEarned }) => levelEarned),
    );
    this.chooseTarget(levels, reached);
    const hasBattlePass = event.hasBattlePass();
    this.isUnlockDue = hasBattlePass && !event.isUnlockAnimated();
    const endDate = this.findEnd();
    // Pointers name the two rows of rewards.
    const ownersOnly = hidePointersNoBP === true;
    this.layout?.setContent({
      rewards: levels,
      delimiter: { progress: event.getNextLevelProgress() },
      delimiterPosition: this.isComplete(rewards) ? undefined : reached,
      safe: safeReward ? this.describeSafe() : undefined,
      pointers: (showPointers ?? true) && (hasBattlePass || !ownersOnly),
      hasBattlePass,
      ticket: { endDate, offerIsAvailable: event.isOfferAvailable() },
      pointersComponent: { endDate },
    });
  }

  override show(): void {
    super.show();
    const { layout } = this;
    if (!layout) return;
    const target = (!this.hasBeenShown && this.firstTarget) || this.target;
    if (target) layout.scrollToReward(target);
    this.hasBeenShown = true;
    if (!this.isUnlockDue) return;
    this._event.setUnlockAnimated();
    this.whileLocked(() => layout.animateUnlock()).catch(reportError);
  }

  /** Sets `target` to a reward that can be taken, or else to the player's level. Index 0 changes nothing. */
  private chooseTarget(levels: readonly BattlePassRewardsContent[], reached: number): void {
    const isEarned = (cell?: BattlePassRewardContent): boolean => cell?.status === Earned;
    const earned = levels.findIndex(
      ({ defaultReward, extraReward }) => isEarned(defaultReward) || isEarned(extraReward),
    );
    this.target = (earned < 0 ? reached : earned) || this.target;
  }

  /** Whether no progress is shown any more. A safe counts as one more level, which needs the pass. */
  private isComplete(rewards: readonly BattlePassLevel[]): boolean {
    const last = rewards.at(-1)?.level ?? 0;
    const level = this._event.getLevel();
    const { safeReward } = this._event.getConfig();
    return safeReward ? this._event.hasBattlePass() && level > last : level >= last;
  }

  private describeLevel(
    { level, default: free, extra }: BattlePassLevel,
    index: number,
    count: number,
  ): BattlePassRewardsContent {
    const event = this._event;
    const levelEarned = event.getLevel() >= level;
    const taken = event.getRewardsState()[index]!;
    const hasPass = event.hasBattlePass();
    const notEarned = hasPass ? Available : Locked;
    return {
      level,
      maxLevel: index === count - 1,
      levelEarned,
      defaultReward: free && {
        rewards: free as readonly ShownReward[],
        isExtra: false,
        index,
        status: taken.default ? Received : levelEarned ? Earned : Available,
      },
      extraReward: extra && {
        rewards: extra as readonly ShownReward[],
        isExtra: true,
        index,
        status: taken.extra ? Received : levelEarned && hasPass ? Earned : notEarned,
        unlockIsAnimated: event.isUnlockAnimated(),
      },
    };
  }

  private describeSafe(): BattlePassSafeContent {
    const event = this._event;
    const { safeReward = [], rewards = [], levelResourceType } = event.getConfig();
    return {
      locked: !event.hasBattlePass(),
      unlockedByLevel: event.nextRewardCanBeSafe(),
      safesAmount: event.getSafesCount(),
      reward: safeReward as readonly ShownReward[],
      offerIsAvailable: event.isOfferAvailable(),
      safeOpensOnLevel: rewards.length,
      currentLevel: levelResourceType ? this._tabOptions.userStorage.getResource(levelResourceType) : 0,
    };
  }

  /** Some passes end with the event to which they belong. */
  private findEnd(): Date {
    const { masterEvent } = this._event.getConfig();
    const event =
      (masterEvent && this._tabOptions.eventGameManager.getEventByName(masterEvent)) || this._event;
    return new Date(Date.now() + Number(event.timeLeftForEnd));
  }

  private async giveReward(cell: BattlePassRewardComponent): Promise<void> {
    const content = cell.getContent();
    if (!content) return;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'earnExperience');
    const onPaid = (): void => this._event.consumeReward(content.index, content.isExtra);
    await Promise.all([this.give(cell.getAnimatedRewards(), { onPaid }), cell.animateConsume()]);
  }

  private async openSafe(safe: BattlePassSafeComponent): Promise<void> {
    if (this._event.getSafesCount() <= 0 || !this._event.hasBattlePass()) return;
    await this.whileLocked(async () => {
      await safe.showRewards();
      const onPaid = (): void => {
        this._event.consumeSafe();
        if (safe.isValid) safe.setContent(this.describeSafe());
      };
      await this.give(safe.getAnimatedRewards(), { onPaid, sequentialAnimation: true, scaleFactor: 1.5 });
    });
  }

  /** Pays rewards, and saves them together with the mark that `onPaid` puts on them. */
  private async give(reward: readonly AnimatedReward[], options: object): Promise<void> {
    await payRewards(this._tabOptions.caller, BattlePassRewardsWindowLayoutPresenter.CALLER_GIVE_REWARD, {
      reward,
      rewardSource: this._event.eventName,
      duplicateAnimatedNodes: true,
      speedFactor: 0.8,
      rewardNodesToCanvas: true,
      // If the window has been closed meanwhile, the player needs the interface.
      hideInterface: () => this.window?.isValid === true,
      ...options,
    });
  }

  private async whileLocked(work: () => Promise<void>): Promise<void> {
    const { LOCK_WINDOW, UNLOCK_WINDOW } = ShowBattlePassMainWindowAction;
    const { window } = this;
    await window?.events.emit(LOCK_WINDOW);
    try {
      await work();
    } finally {
      if (window?.isValid) await window.events.emit(UNLOCK_WINDOW);
    }
  }
}
