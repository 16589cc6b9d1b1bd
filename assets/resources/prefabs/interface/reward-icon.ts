import { definePrefab } from '@quorvane/stage';
import { rewardIcon } from '#assets/kit/rewardIcon';

export default definePrefab(() => rewardIcon(168));
