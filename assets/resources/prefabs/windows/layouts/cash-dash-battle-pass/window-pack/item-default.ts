import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '#assets/kit/shop/goodsIcon';

export default definePrefab(() => goodsIcon(150, 48));
