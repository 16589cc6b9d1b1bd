import type { Entry } from './brush';

/** A page of a card album. */
export interface CardPage {
  cover: Entry;
  cards: readonly Entry[];
}
