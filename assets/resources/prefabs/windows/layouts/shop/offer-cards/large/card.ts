import { definePrefab } from '@quorvane/stage';
import { LARGE_CARD } from '#assets/kit/shop/largeCard';
import { offerCard } from '#assets/kit/shop/offerCard';

export default definePrefab(() => offerCard(LARGE_CARD));
