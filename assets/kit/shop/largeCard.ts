/** For a pack of several things. The price lies on the lower edge. */
export const LARGE_CARD = {
  width: 470,
  height: 560,
  fontSize: 46,
  paper: 'panels/parchment',
  rise: 4,
  goodsHeight: 372,
  foot: 30,
};

/** With the half of the button that stands out. */
export const PACKS_HEIGHT = LARGE_CARD.height + 60;
