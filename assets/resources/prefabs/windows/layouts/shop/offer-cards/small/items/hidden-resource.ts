import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '#assets/kit/shop/goodsIcon';

/** A resource that is only visible while it flies. */
export default definePrefab(() => goodsIcon(140));
