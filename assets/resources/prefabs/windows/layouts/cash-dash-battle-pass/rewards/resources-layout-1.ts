import { definePrefab } from '@quorvane/stage';
import { passResources } from '../../../../../../kit/pass/rewardCell';

export default definePrefab(() => passResources(1));
