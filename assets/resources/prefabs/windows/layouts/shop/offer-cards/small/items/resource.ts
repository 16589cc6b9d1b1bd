import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '../../../../../../../../kit/shop/goodsIcon';

/** The card's title says how much of it. */
export default definePrefab(() => goodsIcon(280));
