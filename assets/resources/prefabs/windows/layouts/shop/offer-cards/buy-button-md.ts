import { definePrefab } from '@quorvane/stage';
import { shopButton } from '../../../../../../kit/shop/shopButton';

/** Sells an offer. */
export default definePrefab(() =>
  shopButton({ suffix: '-small', width: 250, height: 88, fontSize: 40, icon: 50, rise: 7 }),
);
