import { definePrefab, make, node } from '@quorvane/stage';
import { PACKED } from '#assets/kit/shop/largeCard';
import { RowsComponent } from '#assets/kit/shop/RowsComponent';
import { ShopOfferCardLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferCardLayoutComponent';

const PLACES = 6;

/** Up to six things, as large as the card allows. */
export default definePrefab(() => {
  const places = Array.from({ length: PLACES }, (_, index) =>
    node({ name: `place${index}`, width: PACKED.size, height: PACKED.size + PACKED.below }),
  );
  return node({
    name: 'items',
    components: [
      make(ShopOfferCardLayoutComponent, { _holders: places }),
      make(RowsComponent, { fills: true, spacing: 14 }),
    ],
    children: places,
  });
});
