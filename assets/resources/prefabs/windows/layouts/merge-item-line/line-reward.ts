import { definePrefab } from '@quorvane/stage';
import { countedIcon } from '#assets/kit/shop/goodsIcon';

/** The reward for a new item of the line, in the corner of its card. */
export default definePrefab(() => countedIcon(64, 32));
