import { definePrefab } from '@quorvane/stage';
import { soleGoods } from '../../../../../../../../kit/shop/goodsIcon';

/** The card's title says how much of it. */
export default definePrefab(() => soleGoods(280));
