import { definePrefab } from '@quorvane/stage';
import { rewardIcon } from '../../../../../kit/rewardIcon';
import { rewardLayout } from '../../../../../kit/windows/rewardLayout';

/** A reward in a window. */
export default definePrefab(() => rewardLayout(rewardIcon(170)));
