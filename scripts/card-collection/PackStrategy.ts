import { Random } from '@quorvane/corebits';
import type { CollectionEventGameCard, CollectionEventGamePack } from './album';
import type { CollectionEventGameRepository } from './CollectionEventGameRepository';

interface Options {
  repository: Pick<CollectionEventGameRepository, 'getCards'>;
  random?: Random;
}

/** Draws a pack's cards, regardless of what the player already has. */
export class PackStrategy {
  private readonly repository: Options['repository'];
  private readonly random: Random;

  constructor({ repository, random = new Random() }: Options) {
    this.repository = repository;
    this.random = random;
  }

  /** One card, at a random position, has the pack's own number of stars. */
  getCards(pack: CollectionEventGamePack): CollectionEventGameCard[] {
    const size = pack.getSize();
    const guaranteedSlot = this.random.getInteger(0, size);
    const weights = pack.getStarsProbabilities();
    return Array.from({ length: size }, (_, slot) => {
      const stars = slot === guaranteedSlot ? pack.getStars() : Number(this.random.getProbability(weights));
      const card = this.random.sample(this.repository.getCards().filter((one) => one.getStars() === stars));
      if (!card) throw new Error(`The season has no card with ${stars} stars`);
      return card;
    });
  }
}

/** Every pack holds the same cards. Not used yet. */
export class MockPackStrategy implements Pick<PackStrategy, 'getCards'> {
  constructor(private readonly cards: CollectionEventGameCard[]) {}

  getCards(): CollectionEventGameCard[] {
    return this.cards;
  }
}
