import { definePrefab } from '@quorvane/stage';
import { extraCard } from '../../../../../../../kit/shop/extraCard';
import { SMALL_CARD } from '../../../../../../../kit/shop/smallCard';

export default definePrefab(() => extraCard(SMALL_CARD));
