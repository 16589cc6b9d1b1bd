import { definePrefab, make, node } from '@quorvane/stage';
import { ShopOfferCardLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferCardLayoutComponent';

/** The contents of a small card with a single thing, in its middle. */
export default definePrefab(() => {
  const place = node({ name: 'place' });
  return node({
    name: 'items',
    components: [make(ShopOfferCardLayoutComponent, { _holders: [place] })],
    children: [place],
  });
});
