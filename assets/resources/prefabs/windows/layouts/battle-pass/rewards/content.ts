import { definePrefab } from '@quorvane/stage';
import { rewardStrip } from '../../../../../../kit/pass/rewardStrip';

export default definePrefab(() => rewardStrip());
