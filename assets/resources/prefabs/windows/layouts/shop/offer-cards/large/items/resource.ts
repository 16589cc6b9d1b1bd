import { definePrefab } from '@quorvane/stage';
import { goodsIcon } from '../../../../../../../../kit/shop/goodsIcon';
import { PACKED } from '../../../../../../../../kit/shop/largeCard';

export default definePrefab(() => goodsIcon(PACKED.size, PACKED.below));
