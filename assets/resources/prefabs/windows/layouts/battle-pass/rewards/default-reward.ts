import { definePrefab } from '@quorvane/stage';
import { rewardCell } from '../../../../../../kit/pass/rewardCell';

export default definePrefab(() => rewardCell('panels/cream'));
