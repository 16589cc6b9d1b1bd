import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { setShown } from '../../components/helpers/setShown';
import type { BattlePassRewardComponent, BattlePassRewardContent } from './BattlePassRewardComponent';

export interface BattlePassRewardsContent {
  level: number;
  /** Whether this is the last level. */
  maxLevel: boolean;
  levelEarned: boolean;
  defaultReward?: BattlePassRewardContent;
  extraReward?: BattlePassRewardContent;
}

export interface BattlePassRewardsOptions extends LayoutOptions {
  defaultReward?: LayoutOptions;
  extraReward?: LayoutOptions;
}

/** One level of a pass, with what it pays to everybody and to owners of the pass. */
@component('BattlePassRewardsComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassRewardsComponent',
})
export class BattlePassRewardsComponent extends WindowLayoutComponent {
  _defaultRewardRoot: Node | null = null;
  _extraRewardRoot: Node | null = null;
  _levelLabel: LocalisedLabel | null = null;
  /** Gets the same number as `_levelLabel`. No prefab has it at present. */
  _levelLabelHidden: LocalisedLabel | null = null;
  /** Shown instead of the number at level 0. */
  _zeroLevelIcon: Node | null = null;
  /** Shown when the level has been reached. */
  _star: Node | null = null;
  /** What lies under the star: at level 0, at the levels between, and at the last one. */
  _firstStarPad: Node | null = null;
  _middleStarPad: Node | null = null;
  _lastStarPad: Node | null = null;
  /** Stripes behind both rewards, shown at every second level. */
  _defaultScrollBg: Node | null = null;
  _extraScrollBg: Node | null = null;
  /** Tutorials point at it. */
  _defaultReward: BattlePassRewardComponent | null = null;
  #extraReward: BattlePassRewardComponent | null = null;

  override setContent(content: BattlePassRewardsContent): void {
    const { level, maxLevel, levelEarned, defaultReward, extraReward } = content;
    const { defaultReward: free, extraReward: paid } = this.getOptions() as BattlePassRewardsOptions;
    this._defaultReward = this.#addCell(this._defaultRewardRoot, free, defaultReward, this._defaultScrollBg);
    this.#extraReward = this.#addCell(this._extraRewardRoot, paid, extraReward, this._extraScrollBg);
    setShown(level === 0, this._firstStarPad);
    setShown(maxLevel, this._lastStarPad);
    setShown(level !== 0 && !maxLevel, this._middleStarPad);
    setShown(level === 0, this._zeroLevelIcon);
    if (this._zeroLevelIcon) setShown(level !== 0, this._levelLabel?.node);
    for (const label of [this._levelLabel, this._levelLabelHidden]) showRaw(label, level);
    setShown(levelEarned, this._star);
  }

  async animateUnlock(): Promise<void> {
    await this.#extraReward?.animateUnlock();
  }

  #addCell(
    root: Node | null,
    options: LayoutOptions = {},
    content: BattlePassRewardContent | undefined,
    stripe: Node | null,
  ): BattlePassRewardComponent | null {
    if (!content || !root) return null;
    setShown(content.index % 2 === 1, stripe);
    return this._instantiateLayout(root, options, content);
  }
}
