import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '../../../../../../../../kit/shop/goodsIcon';

/** Is only seen when it flies. */
export default definePrefab(() => goodsIcon(140));
