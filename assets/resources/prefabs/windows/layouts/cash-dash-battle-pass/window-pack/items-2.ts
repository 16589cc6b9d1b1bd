import { definePrefab, make, node } from '@quorvane/stage';
import { RowsComponent } from '#assets/kit/shop/RowsComponent';
import { ShopOfferCardLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferCardLayoutComponent';

const PLACES = 2;
/** An icon with the amount below it: see `item-default`. */
const PLACE = { width: 150, height: 150 + 48 };

/** What the player gets at once with the ticket that unlocks the pass. */
export default definePrefab(() => {
  const places = Array.from({ length: PLACES }, (_, index) => node({ name: `place${index}`, ...PLACE }));
  return node({
    name: 'items',
    components: [
      make(ShopOfferCardLayoutComponent, { _holders: places }),
      make(RowsComponent, { columns: 2, spacing: 40 }),
    ],
    children: places,
  });
});
