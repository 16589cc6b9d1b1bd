import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '../../../../../../../../kit/shop/goodsIcon';

/** The card's title tells the amount. */
export default definePrefab(() => goodsIcon(280));
