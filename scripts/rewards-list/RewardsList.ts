export interface RewardsListEntry<Reward> {
  /** One place, or the first and the last of several. */
  place: number | readonly [from: number, to: number];
  reward: Reward;
}

/** The rewards for the places in a ranking. */
export class RewardsList<Reward = unknown> {
  constructor(private readonly entries: readonly RewardsListEntry<Reward>[]) {}

  getReward(place: number): Reward | null {
    const entry = this.entries.find(({ place: at }) =>
      typeof at === 'number' ? at === place : at[0] <= place && place <= at[1],
    );
    return entry?.reward ?? null;
  }
}
