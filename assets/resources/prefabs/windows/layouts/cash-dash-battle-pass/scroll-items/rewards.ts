import { definePrefab } from '@quorvane/stage';
import { levelColumn } from '#assets/kit/pass/rewardStrip';

export default definePrefab(() => levelColumn());
