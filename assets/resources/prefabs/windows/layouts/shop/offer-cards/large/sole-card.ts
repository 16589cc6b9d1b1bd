import { definePrefab } from '@quorvane/stage';
import { SOLE_CARD } from '#assets/kit/shop/largeCard';
import { offerCard } from '#assets/kit/shop/offerCard';

export default definePrefab(() => offerCard(SOLE_CARD));
