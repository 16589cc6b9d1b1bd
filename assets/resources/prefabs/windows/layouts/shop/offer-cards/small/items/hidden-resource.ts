import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '../../../../../../../../kit/shop/goodsIcon';

/** A resource that is only visible while it flies. */
export default definePrefab(() => goodsIcon(140));
