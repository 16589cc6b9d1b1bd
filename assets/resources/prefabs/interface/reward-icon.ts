import { definePrefab } from '@quorvane/stage';
import { rewardIcon } from '../../../kit/rewardIcon';

export default definePrefab(() => rewardIcon(168));
