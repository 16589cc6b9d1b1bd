import type { TextKey } from '#assets/locales/TextKey';
import type { PackRow } from '#scripts/configs/card-collection/cardSets';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';

/** What is stored about a card; nothing if the player never had it. */
export interface CardRecord {
  count?: number;
  viewed?: true;
}

export class CollectionEventGameCard {
  private collection!: CollectionEventGameCollection;
  private positionInCollection = 0;
  private count: number;
  private viewed: boolean;

  constructor(
    private readonly id: string,
    private readonly stars: number,
    private readonly name: TextKey,
    /** Among all cards of the season. */
    private readonly position: number,
    { count = 0, viewed = false }: { count?: number; viewed?: boolean } = {},
  ) {
    this.count = count;
    this.viewed = viewed;
  }

  getId(): string {
    return this.id;
  }
  getStars(): number {
    return this.stars;
  }
  getName(): TextKey {
    return this.name;
  }
  getPosition(): number {
    return this.position;
  }
  getPositionInCollection(): number {
    return this.positionInCollection;
  }
  setPositionInCollection(position: number): void {
    this.positionInCollection = position;
  }
  getCollection(): CollectionEventGameCollection {
    return this.collection;
  }
  setCollection(collection: CollectionEventGameCollection): void {
    this.collection = collection;
  }

  getCount(): number {
    return this.count;
  }
  /** A negative amount takes copies away. */
  addCount(amount = 1): void {
    this.count += amount;
  }
  getDuplicatesCount(): number {
    return Math.max(this.count - 1, 0);
  }
  getDuplicateStarsCount(): number {
    return this.getDuplicatesCount() * this.stars;
  }

  isCollected(): boolean {
    return this.count > 0;
  }
  /** True if the player has the card but hasn't seen it in the album yet. */
  isNew(): boolean {
    return this.isCollected() && !this.viewed;
  }
  view(): void {
    this.viewed = true;
  }

  serialize(): CardRecord | undefined {
    const { count, viewed } = this;
    if (!count && !viewed) return undefined;
    return { ...(count && { count }), ...(viewed && { viewed }) };
  }
}

/** How much of a page or the album is collected, and the rewards for it. */
export class CollectionEventGameProgress {
  private totalCount = 0;
  private collectedCount = 0;

  constructor(
    private reward: readonly RewardRecord[] = [],
    private rewardReceived = false,
    /** Only for the whole album: its reward after the next restart, and what a restart itself brings. */
    private readonly prestigeRewards: {
      nextPrestigeReward?: readonly RewardRecord[];
      prestigeStartReward?: readonly RewardRecord[];
    } = {},
  ) {}

  /** From 0 to 1. */
  getProgress(): number {
    return this.collectedCount / this.totalCount;
  }
  getProgressNumbers(): [collected: number, total: number] {
    return [this.collectedCount, this.totalCount];
  }
  isComplete(): boolean {
    return this.collectedCount === this.totalCount;
  }
  /** Whether the player can take the reward now. */
  hasReward(): boolean {
    return this.isComplete() && !this.rewardReceived;
  }

  addTotalCount(amount = 1): void {
    this.totalCount += amount;
  }
  addCollectedCount(amount = 1): void {
    this.collectedCount += amount;
  }

  setReward(reward: readonly RewardRecord[]): void {
    this.reward = reward;
  }
  getReward(): readonly RewardRecord[] {
    return this.reward;
  }
  /** The album's reward after the next restart. */
  getNextPrestigeReward(): readonly RewardRecord[] {
    return this.prestigeRewards.nextPrestigeReward ?? [];
  }
  /** What the player gets for restarting the album. */
  getPrestigeStartReward(): readonly RewardRecord[] {
    return this.prestigeRewards.prestigeStartReward ?? [];
  }
  isRewardReceived(): boolean {
    return this.rewardReceived;
  }
  setRewardReceived(value = true): void {
    this.rewardReceived = value;
  }

  serialize(): true | undefined {
    return this.rewardReceived || undefined;
  }
}

/** A page of the album. */
export class CollectionEventGameCollection {
  private readonly cards: CollectionEventGameCard[] = [];

  constructor(
    private readonly id: string,
    private readonly name: TextKey,
    private readonly position: number,
    private readonly progress: CollectionEventGameProgress,
    /** "#rrggbb", like `labelOutlineColor`. */
    private readonly accentColor: string,
    private readonly labelOutlineColor: string,
  ) {}

  getId(): string {
    return this.id;
  }
  getName(): TextKey {
    return this.name;
  }
  getPosition(): number {
    return this.position;
  }
  getProgress(): CollectionEventGameProgress {
    return this.progress;
  }
  getAccentColor(): string {
    return this.accentColor;
  }
  getLabelOutlineColor(): string {
    return this.labelOutlineColor;
  }
  getCards(): readonly CollectionEventGameCard[] {
    return this.cards;
  }

  addCard(card: CollectionEventGameCard): void {
    card.setCollection(this);
    card.setPositionInCollection(this.cards.length);
    this.cards.push(card);
    this.progress.addTotalCount();
    if (card.isCollected()) this.progress.addCollectedCount();
  }

  hasNewCards(): boolean {
    return this.cards.some((card) => card.isNew());
  }

  serialize(): true | undefined {
    return this.progress.serialize();
  }
}

/** One kind of pack. */
export class CollectionEventGamePack {
  constructor(
    private readonly row: PackRow,
    private readonly position: number,
  ) {}

  getId(): string {
    return this.row.id;
  }
  /** At least one of its cards has this many stars. */
  getStars(): number {
    return this.row.stars;
  }
  getProbabilities(): readonly number[] {
    return this.row.probabilities;
  }
  /** How many cards are in it. */
  getSize(): number {
    return this.row.size;
  }
  /** How many stars the pack is worth if it is never opened. */
  getConversionRate(): number {
    return this.row.conversionRate;
  }
  getPosition(): number {
    return this.position;
  }
  /** Maps star counts, from "1" to "5", to their weights. */
  getStarsProbabilities(): Record<string, number> {
    return Object.fromEntries(this.row.probabilities.map((weight, index) => [`${index + 1}`, weight]));
  }
}
