/** For a pack of several things. The price lies on the lower edge. */
export const LARGE_CARD = {
  width: 540,
  height: 580,
  fontSize: 48,
  paper: 'shop/card',
  rise: 2,
  goodsWidth: 424,
  goodsHeight: 372,
  foot: 30,
};

/** With the half of the button that stands out. */
export const PACKS_HEIGHT = LARGE_CARD.height + 60;

/** One thing of a pack, and the room for its amount. */
export const PACKED = { size: 150, below: 44 };
