import type { RewardRecord } from '#scripts/configs/general/rewardRecord';

export interface OfferRecord {
  /** The price, or `fillCostFromConfig` if the item's own config has it. */
  take: object;
  give: RewardRecord;
}

/** One thing for one price. */
export class Offer {
  constructor(private readonly record: OfferRecord) {}

  getTake(): object {
    return this.record.take;
  }

  getGive(): RewardRecord {
    return this.record.give;
  }

  toShopState(): OfferRecord {
    return { take: this.getTake(), give: this.getGive() };
  }

  /** Whether both give the same, whatever they cost. */
  compare(other: Offer): boolean {
    const [mine, others] = [this, other].map((offer) => new Map(Object.entries(offer.getGive())));
    return mine!.size === others!.size && [...mine!].every(([key, value]) => others!.get(key) === value);
  }
}
