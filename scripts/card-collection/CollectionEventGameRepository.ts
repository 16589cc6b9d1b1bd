import type { TextKey } from '#assets/locales/TextKey';
import type { CardSet, StarStoreRow } from '#scripts/configs/card-collection/cardSets';
import { textKeys } from '#scripts/configs/textKeys';
import {
  type CardRecord,
  CollectionEventGameCard,
  CollectionEventGameCollection,
  CollectionEventGamePack,
  CollectionEventGameProgress,
} from './album';

/**
 * What the player's record stores about a season. Fields that still have their initial value are left out.
 */
export interface AlbumRecord {
  cards?: Record<string, CardRecord>;
  /** Pages whose reward was paid. */
  collections?: Record<string, true>;
  /** The reward for the whole album was paid. */
  progress?: true;
  /** Stars set aside when the album ends or restarts, and not yet paid out. */
  starsForConversion?: number;
}

interface Options {
  config: CardSet;
  /** Such as "travel2025". */
  localesPrefix: string;
}

/** The player's album of one season. Its star store takes spare cards as payment. */
export class CollectionEventGameRepository {
  private readonly cards = new Map<string, CollectionEventGameCard>();
  private readonly collections = new Map<string, CollectionEventGameCollection>();
  private readonly packs = new Map<string, CollectionEventGamePack>();
  private progress: CollectionEventGameProgress | null = null;
  private starsForConversion = 0;

  constructor(private readonly options: Options) {}

  /** `prestigeCounter`, the number of times the album was restarted, decides its rewards. */
  load(state: AlbumRecord = {}, prestigeCounter = 0): void {
    const { common, collections, cards, packs, prestigeStart } = this.options.config;
    const rewardOf = (cycle: number) => common.rewards[Math.min(cycle, common.rewards.length - 1)];
    const progress = new CollectionEventGameProgress(rewardOf(prestigeCounter), state.progress, {
      nextPrestigeReward: rewardOf(prestigeCounter + 1),
      prestigeStartReward: prestigeStart,
    });
    for (const [index, row] of collections.entries()) {
      const pageProgress = new CollectionEventGameProgress(row.reward, state.collections?.[row.id]);
      const name = this.nameOf(`collection_${row.id}`);
      this.collections.set(
        row.id,
        new CollectionEventGameCollection(
          row.id,
          name,
          index,
          pageProgress,
          row.accentColor,
          row.labelOutlineColor,
        ),
      );
    }
    for (const [index, { id, stars, collectionId }] of cards.entries()) {
      const card = new CollectionEventGameCard(
        id,
        stars,
        this.nameOf(`card_${id}`),
        index,
        state.cards?.[id],
      );
      this.getCollection(collectionId).addCard(card);
      this.cards.set(id, card);
      progress.addTotalCount();
      if (card.isCollected()) progress.addCollectedCount();
    }
    for (const [index, row] of packs.entries()) {
      this.packs.set(row.id, new CollectionEventGamePack(row, index));
    }
    this.progress = progress;
    this.starsForConversion = state.starsForConversion ?? 0;
  }

  release(): void {
    this.progress = null;
    for (const map of [this.cards, this.collections, this.packs]) map.clear();
  }

  serialize(): AlbumRecord {
    const cards = recordsOf(this.cards);
    const collections = recordsOf(this.collections);
    const progress = this.getProgress().serialize();
    const { starsForConversion } = this;
    return {
      ...(cards && { cards }),
      ...(collections && { collections }),
      ...(progress && { progress }),
      ...(starsForConversion && { starsForConversion }),
    };
  }

  /** Locale key of the season's title. */
  getCommonName(): string {
    return this.nameOf('name');
  }

  /** Progress of the whole album. Only available while it is loaded. */
  getProgress(): CollectionEventGameProgress {
    return this.progress!;
  }

  getCards(): CollectionEventGameCard[] {
    return [...this.cards.values()];
  }
  getCollections(): CollectionEventGameCollection[] {
    return [...this.collections.values()];
  }
  getCard(id: string): CollectionEventGameCard {
    return getOrThrow(this.cards, id, 'card');
  }
  getCollection(id: string): CollectionEventGameCollection {
    return getOrThrow(this.collections, id, 'collection');
  }
  getPack(id: string | undefined): CollectionEventGamePack {
    return getOrThrow(this.packs, id, 'pack');
  }

  /** Adds a copy of the card. Returns how many more stars the player can spend because of it. */
  collectCard(card: CollectionEventGameCard): number {
    const wasCollected = card.isCollected();
    const starsBefore = card.getDuplicateStarsCount();
    card.addCount();
    if (!wasCollected) {
      card.getCollection().getProgress().addCollectedCount();
      this.getProgress().addCollectedCount();
    }
    return card.getDuplicateStarsCount() - starsBefore;
  }

  collectCards(cards: readonly CollectionEventGameCard[]): number {
    return cards.reduce((stars, card) => stars + this.collectCard(card), 0);
  }

  getDuplicateStarsCount(): number {
    return this.getCards().reduce((stars, card) => stars + card.getDuplicateStarsCount(), 0);
  }

  /** Removes spare cards page by page until they are worth `stars`, and returns their actual worth. */
  removeDuplicateCards(stars: number): number {
    let removed = 0;
    for (const card of this.getCollections().flatMap((collection) => collection.getCards())) {
      for (let spare = card.getDuplicatesCount(); spare > 0 && removed < stars; spare--) {
        card.addCount(-1);
        removed += card.getStars();
      }
    }
    return removed;
  }

  getStarStoreOffers(): readonly StarStoreRow[] {
    return this.options.config.starStore;
  }
  canBuySomeStarStoreOffer(): boolean {
    const stars = this.getDuplicateStarsCount();
    return this.getStarStoreOffers().some(({ price }) => price <= stars);
  }

  viewCards(cards: readonly CollectionEventGameCard[]): void {
    for (const card of cards) card.view();
  }
  hasNewCards(): boolean {
    return this.getCards().some((card) => card.isNew());
  }

  getStarsForConversion(): number {
    return this.starsForConversion;
  }
  addStarsForConversion(stars: number): void {
    this.starsForConversion += stars;
  }
  removeStarsForConversion(): void {
    this.starsForConversion = 0;
  }
  /** How much energy is paid for one star. */
  getConversionRate(): number {
    return this.options.config.common.conversionRate;
  }

  private nameOf(part: string): TextKey {
    return textKeys.cards(this.options.localesPrefix, part);
  }
}

function getOrThrow<T>(map: ReadonlyMap<string, T>, id: string | undefined, kind: string): T {
  const found = id === undefined ? undefined : map.get(id);
  if (!found) throw new Error(`No ${kind} with id ${id}`);
  return found;
}

/** Returns undefined if no entry has anything to save. */
function recordsOf<T>(
  map: ReadonlyMap<string, { serialize(): T | undefined }>,
): Record<string, T> | undefined {
  const records = [...map].flatMap(([id, entry]) => {
    const record = entry.serialize();
    return record === undefined ? [] : [[id, record] as const];
  });
  return records.length > 0 ? Object.fromEntries(records) : undefined;
}
