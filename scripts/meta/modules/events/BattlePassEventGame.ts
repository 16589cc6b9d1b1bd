import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { EventGame } from './EventGame';

/** What the game asks of a battle pass, which has no class yet. Its levels pay rewards that the player takes himself. */
export interface BattlePassEventGame<Config extends BaseEventGameConfig = BaseEventGameConfig>
  extends EventGame<Config> {
  hasBattlePass(): boolean;
  hasAvailableRewards(): boolean;
  isRewardAvailable(index: number, isExtra?: boolean): boolean;
  nextRewardCanBeSafe(): boolean;
  getPossibleRewards(options?: { onlyPaid: boolean; consume: boolean }): readonly RewardRecord[];
  isBattlePassOffer(offerId: string): boolean;
}
