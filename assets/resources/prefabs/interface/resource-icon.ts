import { definePrefab } from '@quorvane/stage';
import { rewardIcon } from '../../../kit/rewardIcon';

/** A reward that flies without a window. */
export default definePrefab(() => rewardIcon(84));
