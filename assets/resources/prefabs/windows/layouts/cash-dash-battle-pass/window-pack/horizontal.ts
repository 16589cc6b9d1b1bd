import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { ShopOfferGroupLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupLayoutComponent';
import { CARDS_HEIGHT } from '../../../../../../kit/shop/offerGroup';

/** Cards side by side. */
export default definePrefab(() => {
  const cards = node({
    name: 'offers',
    height: CARDS_HEIGHT,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 20 })],
  });
  return cards.attach(make(ShopOfferGroupLayoutComponent, { _offersRoot: cards }));
});
