import { definePrefab } from '@quorvane/stage';
import { endRewards } from '#assets/kit/pass/endRewards';

export default definePrefab(() => endRewards());
