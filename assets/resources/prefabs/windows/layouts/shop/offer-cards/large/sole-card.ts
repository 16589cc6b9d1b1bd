import { definePrefab } from '@quorvane/stage';
import { SOLE_CARD } from '../../../../../../../kit/shop/largeCard';
import { offerCard } from '../../../../../../../kit/shop/offerCard';

export default definePrefab(() => offerCard(SOLE_CARD));
