import { definePrefab, make, node } from '@quorvane/stage';
import { albumPicture } from '#assets/kit/album/parts';
import { LARGE_CARD, PACKS_HEIGHT } from '#assets/kit/shop/largeCard';
import { ShopOfferGroupWithHeaderComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupWithHeaderComponent';

const ALBUM = 540;
const GAP = 40;

/** The album, and beside it the one pack that is on sale now. */
export default definePrefab(() => {
  const width = ALBUM + GAP + LARGE_CARD.width;
  const x = (ALBUM - width) / 2;
  const album = node({ name: 'album', x, y: -50, scale: 0.8, components: [albumPicture('scene/start')] });
  const header = node({ name: 'header', x, y: 176 });
  const cards = node({
    name: 'cards',
    x: (width - LARGE_CARD.width) / 2,
    width: LARGE_CARD.width,
    height: PACKS_HEIGHT,
  });
  return node({
    name: 'group',
    width,
    height: PACKS_HEIGHT,
    components: [make(ShopOfferGroupWithHeaderComponent, { _headerRoot: header, _layoutRoot: cards })],
    children: [album, header, cards],
  });
});
