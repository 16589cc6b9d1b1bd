import type { Node } from '@quorvane/stage';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { RewardsList, type RewardsListEntry } from '#scripts/rewards-list/RewardsList';

type Items = readonly RewardRecord[];

/** What a place earns: trophies, for which cups appear in the trophy room, and ordinary rewards. */
export class ChampionshipReward {
  constructor(
    private readonly items: Items,
    private readonly trophyResourceType: number,
  ) {}

  getAllItems(): Items {
    return this.items;
  }
  getStandardItems(): Items {
    return this.items.filter((item) => !this.isTrophy(item));
  }
  getTrophyPoints(): number {
    return this.items.filter((item) => this.isTrophy(item)).reduce((sum, { amount }) => sum + amount, 0);
  }
  getTrophyResourceType(): number {
    return this.trophyResourceType;
  }

  /** Adds to each ordinary reward the picture from which it flies. Trophies have none. */
  toAnimatedReward(nodes: readonly Node[]) {
    const left = [...nodes];
    return this.items.map((item) => ({
      ...item,
      // Merge items leave the board's storage before those that were there already.
      isPrioritized: true,
      animatedNode: this.isTrophy(item) ? null : left.shift(),
    }));
  }

  private isTrophy({ type }: RewardRecord): boolean {
    return type === this.trophyResourceType;
  }
}

export class ChampionshipRewardFactory {
  private readonly places: RewardsList<Items>;

  constructor(
    places: readonly RewardsListEntry<Items>[],
    private readonly trophyResourceType: number,
  ) {
    this.places = new RewardsList(places);
  }

  /** Returns null if the place earns nothing, or if the player has no points. */
  create(place: number, score: number): ChampionshipReward | null {
    const items = score > 0 ? this.places.getReward(place) : null;
    return items && new ChampionshipReward(items, this.trophyResourceType);
  }
}
