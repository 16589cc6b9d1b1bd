import { RewardHelper, type RewardRecord } from '#scripts/common/RewardHelper';
import type { ShopOfferState } from '#scripts/legacy/components/shop/ShopState';
import type { BattlePassEventGame } from '#scripts/meta/modules/events/BattlePassEventGame';
import { LegacyOfferCardContentBuilder } from './LegacyOfferCardContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopCardItem } from './ShopOfferCardContent';

/** Shows everything that the player would still get with a pass. */
export class LegacyLastChanceOfferCardContentBuilder extends LegacyOfferCardContentBuilder {
  protected override _resolveLayout(
    offerId: string,
    { offer }: ShopOfferState,
    _context: ShopContext,
    event: Partial<BattlePassEventGame> | null,
  ): { items: ShopCardItem[] } {
    const possible = event?.getPossibleRewards?.({ onlyPaid: true, consume: false }) ?? [];
    const rewards = RewardHelper.sum([...[offer.give ?? []].flat(), ...possible] as RewardRecord[]).reverse();
    const withDrops = this._options.itemsDropsButton?.[offerId] ?? [];
    const items = rewards.map((reward, index) => ({
      reward,
      ...(withDrops.includes(index) && { drops: this._getItemDropsContent(reward) }),
    }));
    return { items };
  }
}
