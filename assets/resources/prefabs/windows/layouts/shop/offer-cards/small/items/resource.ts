import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '#assets/kit/shop/goodsIcon';

/** Only the resource's icon, as the card's title tells the amount. */
export default definePrefab(() => goodsIcon(280));
