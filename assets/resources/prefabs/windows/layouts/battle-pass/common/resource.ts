import { definePrefab } from '@quorvane/stage';
import { passResource } from '../../../../../../kit/pass/rewardCell';

export default definePrefab(() => passResource());
