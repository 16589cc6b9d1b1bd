import { WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component, type Node, reportError } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { GrayscaleComponent } from '../../components/GrayscaleComponent';
import type { HintComponent } from '../../components/HintComponent';
import { setShown } from '../../components/helpers/setShown';
import type { RewardsSetComponent } from '../../components/RewardsSetComponent';
import { showPrice } from './BattlePassMainWindowLayoutComponent';

export interface BattlePassSafeContent {
  /** The player has no pass. */
  locked: boolean;
  /** The last level has been reached: from now on each further one gives a safe. */
  unlockedByLevel: boolean;
  /** Safes that are left to open. Without the pass they are counted, too, but stay locked. */
  safesAmount: number;
  reward: readonly ShownReward[];
  /** The pass can be bought now. */
  offerIsAvailable: boolean;
  /** The number of the pass's levels. Like `currentLevel`, only for parts that no prefab has at present. */
  safeOpensOnLevel: number;
  currentLevel: number;
}

/** The safe that pays for every level beyond the last one. */
@component('BattlePassSafeComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassSafeComponent',
})
export class BattlePassSafeComponent extends WindowLayoutComponent {
  static readonly EVENT_BUY_CLICK = Symbol();
  static readonly EVENT_RECEIVE_CLICK = Symbol();

  _lockedNodes: Node[] = [];
  _unlockedNodes: Node[] = [];
  _safesAmountNode: Node | null = null;
  _safesAmountTranslator: LocalisedLabel | null = null;
  _receiveButton: Button | null = null;
  _grayscaleComponent: GrayscaleComponent | null = null;
  /**
   * A gray background for the button while there is no safe to open, in place of `_grayscaleComponent`.
   * Prefabs may use this misspelt name and `_safeUnlokLevelLabal`, so both have to stay.
   */
  _recieveBgBlackWhite: Node | null = null;
  _defaultUnlockedMessage: Node | null = null;
  _hasSafeUnlockedMessage: Node | null = null;
  _rewardsSet: RewardsSetComponent | null = null;
  _rewardsHint: HintComponent | null = null;
  _buyPassButtonLabel: Node | null = null;
  _buyPassButtonSpinner: Node | null = null;
  _expBar: Node | null = null;
  _safeUnlokLevelLabal: LocalisedLabel | null = null;
  _levelLabel: LocalisedLabel | null = null;
  #content: BattlePassSafeContent | null = null;
  #isOpening = false;

  override setContent(content: BattlePassSafeContent): void {
    this.#content = content;
    const { locked, unlockedByLevel, safesAmount, safeOpensOnLevel, currentLevel } = content;
    const isReady = safesAmount > 0;
    setShown(locked, ...this._lockedNodes);
    setShown(!locked, ...this._unlockedNodes);
    setShown(currentLevel >= safeOpensOnLevel, this._expBar);
    showRaw(this._safeUnlokLevelLabal, safeOpensOnLevel);
    showRaw(this._levelLabel, currentLevel);
    showPrice(this, content.offerIsAvailable);
    if (this._safesAmountNode && this._safesAmountTranslator) {
      this._safesAmountNode.active = isReady;
      this._safesAmountTranslator.setFormatData([safesAmount]);
    }
    if (this._receiveButton) this._receiveButton.interactable = isReady;
    if (this._recieveBgBlackWhite) this._recieveBgBlackWhite.active = !isReady;
    else if (this._grayscaleComponent) this._grayscaleComponent.grayscale = !isReady;
    setShown(!locked && !unlockedByLevel, this._defaultUnlockedMessage);
    setShown(!locked && unlockedByLevel, this._hasSafeUnlockedMessage);
    this._rewardsSet?.setReward(content.reward);
  }

  handleBuyClick(): void {
    if (!this.#content?.offerIsAvailable) return;
    this.tellWindow(BattlePassSafeComponent.EVENT_BUY_CLICK);
  }

  /** Opens one safe at a time. */
  handleReceiveClick(): void {
    if (this.#isOpening) return;
    this.#isOpening = true;
    this.emitWindowEvent(this, BattlePassSafeComponent.EVENT_RECEIVE_CLICK)
      .catch(reportError)
      .finally(() => {
        this.#isOpening = false;
      });
  }

  getAnimatedRewards(isPrioritized = true): AnimatedReward[] {
    return this._rewardsSet?.getAnimatedRewards(isPrioritized) ?? [];
  }

  async showRewards(): Promise<void> {
    await this._rewardsHint?.tooltipIfHidden();
  }
}
