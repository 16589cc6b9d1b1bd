import { definePrefab } from '@quorvane/stage';
import { rewardCell } from '#assets/kit/pass/rewardCell';

export default definePrefab(() => rewardCell('panels/cream'));
