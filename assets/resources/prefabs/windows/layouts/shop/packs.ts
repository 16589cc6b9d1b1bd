import { definePrefab } from '@quorvane/stage';
import { PACKS_HEIGHT } from '../../../../../kit/shop/largeCard';
import { cardRow } from '../../../../../kit/shop/offerGroup';

export default definePrefab(() => cardRow(PACKS_HEIGHT));
