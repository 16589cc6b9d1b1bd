import { definePrefab } from '@quorvane/stage';
import { levelColumn } from '../../../../../../kit/pass/rewardStrip';

export default definePrefab(() => levelColumn());
