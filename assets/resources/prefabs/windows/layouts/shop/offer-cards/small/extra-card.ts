import { definePrefab } from '@quorvane/stage';
import { extraCard } from '#assets/kit/shop/extraCard';
import { SMALL_CARD } from '#assets/kit/shop/smallCard';

export default definePrefab(() => extraCard(SMALL_CARD));
