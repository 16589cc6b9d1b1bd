import { definePrefab } from '@quorvane/stage';
import { passResources } from '#assets/kit/pass/rewardCell';

export default definePrefab(() => passResources(2));
