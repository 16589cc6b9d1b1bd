import { definePrefab } from '@quorvane/stage';
import { rewardStrip } from '#assets/kit/pass/rewardStrip';

export default definePrefab(() => rewardStrip());
