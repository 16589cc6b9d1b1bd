import { definePrefab } from '@quorvane/stage';
import { PACKS_HEIGHT } from '#assets/kit/shop/largeCard';
import { cardRow } from '#assets/kit/shop/offerGroup';

export default definePrefab(() => cardRow(PACKS_HEIGHT));
