import { definePrefab } from '@quorvane/stage';
import { rewardIcon } from '#assets/kit/rewardIcon';
import { rewardLayout } from '#assets/kit/windows/rewardLayout';

/** A reward in a window. */
export default definePrefab(() => rewardLayout(rewardIcon(170)));
