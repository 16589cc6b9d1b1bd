import { definePrefab } from '@quorvane/stage';
import { LARGE_CARD } from '../../../../../../../kit/shop/largeCard';
import { offerCard } from '../../../../../../../kit/shop/offerCard';

export default definePrefab(() => offerCard(LARGE_CARD));
