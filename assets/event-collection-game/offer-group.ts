import { definePrefab, make, node } from '@quorvane/stage';
import { ShopOfferGroupWithHeaderComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupWithHeaderComponent';
import { albumPicture } from '../kit/album/parts';
import { CARDS_HEIGHT } from '../kit/shop/offerGroup';

const ALBUM = 540;
const GAP = 40;
const CARD = 470;

/** The album, and beside it the one pack that is sold today. */
export default definePrefab(() => {
  const width = ALBUM + GAP + CARD;
  const x = (ALBUM - width) / 2;
  const album = node({ name: 'album', x, y: -50, scale: 0.8, components: [albumPicture('scene/start')] });
  const header = node({ name: 'header', x, y: 176 });
  const cards = node({ name: 'cards', x: (width - CARD) / 2, width: CARD, height: CARDS_HEIGHT });
  return node({
    name: 'group',
    width,
    height: CARDS_HEIGHT,
    components: [make(ShopOfferGroupWithHeaderComponent, { _headerRoot: header, _layoutRoot: cards })],
    children: [album, header, cards],
  });
});
