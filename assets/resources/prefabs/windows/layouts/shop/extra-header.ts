import { definePrefab } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { groupHeader } from '#assets/kit/shop/groupHeader';
import { ShopExtraOfferGroupHeaderComponent } from '#scripts/meta/windows/shop/components/ShopExtraOfferGroupHeaderComponent';

/** The texts begin beside the ribbon, because the tag of the best card reaches into the space below it. */
const X = 290;

/** A header that also says how much more than usual the player gets, and until when. */
export default definePrefab(() => {
  const extra = localText('amount', {
    name: 'extra',
    x: X,
    y: 32,
    anchorX: 0,
    active: false,
    label: { fontSize: 34, wrap: false },
  });
  const header = groupHeader(ShopExtraOfferGroupHeaderComponent, { _extraLabel: extra.label }, [extra.node]);
  Object.assign(header.child('clock')!, { anchorX: 0, x: X, y: -10, scale: 0.85 });
  return header;
});
