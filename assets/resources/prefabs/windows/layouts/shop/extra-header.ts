import { definePrefab } from '@quorvane/stage';
import { ShopExtraOfferGroupHeaderComponent } from '#scripts/meta/windows/shop/components/ShopExtraOfferGroupHeaderComponent';
import { localText } from '../../../../../kit/localText';
import { groupHeader } from '../../../../../kit/shop/groupHeader';

/** Says how much more there is. */
export default definePrefab(() => {
  const extra = localText('amount', {
    name: 'extra',
    x: 290,
    y: 8,
    anchorX: 0,
    active: false,
    label: { fontSize: 34, wrap: false },
  });
  return groupHeader(ShopExtraOfferGroupHeaderComponent, { _extraLabel: extra.label }, [extra.node]);
});
