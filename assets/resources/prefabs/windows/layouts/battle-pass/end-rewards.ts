import { definePrefab } from '@quorvane/stage';
import { endRewards } from '../../../../../kit/pass/endRewards';

export default definePrefab(() => endRewards());
