// Cards that show something other than their offer.

import { RewardHelper, type RewardRecord } from '#scripts/common/RewardHelper';
import type { ShopOfferState } from '#scripts/legacy/components/shop/ShopState';
import type { EventGame } from '../../../modules/events/EventGame';
import { BattlePassEventGame } from '../../../modules/events/event-games/BattlePassEventGame';
import { LegacyOfferCardContentBuilder } from './LegacyOfferCardContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopCardItem, ShopOfferCardContent } from './ShopWindowContent';

/** Shows everything that the player would still get with a pass. */
export class LegacyLastChanceOfferCardContentBuilder extends LegacyOfferCardContentBuilder {
  protected override _resolveLayout(
    offerId: string,
    { offer }: ShopOfferState,
    _context: ShopContext,
    event: EventGame | null,
  ): { items: ShopCardItem[] } {
    const possible = event instanceof BattlePassEventGame ? event.getPossibleRewards({ onlyPaid: true }) : [];
    // `sum` puts merge items last, but the card shows them first.
    const rewards = RewardHelper.sum([...[offer.give ?? []].flat(), ...possible] as RewardRecord[]).reverse();
    const withDrops = this._options.itemsDropsButton?.[offerId] ?? [];
    const items = rewards.map((reward, index) => ({
      reward,
      ...(withDrops.includes(index) && { drops: this._getItemDropsContent(reward) }),
    }));
    return { items };
  }
}

/** Returns a fixed card, such as the one that sends the player to the board. */
export class GoPlayOfferCardContentBuilder {
  constructor(private readonly options: { cardContent: ShopOfferCardContent }) {}

  build(): ShopOfferCardContent {
    return this.options.cardContent;
  }
}
