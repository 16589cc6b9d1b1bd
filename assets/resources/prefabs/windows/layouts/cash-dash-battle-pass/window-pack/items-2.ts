import { definePrefab, make, node } from '@quorvane/stage';
import { ShopOfferCardLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferCardLayoutComponent';
import { RowsComponent } from '../../../../../../kit/shop/RowsComponent';

const PLACES = 2;
const SIZE = 150;

/** What comes with the ticket. */
export default definePrefab(() => {
  const places = Array.from({ length: PLACES }, (_, index) =>
    node({ name: `place${index}`, width: SIZE, height: SIZE + 48 }),
  );
  return node({
    name: 'items',
    components: [
      make(ShopOfferCardLayoutComponent, { _holders: places }),
      make(RowsComponent, { columns: 2, spacing: 40 }),
    ],
    children: places,
  });
});
