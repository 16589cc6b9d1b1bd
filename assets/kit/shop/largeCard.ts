import type { CardLook } from './offerCard';

/** For a pack of several things. The price lies on the lower edge. */
export const LARGE_CARD = {
  width: 540,
  height: 580,
  fontSize: 48,
  paper: 'shop/card',
  rise: 12,
  goodsWidth: 424,
  goodsHeight: 360,
  foot: 30,
} satisfies CardLook;

/** For the only pack in a window, which has the window's paper behind it. */
export const SOLE_CARD = {
  ...LARGE_CARD,
  paper: '',
  light: 'board/rays',
  width: 800,
  goodsWidth: 760,
  goodsHeight: 400,
} satisfies CardLook;

/** The height of a row of packs, with the end of the button that sticks out below, and as much above. */
export const PACKS_HEIGHT = LARGE_CARD.height + 60;

/** The size of one thing in a pack, and the room for its amount. */
export const PACKED = { size: 150, below: 44 };
