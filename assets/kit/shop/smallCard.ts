/** For one thing. The price lies on the lower edge. */
export const SMALL_CARD = {
  width: 372,
  height: 580,
  fontSize: 78,
  paper: 'shop/card',
  halo: 0,
  rise: 4,
  foot: 22,
};

/** For the best offer for its price. */
export const BEST_CARD = {
  ...SMALL_CARD,
  width: 440,
  height: 626,
  fontSize: 96,
  paper: 'shop/best',
  halo: 100,
  rise: -14,
  foot: 38,
};
