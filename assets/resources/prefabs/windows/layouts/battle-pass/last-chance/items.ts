import { definePrefab, make, node } from '@quorvane/stage';
import { FitGroupComponent } from '#assets/kit/shop/FitGroupComponent';
import { RowsComponent } from '#assets/kit/shop/RowsComponent';
import { ShopOfferCardLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferCardLayoutComponent';

/** Enough for all paid rewards of a pass, and for what the offer itself adds. */
const PLACES = 30;
/** The size of an item: `item.ts` draws its icon with the amount below it. */
const PLACE = { width: 84, height: 84 + 26 };

export default definePrefab(() => {
  const places = Array.from({ length: PLACES }, (_, index) => node({ name: `place${index}`, ...PLACE }));
  return node({
    name: 'items',
    components: [
      make(ShopOfferCardLayoutComponent, { _holders: places }),
      make(RowsComponent, { columns: 10, spacing: 10, resizes: true }),
      make(FitGroupComponent, { maxScale: 2 }),
    ],
    children: places,
  });
});
