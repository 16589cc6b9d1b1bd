import type { DI } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { opensDuring } from '#scripts/common/opensDuring';
import { RewardHelper } from '#scripts/common/RewardHelper';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { mergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { MetaCondition } from '../../../conditions/MetaCondition';
import { OfferAvailableCondition } from '../../../conditions/shop';
import type { LegacyShopWindowContextBuilder } from '../../../windows/shop/content/ShopContext';
import { EventGame, type EventGameOptions } from '../EventGame';

export interface BattlePassLevel {
  readonly level: number;
  /** For all players. */
  readonly default?: readonly RewardRecord[];
  /** For those who have the pass. */
  readonly extra?: readonly RewardRecord[];
}

export interface BattlePassConfig extends BaseEventGameConfig {
  readonly rewards?: readonly BattlePassLevel[];
}

/** Which rewards of one level have been taken. */
export interface BattlePassLevelState {
  default: boolean;
  extra: boolean;
}

/** The player's points since he reached his level, and how many the next level takes. */
export interface LevelProgress {
  value: number;
  goal: number;
}

export interface BattlePassOptions extends EventGameOptions {
  config?: BattlePassConfig;
  /** For the shop, which looks up events and so can't be created while they are being made. */
  di: Pick<DI, 'create'>;
  levelProvider: { getLevel(): number };
  progressProvider?: { getNextLevelProgress(): LevelProgress };
  hasBattlePassCondition: MetaCondition;
  windowAutoShowCondition?: MetaCondition;
}

interface PayoutOptions {
  /** Only what the pass gives, whether or not the player has it. */
  onlyPaid?: boolean;
  /** Also marks what is returned as taken, without saving. */
  consume?: boolean;
}

/**
 * A pass with rewards for each level, which the player collects by hand. If it has a `safeReward`, its buyers
 * also get a safe for each level beyond the last one.
 */
export class BattlePassEventGame<
  Config extends BattlePassConfig = BattlePassConfig,
> extends EventGame<Config> {
  static readonly PARAM_REWARDS_STATE = 'rewardsState';
  static readonly PARAM_SAFES_CONSUMED = 'safesConsumed';
  static readonly PARAM_UNLOCK_ANIMATED = 'unlockAnimated';

  private hasTriedWindow = false;

  constructor(private readonly pass: BattlePassOptions) {
    super({ ...pass, config: { ...pass.config, showPointers: pass.config?.showPointers ?? true } });
  }

  override resetParams(save = true): void {
    super.resetParams(false);
    const { PARAM_REWARDS_STATE, PARAM_SAFES_CONSUMED } = BattlePassEventGame;
    this.setParam(PARAM_REWARDS_STATE, this.levels.map(untaken), false);
    this.setParam(PARAM_SAFES_CONSUMED, 0, save);
  }

  /** Returns what was taken of each level. Levels that came with a new version count as untaken. */
  getRewardsState(): BattlePassLevelState[] {
    const stored = this.storedState ?? [];
    if (stored.length === this.levels.length) return stored;
    const state = this.levels.map((_, index) => stored[index] ?? untaken());
    this.setParam(BattlePassEventGame.PARAM_REWARDS_STATE, state);
    return state;
  }

  /** Marks the reward as taken. The caller pays it. */
  consumeReward(index: number, extra: boolean, save = true): void {
    const state = this.getRewardsState();
    state[index] = { ...state[index], [extra ? 'extra' : 'default']: true };
    this.setParam(BattlePassEventGame.PARAM_REWARDS_STATE, state, save);
  }

  consumeSafe(save = true): void {
    this.setParam(BattlePassEventGame.PARAM_SAFES_CONSUMED, this.safesConsumed + 1, save);
  }

  getConfig(): BattlePassConfig {
    return this.config;
  }

  getLevel(): number {
    return this.pass.levelProvider.getLevel();
  }

  hasBattlePass(): boolean {
    return this.pass.hasBattlePassCondition.check();
  }

  /** Also counts safes for players without the pass, to show what they miss. */
  getSafesCount(): number {
    return this.safesEarned - this.safesConsumed;
  }

  nextRewardCanBeSafe(): boolean {
    return Boolean(this.config.safeReward) && this.getLevel() >= this.lastLevel;
  }

  isBattlePassOffer(offerId: string): boolean {
    return offerId === this.config.offerId || offerId === this.config.extraOfferId;
  }

  /** Returns true while the level is too low for the pass to be offered once more at the end. */
  checkLastChanceLevelCondition(): boolean {
    const { lastChanceAvailableLevel } = this.config;
    return Boolean(lastChanceAvailableLevel) && this.getLevel() < Number(lastChanceAvailableLevel);
  }

  hasAvailableRewards(): boolean {
    if (!this.storedState) return false;
    const state = this.getRewardsState();
    const hasPass = this.hasBattlePass();
    const isWaiting = ({ default: free, extra }: BattlePassLevel, index: number): boolean =>
      Boolean((free && !state[index].default) || (hasPass && extra && !state[index].extra));
    const reached = this.levels.filter(({ level }) => level <= this.getLevel());
    return reached.some(isWaiting) || (hasPass && this.getSafesCount() > 0);
  }

  isRewardAvailable(index: number, extra = false): boolean {
    const entry = this.levels[index];
    if (!entry || this.getLevel() < entry.level || (extra && !this.hasBattlePass())) return false;
    return !this.getRewardsState()[index][extra ? 'extra' : 'default'];
  }

  /**
   * Returns all that was earned and not taken, except what is useless after the event. While the event runs,
   * the rest of such a list waits, too, as the player takes a list as a whole. A caller that consumes the
   * rewards also has to credit them, and then saves both.
   */
  getPossibleRewards({ onlyPaid = false, consume = false }: PayoutOptions = {}): readonly RewardRecord[] {
    const { rewards: levels = [], safeReward = [] } = this.getConfig();
    const state = this.getRewardsState();
    const level = this.getLevel();
    const withPaid = onlyPaid || this.hasBattlePass();
    const earned: RewardRecord[] = [];
    const collect = (index: number, half: keyof BattlePassLevelState): void => {
      const list = levels[index][half];
      if (!list || state[index][half] || level < levels[index].level) return;
      const useful = list.filter(outlivesEvent);
      if (!useful.length || (useful.length < list.length && !this.isEnded)) return;
      earned.push(...useful);
      if (consume) this.consumeReward(index, half === 'extra', false);
    };
    for (const index of levels.keys()) {
      if (!onlyPaid) collect(index, 'default');
      if (withPaid) collect(index, 'extra');
    }
    for (let safes = withPaid ? this.getSafesCount() : 0; safes > 0; safes--) {
      earned.push(...safeReward.filter(outlivesEvent));
      if (consume) this.consumeSafe(false);
    }
    return RewardHelper.sum(earned);
  }

  /** Opens the window if there is something to take, once after each start of the game. Not used yet. */
  async checkWindowAutoShow(onClose: () => void): Promise<void> {
    if (this.hasTriedWindow) return;
    this.hasTriedWindow = true;
    if (!this.hasAvailableRewards() || this.pass.windowAutoShowCondition?.check() === false) return;
    await this.actionManager.run(ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW, {
      eventGameName: this.eventName,
      ...opensDuring.roomUpdate,
      // When all windows are closed at once, `EVENT_CLOSE` isn't emitted.
      callbacks: [{ event: WindowComponent.EVENT_DESTROY, once: true, callback: onClose }],
    });
  }

  /** Answers for the pass itself, whichever offer is asked for. */
  override isOfferAvailable(): boolean {
    const { offerCategoryId: category = '', offerId = '' } = this.config;
    const contexts = this.pass.di.create<LegacyShopWindowContextBuilder>('LegacyShopWindowContextBuilder');
    const context = contexts.build();
    return new OfferAvailableCondition({ context, category, offerId, available: true }).check();
  }

  /** Whether the player has seen how the pass he bought unlocks its rewards. */
  isUnlockAnimated(): boolean {
    return this.getParam(BattlePassEventGame.PARAM_UNLOCK_ANIMATED) === true;
  }

  setUnlockAnimated(): void {
    this.setParam(BattlePassEventGame.PARAM_UNLOCK_ANIMATED, true);
  }

  getNextLevelProgress(): LevelProgress {
    return this.pass.progressProvider?.getNextLevelProgress() ?? { value: 0, goal: 0 };
  }

  private get levels(): readonly BattlePassLevel[] {
    return this.config.rewards ?? [];
  }
  private get lastLevel(): number {
    return this.levels.at(-1)?.level ?? 0;
  }
  private get storedState(): BattlePassLevelState[] | undefined {
    return this.getParam(BattlePassEventGame.PARAM_REWARDS_STATE);
  }
  private get safesConsumed(): number {
    return this.getParam<number>(BattlePassEventGame.PARAM_SAFES_CONSUMED) ?? 0;
  }
  private get safesEarned(): number {
    return this.config.safeReward ? Math.max(0, this.getLevel() - this.lastLevel) : 0;
  }
}

const untaken = (): BattlePassLevelState => ({ default: false, extra: false });

/** Returns false for rewards that only the event itself can use, as they are lost with it. */
export function outlivesEvent({ type, mergeItemId }: { type: number; mergeItemId?: number }): boolean {
  // The resources after `mergeItem` that passes pay belong to events.
  if (type > resourcesEnum.mergeItem) return false;
  const item = mergeItemId ? mergeHelper.getMergeItemConfig(mergeItemId) : undefined;
  return !item?.event && item?.game !== MergeGameKey.NewYear;
}

interface ChampionshipOptions extends BattlePassOptions {
  configChampionship: BattlePassConfig;
  championshipConfigCondition: MetaCondition;
}

/** While the championship runs, `getConfig` returns other settings, with the same levels. */
export class ChampionshipBattlePassEventGame extends BattlePassEventGame {
  constructor(private readonly championship: ChampionshipOptions) {
    super(championship);
  }

  override getConfig(): BattlePassConfig {
    const { championshipConfigCondition, configChampionship } = this.championship;
    return championshipConfigCondition.check() ? configChampionship : super.getConfig();
  }
}
