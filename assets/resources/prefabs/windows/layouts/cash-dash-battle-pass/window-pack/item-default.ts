import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '../../../../../../kit/shop/goodsIcon';

export default definePrefab(() => goodsIcon(150, 48));
