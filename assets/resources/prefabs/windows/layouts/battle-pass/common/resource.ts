import { definePrefab } from '@quorvane/stage';
import { passResource } from '#assets/kit/pass/rewardCell';

export default definePrefab(() => passResource());
