import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '#assets/kit/shop/goodsIcon';
import { PACKED } from '#assets/kit/shop/largeCard';

export default definePrefab(() => goodsIcon(PACKED.size, PACKED.below));
