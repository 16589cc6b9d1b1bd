import { definePrefab } from '@quorvane/stage';
import { countedIcon } from '../../../../../kit/shop/goodsIcon';

/** What a new item of the line pays, in the corner of its card. */
export default definePrefab(() => countedIcon(64, 32));
