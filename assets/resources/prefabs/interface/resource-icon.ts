import { definePrefab } from '@quorvane/stage';
import { rewardIcon } from '#assets/kit/rewardIcon';

/** A reward that is shown on the scene itself, without a window, before it flies to its counter. */
export default definePrefab(() => rewardIcon(84));
