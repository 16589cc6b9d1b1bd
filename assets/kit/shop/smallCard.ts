import type { CardLook } from './offerCard';

/** A card that sells one thing. The button with the price lies on its lower edge. */
export const SMALL_CARD = {
  width: 372,
  height: 580,
  fontSize: 78,
  paper: 'shop/card',
  rise: 4,
  foot: 22,
} satisfies CardLook;

/** The card of the offer that gives most for its price. */
export const BEST_CARD = {
  ...SMALL_CARD,
  width: 440,
  height: 626,
  fontSize: 96,
  paper: 'shop/best',
  halo: 100,
  rise: -14,
  foot: 38,
} satisfies CardLook;
