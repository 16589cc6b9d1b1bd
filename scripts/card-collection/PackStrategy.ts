import { Random } from '@quorvane/corebits';
import type { CollectionEventGameCard, CollectionEventGamePack } from './album';
import type { CollectionEventGameRepository } from './CollectionEventGameRepository';

interface Options {
  repository: Pick<CollectionEventGameRepository, 'getCards'>;
  random?: Random;
}

/** Draws what is in a pack. What the player has already doesn't matter. */
export class PackStrategy {
  private readonly repository: Options['repository'];
  private readonly random: Random;

  constructor({ repository, random = new Random() }: Options) {
    this.repository = repository;
    this.random = random;
  }

  /** One card, somewhere among the others, is of the pack's own class. */
  getCards(pack: CollectionEventGamePack): CollectionEventGameCard[] {
    const size = pack.getSize();
    const promised = this.random.getInteger(0, size);
    const weights = pack.getStarsProbabilities();
    return Array.from({ length: size }, (_, slot) => {
      const stars = slot === promised ? pack.getStars() : Number(this.random.getProbability(weights));
      const card = this.random.sample(this.repository.getCards().filter((one) => one.getStars() === stars));
      if (!card) throw new Error(`The season has no card of ${stars} stars`);
      return card;
    });
  }
}

/** Every pack holds the same cards. */
export class MockPackStrategy implements Pick<PackStrategy, 'getCards'> {
  constructor(private readonly cards: CollectionEventGameCard[]) {}

  getCards(): CollectionEventGameCard[] {
    return this.cards;
  }
}
